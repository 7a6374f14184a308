/*
 * Picks one of three quote cards by what the post's block holds. The order of the tests matters: a
 * quote with both titles wins over a job, and the plain card takes the rest.
 */
import { FeedQuoteCard, type FeedQuoteCardProps } from '@/page/content/feed/cards/blocks/text/FeedQuoteCard'
import { JobQuoteCard } from '@/page/content/feed/cards/blocks/text/JobQuoteCard'
import { TitledQuoteCard } from '@/page/content/feed/cards/blocks/text/TitledQuoteCard'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import { getPostBlock } from '@/page/content/feed/model/getPostBlock'

interface Props extends Omit<FeedQuoteCardProps, 'quote_card' | 'feed_data'> {
  feed: FeedItem
}

/** What a post quotes, in the form that its records allow. */
export function QuoteCardChooser(props: Props) {
  const { feed } = props
  // Without a block both are undefined, so the plain card is drawn with no quote_card.
  const { quote_card, job_card } = getPostBlock(feed) ?? {}
  const { title, sub_title } = quote_card?.card ?? {}
  if (title && sub_title) return <TitledQuoteCard {...props} />
  // A judge of 0 or false still counts; just null and undefined rule the job card out.
  if (job_card?.ejid && (job_card.judge ?? null) !== null) return <JobQuoteCard {...props} />
  return <FeedQuoteCard {...props} quote_card={quote_card} feed_data={feed} />
}
