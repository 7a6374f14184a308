/*
 * Picks the card for a quote from the post block of the feed: a titled card first, then a job
 * card, else the plain quote card.
 */
import { FeedJobCard } from '@/page/content/feed/FeedJobCard'
import { FeedQuoteCard, type FeedQuoteCardProps } from '@/page/post/blocks/text/FeedQuoteCard'
import { TitledQuoteCard } from '@/page/post/blocks/text/TitledQuoteCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getPostBlock } from '@/page/record/feed/getPostBlock'

interface Props extends Omit<FeedQuoteCardProps, 'quote_card' | 'feed_data'> {
  feed: FeedItem
  /** The post's place in its list. */
  idx?: number
}

/** What a post quotes, in the form that its records allow. */
export function QuoteCardChooser({ idx, ...props }: Props) {
  const { feed } = props
  const { quote_card, job_card } = getPostBlock(feed) ?? {}
  const { title, sub_title } = quote_card?.card ?? {}
  // An empty subtitle counts as none, so the choice moves on to the job.
  if (title && sub_title) return <TitledQuoteCard {...props} />
  // A judge of 0 passes; only null and undefined are turned down.
  if (job_card?.ejid && (job_card.judge ?? null) !== null)
    return <FeedJobCard {...props} from={props.scene} idx={idx} />
  return <FeedQuoteCard {...props} quote_card={quote_card} feed_data={feed} />
}
