/*
 * Draws the feed's quoted card in the titled form of `QuoteBox`, or nothing without a card. A tap
 * passes on the whole quote with the card's `target` written over its own; without a target the
 * box gets no press handler.
 */
import { QuoteBox } from '@/page/post/blocks/text/QuoteBox'
import { useOpenQuote } from '@/page/post/blocks/text/useOpenQuote'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getPostBlock } from '@/page/record/feed/getPostBlock'
import quote from '@/resource/feed/mark/quote.png'

interface Props {
  feed: FeedItem
  scene?: string
}

/** A quoted content with a title and what it is about. */
export function TitledQuoteCard({ feed, scene }: Props) {
  const open = useOpenQuote(feed, scene)
  const quoted = getPostBlock(feed)?.quote_card
  if (!quoted?.card) return null
  const { title, sub_title, icon, target } = quoted.card
  return (
    <QuoteBox
      isTitled
      picture={icon ? { uri: icon } : quote}
      title={title}
      subtitle={sub_title}
      onPress={target ? () => open({ ...quoted, target }) : undefined}
    />
  )
}
