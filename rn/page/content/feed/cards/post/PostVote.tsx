import { FeedVote } from '@/page/content/feed/bar/vote/FeedVote'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import type { PostBlock } from '@/page/content/feed/model/PostBlock'

interface Props {
  feed: FeedItem
  post: Pick<PostBlock, 'vote' | 'text'>
  /** A tap that is no vote counts as one on the card. */
  onPressCard?: () => void
  /** Lists fold a long poll. */
  limit?: number
}

const underText = { marginTop: 12 }

/** The poll of a post in a card. */
export const PostVote = ({ feed: { id = '' }, post: { vote, text }, onPressCard, limit = 4 }: Props) =>
  vote ? (
    <FeedVote
      info={vote}
      fid={id}
      limit={limit}
      onClickCard={isVoting => isVoting || onPressCard?.()}
      style={text?.trim() ? underText : undefined}
    />
  ) : null
