/*
 * Fills the places of a CardFrame for the person in the context: avatar, name lines, extra lines
 * and showcase, with CardButton at the right. What concerns the search comes in as props, the
 * person and the blur from the provider above. Without a card it draws nothing.
 */
import type { ComponentProps, ReactNode } from 'react'
import { CardButton } from '@/page/network/card/CardButton'
import { CardFrame } from '@/page/network/card/CardFrame'
import { companyPositionAndJudgeLine, type LineProps } from '@/page/network/card/contactLines'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { CardShowcase } from '@/page/network/card/parts/CardShowcase'
import { ContactCardAvatar } from '@/page/network/card/parts/ContactCardAvatar'
import { ContactCardExtraLines } from '@/page/network/card/parts/ContactCardExtraLines'
import { ContactCardInfoLines } from '@/page/network/card/parts/ContactCardInfoLines'
import { HiddenName } from '@/page/network/card/parts/HiddenName'

/**
 * These pass untouched to the frame, which decides when they are called.
 */
type Frame = Pick<ComponentProps<typeof CardFrame>, 'isNew' | 'onShow' | 'onPress'>

interface Props extends Frame, Pick<LineProps, 'highlight_words' | 'onClick'> {
  /**
   * Only `undefined` brings the default avatar, so a caller who passes null gets none.
   */
  avatar?: ReactNode
  extra_lines?: string
}

/** Somebody who was searched for: the words that were found stand out. */
export function FoundCardBody({
  avatar = <ContactCardAvatar />,
  extra_lines,
  highlight_words,
  onClick,
  ...frame
}: Props) {
  // When `needBlur` is set, HiddenName replaces the name and the company line is built without the
  // searched words, so nothing is highlighted there.
  const { card, needBlur } = useContactCard()
  return card ? (
    <CardFrame
      {...frame}
      avatar={avatar}
      name={
        needBlur ? (
          <>
            <HiddenName name={card.name} height={22} />
            {companyPositionAndJudgeLine({ contact: card })}
          </>
        ) : (
          <ContactCardInfoLines contact={card} highlight_words={highlight_words} onClick={onClick} />
        )
      }
      right={<CardButton />}
    >
      <ContactCardExtraLines contact={card} extra_lines={extra_lines} />
      <CardShowcase />
    </CardFrame>
  ) : null
}
