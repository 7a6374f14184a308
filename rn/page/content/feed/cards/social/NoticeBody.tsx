/*
 * Draws what stands below a notice's headline: the person, the text, and a foot with a smaller
 * text and the button. Each part appears only when its data is there. Both notice cards use it and
 * pass in what a press on the button does.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ContactLine } from '@/page/content/feed/cards/social/ContactLine'
import type { NoticeBlock } from '@/page/record/feed/socialBlocks'

interface Props {
  notice: NoticeBlock
  onPressButton: () => void
  /** Without it a tap on the person is one on the card. */
  onPressAvatar?: () => void
}

const { Body, Words, Foot, SubWords } = makeParts(tokens => ({
  Body: view({ gap: 10 }),
  Words: part(DrefLegacyText, { fontSize: 14, lineHeight: 21, color: tokens['common-primary'] }),
  Foot: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12 }),
  SubWords: part(DrefLegacyText, { flex: 1, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** What a notice says below its headline, and the button that answers it. */
export function NoticeBody({ notice, onPressButton, onPressAvatar }: Props) {
  const { avatar, name, text, sub_text, button } = notice
  // This hook has to stay above the early return, because React needs the same hooks in the same
  // order at each render.
  const pressButton = useTapOnce(onPressButton)
  // A button without a text counts as no button, here and in the foot. A notice that holds only
  // desc or name_sub_str also yields nothing, since ContactLine is shown only for an avatar or a
  // name.
  if (!avatar && !name && !text && !sub_text && !button?.text) return null
  return (
    <Body>
      {avatar || name ? <ContactLine contact={notice} onPressAvatar={onPressAvatar} /> : null}
      {text ? <Words text={text} numberOfLines={3} /> : null}
      {sub_text || button?.text ? (
        <Foot>
          {sub_text ? <SubWords text={sub_text} numberOfLines={1} ellipsizeMode="middle" /> : null}
          {button?.text ? (
            <Button type="button_s_exact_blue_round" onPress={pressButton}>
              {button.text}
            </Button>
          ) : null}
        </Foot>
      ) : null}
    </Body>
  )
}
