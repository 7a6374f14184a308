import { useRef } from 'react'
import { showDialog } from '@/core/message/showDialog'
import { usePageContext } from '@/core/page/PageContext'
import { requestAuthorize } from '@/page/content/gossip/actions/authorize'
import { GossipVote } from '@/page/content/gossip/actions/GossipVote'
import { PollCard, type PollCardProps } from '@/page/content/gossip/card/PollCard'
import type { Gossip } from '@/page/content/gossip/record/Gossip'
import type { VoteOption } from '@/page/content/gossip/record/VoteBlock'

type Props = { gossip: Gossip } & Omit<PollCardProps, 'info' | 'onVote' | 'onPressResults'>

/** The poll of an anonymous post on a page of its own. The new results come back by broadcast. */
export function GossipVoteCard({ gossip, ...poll }: Props) {
  const context = usePageContext()
  const isVoting = useRef(false)
  const { vote: info } = gossip
  if (!info) return null

  const send = async (ask: typeof GossipVote.vote, options: VoteOption[] = []) => {
    if (isVoting.current || requestAuthorize('VOTE', gossip, context)) return
    isVoting.current = true
    const option_ids = options.map(({ id }) => id).join(',')
    // A failure has been told.
    await ask({ context, gossip, vote_id: info.id, option_ids }).catch(() => {})
    isVoting.current = false
  }
  const onCancelVote = () =>
    send(
      GossipVote.cancelVote,
      info.options?.filter(({ voted }) => voted),
    )
  const askToCancel = () =>
    showDialog('', '确定取消投票吗？', [{ text: '不取消' }, { text: '确定', onPress: onCancelVote }])

  return (
    <PollCard {...poll} info={info} onVote={chosen => send(GossipVote.vote, chosen)} onPressResults={askToCancel} />
  )
}
