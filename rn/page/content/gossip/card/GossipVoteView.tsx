import { useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { showActionSheet } from '@/core/message/showActionSheet'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { usePageContext } from '@/core/page/PageContext'
import { changeRecord } from '@/core/store/sharedRecord'
import { requestAuthorize } from '@/page/content/gossip/actions/authorize'
import { GossipActions } from '@/page/content/gossip/actions/GossipActions'
import { GossipVote } from '@/page/content/gossip/actions/GossipVote'
import { PollCard } from '@/page/content/gossip/card/PollCard'
import type { Gossip } from '@/page/content/gossip/record/Gossip'
import type { VoteBlock } from '@/page/content/gossip/record/VoteBlock'

interface Props {
  gossip: Gossip
  /** Its poll. */
  info: VoteBlock
  /** With more options than this, every tap opens the post. */
  limit?: number
  /** The member may take part in the circle. */
  accessable?: boolean
  onClickTitle?: () => void
  style?: StyleProp<ViewStyle>
}

const belowText = { marginTop: 12 }

/** The poll of an anonymous post in a card. */
export function GossipVoteView({ gossip, info, accessable = true, style, ...poll }: Props) {
  const context = usePageContext()
  const isVoting = useRef(false)
  const { id: gid, egid, text } = gossip
  const { id: vote_id } = info

  const show = (reply: VoteBlock) => {
    const { result, ...vote } = reply as VoteBlock & { result?: unknown }
    changeRecord(gossip, () => (gossip.vote = vote))
    GossipVote.broadcastVote(gossip)
  }
  const doVote = async (option_ids: string) => {
    if (isVoting.current) {
      toast('投票处理中， 请稍后...')
      return
    }
    isVoting.current = true
    try {
      show(await GossipActions.fetchVote({ context, egid, gid, vote_id, option_ids }))
    } catch (error) {
      toast_error_handler(error)
    } finally {
      isVoting.current = false
    }
  }
  const handleVote = (option_ids: string) => {
    if (requestAuthorize('VOTE', gossip, context)) return
    if (accessable) doVote(option_ids)
    else GossipActions.sendAuthorityEmitter()
  }
  const cancelVote = () =>
    showActionSheet(context.react_id, ['取消投票'], () => {
      if (requestAuthorize('VOTE', gossip, context)) return
      // A failure changes nothing, and is not worth a word.
      GossipActions.cancelVote({ gid, egid, vote_id }, context.auth_info).then(show, () => {})
    })

  return (
    <PollCard
      {...poll}
      info={info}
      onVote={chosen => handleVote(chosen.map(({ id }) => id).join(','))}
      onPressResults={cancelVote}
      style={[text ? belowText : undefined, style]}
    />
  )
}
