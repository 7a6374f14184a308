/*
 * Connects VoteCard to the poll requests of a post. Voting and taking back run through one send
 * function, which asks requestAuthorize first. The card props are spread before info and the
 * handlers, so they cannot replace them.
 */
import { usePageContext } from '@/core/page/PageContext'
import { requestAuthorize } from '@/page/content/gossip/actions/authorize'
import { GossipVote } from '@/page/content/gossip/actions/GossipVote'
import { VoteCard, type VoteCardProps } from '@/page/post/bar/vote/VoteCard'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { VoteBlock, VoteOption } from '@/page/record/gossip/VoteBlock'

interface Props extends Omit<VoteCardProps, 'info' | 'onVote' | 'onCancelVote'> {
  gossip: Gossip
}

/** The poll of an anonymous post. Its new results reach every page that shows the post. */
export function GossipVoteCard({ gossip, ...card }: Props) {
  const context = usePageContext()
  // A truthy requestAuthorize stops the request: the promise is rejected and ask is not called.
  // Options 11 and 13 are sent as '11,13'.
  const send = (ask: typeof GossipVote.vote, { id: vote_id }: VoteBlock, options: VoteOption[] = []) =>
    requestAuthorize('VOTE', gossip, context)
      ? Promise.reject()
      : ask({ context, gossip, vote_id, option_ids: options.map(({ id }) => id).join(',') })

  if (!gossip.vote) return null
  return (
    <VoteCard
      {...card}
      info={gossip.vote}
      onVote={({ items, info }) => send(GossipVote.vote, info, items)}
      onCancelVote={info =>
        send(
          GossipVote.cancelVote,
          info,
          info.options?.filter(({ voted }) => voted),
        )
      }
    />
  )
}
