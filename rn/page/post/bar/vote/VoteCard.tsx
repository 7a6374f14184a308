import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { EVENT_GOSSIP_NO_AUTHORITY } from '@/core/events/eventNames'
import { KeltoLiteEmitter } from '@/core/events/KeltoLiteEmitter'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { themes } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { useTapOnce } from '@/core/util/useTapOnce'
import { getSupplementPayload, type VoteSupplement } from '@/page/post/bar/vote/getSupplementPayload'
import { type SubmitPosition, VoteView } from '@/page/post/bar/vote/VoteView'
import { isMultiVote, type VoteBlock, type VoteOption } from '@/page/record/gossip/VoteBlock'

export interface VoteCardProps {
  info: VoteBlock
  /** Sends a vote. The new results come back with `info`. */
  onVote: (vote: { items: VoteOption[]; info: VoteBlock }) => Promise<unknown>
  /** Takes the member's vote back. */
  onCancelVote: (info: VoteBlock) => Promise<unknown>
  /** Any tap: true when it is part of voting, false when it counts as one on the card around. */
  onClickCard?: (isVoting: boolean) => void
  /** The member may take part. */
  hasAuthority?: boolean
  /** Stays light in the dark theme. */
  isStatic?: boolean
  multiVoteBtnPosition?: SubmitPosition
  /** With more options than this the poll is folded: it shows so many, and leaves all taps to the card around. */
  limit?: number
  /** Takes what the member chose, as the beginning of a comment. */
  onSupplementPress?: (supplement: VoteSupplement) => void
  /** Go with the record of that. */
  supplementTrackParams?: object
  style?: StyleProp<ViewStyle>
}

/** A poll: the member chooses, sees the results, and may take the vote back. */
export function VoteCard({
  info,
  onVote,
  onCancelVote,
  onClickCard,
  hasAuthority = true,
  isStatic = false,
  multiVoteBtnPosition,
  limit = Number.POSITIVE_INFINITY,
  onSupplementPress,
  supplementTrackParams,
  style,
}: VoteCardProps) {
  const { options = [] } = info
  const isFolded = options.length > limit
  const [multiVoteItems, select] = useState<VoteOption['id'][]>([])
  /** What is on its way to the server: the chosen options, or none of them. */
  const [sent, setSent] = useState<VoteOption['id'][]>()
  // Who takes the vote back, here or on another page, chooses anew.
  if (info.voted && multiVoteItems.length > 0) select([])

  const triggerClickCard = (isVoting: boolean) => onClickCard?.(isVoting)

  /** Folded, the poll is only looked at; and one without an id is not online yet. */
  const refusesPress = () => {
    if (sent) toast('投票处理中， 请稍后...')
    return isFolded || info.id === undefined || sent !== undefined
  }

  const mayVote = () => {
    if (refusesPress()) return false
    if (!hasAuthority) KeltoLiteEmitter.emit(EVENT_GOSSIP_NO_AUTHORITY)
    return hasAuthority
  }

  const send = async (chosen: VoteOption['id'][], ask: () => Promise<unknown>) => {
    setSent(chosen)
    try {
      await ask()
    } catch {
      // Whoever asked has told the member.
    } finally {
      setSent(undefined)
    }
  }
  const vote = (items: VoteOption[]) =>
    send(
      items.map(({ id }) => id),
      () => onVote({ items, info }),
    )

  const onPressItem = useTapOnce((option: VoteOption) => {
    if (!mayVote()) return
    triggerClickCard(true)
    if (!isMultiVote(info)) vote([option])
    else if (multiVoteItems.includes(option.id)) select(multiVoteItems.filter(id => id !== option.id))
    else select([...multiVoteItems, option.id])
  })

  const onSubmit = useTapOnce(() => {
    if (!mayVote()) return
    triggerClickCard(true)
    vote(options.filter(({ id }) => multiVoteItems.includes(id)))
  })

  const cancelVote = () => send([], () => onCancelVote(info))
  const askToCancel = useTapOnce(() => {
    if (!mayVote()) return
    triggerClickCard(true)
    showDialog('', '确定取消投票吗？', [{ text: '不取消' }, { text: '确定', onPress: cancelVote }])
  })
  // The results come where the options were tapped.
  const onCoverPress = useDeliberateTap(Boolean(info.voted), askToCancel)

  const handleSupplementPress = useTapOnce(() => {
    const supplement = getSupplementPayload(info)
    if (!supplement) return
    if (supplementTrackParams) trackEvent('add_comment_click', supplementTrackParams)
    onSupplementPress?.(supplement)
  })
  const onPressCard = useTapOnce(() => triggerClickCard(false))

  const card = (
    <VoteView
      info={info}
      chosen={sent ?? multiVoteItems}
      isSending={sent !== undefined}
      shownOptions={isFolded ? limit : undefined}
      submitPosition={multiVoteBtnPosition}
      onPressItem={onPressItem}
      onSubmit={onSubmit}
      onCoverPress={onCoverPress}
      onPressCard={onClickCard && onPressCard}
      onPressSupplement={onSupplementPress && handleSupplementPress}
      style={style}
    />
  )
  return isStatic ? <ThemeContext value={themes.light}>{card}</ThemeContext> : card
}
