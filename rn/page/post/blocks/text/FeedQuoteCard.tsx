import { isEqual } from 'es-toolkit'
import { memo, useState } from 'react'
import { Dimensions, type StyleProp, type ViewStyle } from 'react-native'
import { QuoteBox } from '@/page/post/blocks/text/QuoteBox'
import { useOpenQuote } from '@/page/post/blocks/text/useOpenQuote'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { QuoteCard } from '@/page/record/feed/PostBlock'
import quote from '@/resource/feed/mark/quote.png'

export interface FeedQuoteCardProps {
  quote_card?: QuoteCard
  /** The width that the quote may take. */
  listWidth?: number
  feed_data?: FeedItem
  /** The list's word for itself. */
  scene?: string
  /** A tap opens what is quoted. */
  is_open_tag?: boolean
  /** Records a tap, in the place of the quote's own record. */
  pingClick?: () => void
  isV6?: boolean
  style?: StyleProp<ViewStyle>
}

const besideCard = (isV6?: boolean) => (isV6 ? 64 : 80)

/** What a post quotes, under its text. */
export const FeedQuoteCard = memo(function FeedQuoteCard(props: FeedQuoteCardProps) {
  const { quote_card, listWidth, feed_data, scene, is_open_tag, isV6, style } = props
  // A card keeps the width with which it was made, whatever becomes of the window.
  const [list_width] = useState(() => listWidth ?? Dimensions.get('window').width - besideCard(isV6))
  const open = useOpenQuote(feed_data, scene, props.pingClick)
  const { title, sub_title, icon, target } = quote_card?.card ?? {}
  if (!title && !sub_title) return null

  const card_avatar = icon ? { uri: icon } : quote
  return (
    <QuoteBox
      picture={card_avatar}
      title={title || sub_title}
      subtitle={title ? sub_title : undefined}
      onPress={is_open_tag && target ? () => open({ ...quote_card, target }) : undefined}
      style={[{ width: list_width }, style]}
    />
  )
}, isEqual)

FeedQuoteCard.displayName = 'FeedQuoteCard'
