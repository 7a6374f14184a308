/*
 * Shows the poll of a post in a card and carries out voting and taking a vote back. A single
 * choice is sent at once; several are gathered in chosen and sent by submit. Both requests end in
 * show, which puts the new poll into the shared record and then broadcasts it. A choice is
 * accepted only after the post's state, authorization and access to the circle have been checked.
 */
import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { showActionSheet } from '@/core/message/showActionSheet'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { usePageContext } from '@/core/page/PageContext'
import { changeRecord } from '@/core/store/sharedRecord'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { useTapOnce } from '@/core/util/useTapOnce'
import { requestAuthorize } from '@/page/content/gossip/actions/authorize'
import { checkGossipIsOnline } from '@/page/content/gossip/actions/checkGossipIsOnline'
import { GossipActions } from '@/page/content/gossip/actions/GossipActions'
import { GossipVote, pollAfter } from '@/page/content/gossip/actions/GossipVote'
import { VoteView } from '@/page/post/bar/vote/VoteView'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { isMultiVote, type VoteBlock, type VoteOption } from '@/page/record/gossip/VoteBlock'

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
export function GossipVoteView({
  gossip,
  info,
  limit = Infinity,
  accessable = true,
  onClickTitle: handleTitlePress,
  style,
}: Props) {
  const context = usePageContext()
  const { isDark } = useTheme()
  // Holds the picks of a multiple-choice poll in the order of the taps. It is cleared during
  // render below, and the length test there keeps that from repeating without end.
  const [chosen, choose] = useState<VoteOption['id'][]>([])
  const [isVoting, setVoting] = useState(false)
  const { id: gid, egid, text } = gossip
  const { id: vote_id, options = [] } = info
  // Who takes the vote back, here or on another page, chooses anew.
  if (info.voted && chosen.length > 0) choose([])

  // Without a poll from pollAfter the record stays as it was. Otherwise the record changes before
  // the broadcast, which is given the gossip itself and so must find the new vote in it.
  const show = async (reply: VoteBlock) => {
    const vote = await pollAfter(reply, gossip)
    if (!vote) return
    changeRecord(gossip, () => (gossip.vote = vote))
    GossipVote.broadcastVote(gossip)
  }
  const doVote = async (option_ids: string) => {
    if (isVoting) {
      toast('投票处理中， 请稍后...')
      return
    }
    // Holds until the finally block, which clears it after a failure too; otherwise one error
    // would block voting for as long as the card is mounted.
    setVoting(true)
    try {
      await show(await GossipActions.fetchVote({ context, egid, gid, vote_id, option_ids }))
    } catch (error) {
      toast_error_handler(error)
    } finally {
      setVoting(false)
    }
  }
  // The first check that fails ends the matter, so the later ones are not asked. Without
  // accessable the authority event is emitted and the answer is still false.
  const mayVote = () => {
    if (!checkGossipIsOnline(gossip.local_task_status, true)) return false
    if (requestAuthorize('VOTE', gossip, context)) return false
    if (!accessable) GossipActions.sendAuthorityEmitter()
    return accessable
  }
  // In a multiple-choice poll, tapping 11, then 13, then 11 again leaves [13].
  const handleVote = useTapOnce(({ id }: VoteOption) => {
    if (!mayVote()) return
    // Several choices are sent together, by a button of their own.
    if (!isMultiVote(info)) doVote(String(id))
    else choose(chosen.includes(id) ? chosen.filter(other => other !== id) : [...chosen, id])
  })
  const submit = useTapOnce(() => doVote(chosen.join(',')))
  const askToCancel = useTapOnce(() =>
    showActionSheet(context.react_id, ['取消投票'], () => {
      // Asked here separately, since taking a vote back does not go through mayVote.
      if (requestAuthorize('VOTE', gossip, context)) return
      // A failure changes nothing, and is not worth a word.
      GossipActions.cancelVote({ gid, egid, vote_id }, context.auth_info).then(show, () => {})
    }),
  )
  // The results come where the options were tapped.
  const cancelVote = useDeliberateTap(Boolean(info.voted), askToCancel)

  return (
    <VoteView
      info={info}
      chosen={chosen}
      isSending={isVoting}
      subjectColor={isDark ? undefined : '#222'}
      shownOptions={options.length > limit ? limit : undefined}
      onPressItem={handleVote}
      onSubmit={submit}
      onCoverPress={cancelVote}
      onPressCard={handleTitlePress}
      style={[text ? belowText : undefined, style]}
    />
  )
}
