import { FeedVote, type FeedVoteProps } from '@/page/post/bar/vote/FeedVote'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { PostBlock } from '@/page/record/feed/PostBlock'

export type VoteSupplementProps = Pick<FeedVoteProps, 'onSupplementPress' | 'supplementTrackParams'>

interface Props extends VoteSupplementProps {
  feed: FeedItem
  post: Pick<PostBlock, 'vote' | 'text'>
  /** A tap that is no vote counts as one on the card. */
  onPressCard?: () => void
  /** Lists fold a long poll. */
  limit?: number
}

const underText = { marginTop: 12 }

/** The poll of a post in a card. */
export const PostVote = ({ feed: { id = '' }, post: { vote, text }, onPressCard, limit = 4, ...supplement }: Props) =>
  vote ? (
    <FeedVote
      {...supplement}
      info={vote}
      fid={id}
      limit={limit}
      onClickCard={isVoting => isVoting || onPressCard?.()}
      style={text?.trim() ? underText : undefined}
    />
  ) : null
