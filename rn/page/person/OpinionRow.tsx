/*
 * Draws one opinion as a row: the face on the left, and beside it name, career, time, the words
 * and a foot for actions. The component keeps no state of its own; what is drawn and what can be
 * pressed follows from which props are given. Row and face are pressed separately, the first
 * through the caller's handler, the second to open the speaker's page.
 */
import type { ReactNode } from 'react'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { FoldableText } from '@/components/text/FoldableText'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

interface Props {
  /** Who says it; somebody without a name stays unknown. */
  person?: ContactCardData
  time?: string
  words?: string
  /** Under the words: what can be done about them. */
  children?: ReactNode
  /**
   * Its presence alone draws the delete word, and with it the foot, even where there are no
   * children.
   */
  onRemove?: () => void
  onPress?: () => void
}

const { Row, Face, Lines, Head, Who, Name, Career, Time, Foot, Remove, RemoveWord } = makeParts(tokens => {
  // Spread first in three parts, so that what follows wins: Time keeps the colour but raises the
  // line to 20, the height of Name beside it.
  const quiet = { fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }
  return {
    Row: touchable({ flexDirection: 'row', gap: 10, paddingVertical: 12 }),
    Face: touchable({ alignSelf: 'flex-start' }),
    Lines: view({ flex: 1, gap: 6 }),
    Head: view({ flexDirection: 'row', alignItems: 'flex-start', gap: 8 }),
    Who: view({ flex: 1 }),
    Name: text({ fontSize: 14, lineHeight: 20, fontWeight: '600', color: tokens['common-primary'] }),
    Career: text({ ...quiet, color: tokens['common-secondary'] }),
    Time: text({ ...quiet, lineHeight: 20 }),
    Foot: view({ flexDirection: 'row', alignItems: 'center', gap: 20 }),
    Remove: touchable({}),
    RemoveWord: text({ ...quiet, lineHeight: 18, color: tokens['common-secondary'] }),
  }
})

/**
 * Kept outside the component, so that each drawing hands over the same object.
 */
const wordsStyle = { fontSize: 15, lineHeight: 23 }

/** What a friend says of the member: a review, or some impressions. */
export function OpinionRow({ person = {}, time, words, children, onRemove, onPress }: Props) {
  const { id, name, company, position, trackable_token } = person
  // Missing or empty halves drop out before the join: a company alone shows without the dot, and
  // with neither the text is '' and the line is not drawn.
  const career = [company, position].filter(Boolean).join(' · ')
  // Stays undefined without an id, which disables the face while the row can still be pressed.
  const open = id ? () => open_contact_detail({ uid: id, trackable_token, uinfo: person }) : undefined
  return (
    <Row accessibilityRole="none" activeOpacity={0.7} pressThrottle={500} disabled={!onPress} onPress={onPress}>
      <Face accessibilityLabel={`${name || '匿名好友'}的主页`} pressThrottle={500} disabled={!open} onPress={open}>
        <ContactAvatar contact={person} avatar_size="m" border />
      </Face>
      <Lines>
        <Head>
          <Who>
            <Name numberOfLines={1}>{name || '匿名好友'}</Name>
            {career ? <Career numberOfLines={1}>{career}</Career> : null}
          </Who>
          {time ? <Time>{time}</Time> : null}
        </Head>
        <FoldableText numberOfLines={4} style={wordsStyle}>
          {words}
        </FoldableText>
        {children || onRemove ? (
          <Foot>
            {children}
            {onRemove ? (
              <Remove activeOpacity={0.6} hitSlop={10} pressThrottle={500} onPress={onRemove}>
                <RemoveWord>删除</RemoveWord>
              </Remove>
            ) : null}
          </Foot>
        ) : null}
      </Lines>
    </Row>
  )
}
