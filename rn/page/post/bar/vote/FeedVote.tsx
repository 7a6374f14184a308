/*
 * Connects a poll card to the voting requests of a post. It turns the poll and the options
 * concerned into one request shape, used both for voting and for taking a vote back.
 */
import { usePageContext } from '@/core/page/PageContext'
import { cancelVote, vote } from '@/page/post/actions/contentVote'
import type { Fid } from '@/page/post/actions/feedNews'
import { VoteCard, type VoteCardProps } from '@/page/post/bar/vote/VoteCard'
import type { VoteBlock, VoteOption } from '@/page/record/gossip/VoteBlock'

export interface FeedVoteProps extends Omit<VoteCardProps, 'onVote' | 'onCancelVote'> {
  /** The post's id. */
  fid: Fid
}

/** The poll of a post. Its new results reach every page that shows the post. */
export function FeedVote({ fid, ...card }: FeedVoteProps) {
  const { u: uid } = usePageContext().auth_info
  // Options 1 and 3 become the text 1,3. Taking back passes the options marked as voted, not what
  // was last tapped.
  const ballot = ({ id }: VoteBlock, options: VoteOption[] = []) => ({
    ...{ uid, fid, vote_id: id },
    option_ids: options.map(option => option.id).join(','),
  })
  return (
    <VoteCard
      {...card}
      onVote={({ items, info }) => vote(ballot(info, items))}
      onCancelVote={info =>
        cancelVote(
          ballot(
            info,
            info.options?.filter(({ voted }) => voted),
          ),
        )
      }
    />
  )
}
