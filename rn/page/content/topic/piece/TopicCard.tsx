/*
 * Draws one entry card: a picture as its ground and a single centred line of text from the
 * children. The number of cards in the row, 2 unless given, and the press handler pass straight on
 * to the shared card part.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { EntryCardParts, TopicBg } from '@/page/content/topic/piece/EntryCardParts'
import ground from '@/resource/topic/ground.png'

interface Props {
  /** How many stand in its row. */
  cardNum?: number
  onPress?: () => void
  children?: ReactNode
}

const { Words } = makeParts(tokens => ({
  Words: text({ fontSize: 13, textAlign: 'center', color: tokens['common-primary'] }),
}))

/** An entry in an `EntryCardWrap`. */
export const TopicCard = ({ cardNum = 2, onPress, children }: Props) => (
  <EntryCardParts.Card cardNum={cardNum} onPress={onPress}>
    <TopicBg source={ground} />
    <Words numberOfLines={1}>{children}</Words>
  </EntryCardParts.Card>
)
