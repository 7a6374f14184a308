import { FeedJobCard } from '@/page/content/feed/FeedJobCard'
import { CooperationPostCard } from '@/page/post/blocks/media/CooperationPostCard'
import { FeedQuoteCard } from '@/page/post/blocks/text/FeedQuoteCard'
import { isCooperationPost, isJobPost } from '@/page/post/blocks/text/postRules'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { PostBlock } from '@/page/record/feed/PostBlock'

interface Props {
  feed: FeedItem
  post: PostBlock
  listWidth: number
  /** Names the list in the record of a tap. */
  scene?: string
  /** The same for jobs and offers, where it differs. */
  from?: string
  isV6?: boolean
  /** Some layouts have a link to the job in its place. */
  showJobCard?: boolean
  showCooperationCard?: boolean
  /** Records a tap, in the place of the quote's own record. */
  pingClick?: () => void
}

/** What a post is about: the job that it offers, what it seeks partners for, or what it quotes. */
export function PostQuote({ feed, post, listWidth, scene, from = scene, isV6, pingClick, ...shown }: Props) {
  const { showJobCard = true, showCooperationCard = true } = shown
  const isJob = isJobPost(post)
  const isCooperation = isCooperationPost(post)
  if (isJob || isCooperation)
    return (
      <>
        {isJob && showJobCard ? <FeedJobCard feed={feed} post={post} from={from} pingClick={pingClick} /> : null}
        {isCooperation && showCooperationCard ? (
          <CooperationPostCard feed={feed} post={post} from={from} pingClick={pingClick} disableStatus />
        ) : null}
      </>
    )
  return post.quote_card ? (
    <FeedQuoteCard
      isV6={isV6}
      listWidth={listWidth}
      scene={scene}
      feed_data={feed}
      quote_card={post.quote_card}
      pingClick={pingClick}
      is_open_tag
    />
  ) : null
}
