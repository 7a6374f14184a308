/*
 * Hands a post's quote to `FeedQuoteCard`, or draws nothing when there is no quote.
 */
import { isEmptyObject } from 'es-toolkit'
import { FeedQuoteCard } from '@/page/post/blocks/text/FeedQuoteCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { QuoteCard } from '@/page/record/feed/PostBlock'

interface Props {
  feed?: FeedItem
  quote_card?: QuoteCard | null
  is_open_feed_quote?: boolean
  scene?: string
}

/** What a post quotes, for lists that draw their posts themselves. */
export function MemberFeedQuote({ feed = {}, quote_card, is_open_feed_quote = true, scene }: Props) {
  const isEmpty = !quote_card || isEmptyObject(quote_card)
  // An empty object counts as no quote, like null. With `is_open_feed_quote` false the card is
  // drawn even then.
  if (isEmpty && is_open_feed_quote) return null
  return <FeedQuoteCard is_open_tag scene={scene} feed_data={feed} quote_card={quote_card ?? undefined} />
}
