/*
 * Shows one request to the member and carries a tap on its buttons through to the list. `settle`
 * asks `useTaskAnswers` for an outcome, then has the parent move on, and for an accepted friend
 * sends a broadcast. Every ping gets the same context, made of the page's `req` and the props left
 * over for records. The card draws and answers the task from `useFadedTask`, while showing is
 * recorded for `listItem`.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { isIOS } from '@/core/device/isIOS'
import { broadcastOf } from '@/core/events/broadcastOf'
import type { UserV3 } from '@/core/member/UserV3'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { type Answer, messageCardRules } from '@/page/network/request/cardRules'
import { FriendMessageView } from '@/page/network/request/FriendMessageView'
import { type FriendRequestTask, isKind, type TaskOutcome } from '@/page/network/request/FriendRequestTask'
import type { OperateActions } from '@/page/network/request/OperateRow'
import { shouldUsePendingHighlightCard } from '@/page/network/request/pendingHighlight'
import { openRequester, protectedCompleteImmediately } from '@/page/network/request/taskOpeners'
import { LightAction, pingEvent, pingFirstShow, pingLights, pingShow } from '@/page/network/request/taskPings'
import { useFadedTask } from '@/page/network/request/useFadedTask'
import { useTaskAnswers } from '@/page/network/request/useTaskAnswers'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

interface Props {
  listItem: FriendRequestTask
  /** The member's own record. */
  myInfo?: UserV3
  /**
   * Called after an answer has an outcome. The outcome itself is passed on for 'complete' and left
   * out for 'ignore'.
   */
  toggleListToNext: (kind: 'complete' | 'ignore', task: FriendRequestTask, outcome?: TaskOutcome) => void
  /**
   * Without it the card as a whole cannot be pressed.
   */
  onCardClick?: (task: FriendRequestTask) => void
  /** Says that accepting a friend brings influence. */
  showArrowTips?: boolean
  isNewLightspots?: boolean
  pendingHighlightGroup?: number
  /** In the place of the buttons. */
  operateElement?: ReactNode
  /**
   * Replaces both usual buttons, so `settle` does not run unless these actions lead to it by other
   * means.
   */
  highlightOperateActions?: OperateActions
  /**
   * Used for the records, not for drawing, like `taskIds`.
   */
  listLength?: number
  taskIds?: string
  /** The group of an experiment: in "b" nothing fades. */
  tinder_message_operate_test?: unknown
  /** Counts how often the member has come to the page. */
  visits?: number
}

/** A friend was accepted in the network tab. It carries who. */
export const friendAcceptedInTab = broadcastOf<ContactCardData | undefined>({
  action: 'add_friend_complete_from_friend_message',
})

const from = 'FriendMessageContent'

/** One request of many: when it is answered, its place is the next one's. */
export function FriendMessageContent({
  listItem,
  toggleListToNext,
  onCardClick,
  showArrowTips,
  isNewLightspots,
  pendingHighlightGroup,
  operateElement,
  highlightOperateActions,
  tinder_message_operate_test = 'a',
  visits,
  ...records
}: Props) {
  const { req } = usePageContext()
  // Fading needs both iOS and a group other than "b".
  const { shown: task, isLeaving, opacity } = useFadedTask(listItem, isIOS() && tinder_message_operate_test !== 'b')
  // Made once and kept for as long as this card is mounted, also when the request in it changes.
  const [rules] = useState(messageCardRules)
  const context = { req, ...records }
  // Records the tap, for example as 'accept_click'. The result is true except when a profile task
  // is accepted: that goes to `protectedCompleteImmediately` and gives false.
  const begin = (task: FriendRequestTask, kind: Answer) => {
    pingLights(task, LightAction[kind], context)
    pingEvent(task, `${kind}_click`, context)
    if (kind === 'ignore' || !isKind(task, 'profile')) return true
    protectedCompleteImmediately(from)
    return false
  }
  const answer = useTaskAnswers({
    myInfo: records.myInfo,
    rules,
    completeCard: () => protectedCompleteImmediately(`${from}_addFriend`),
    onAnswer: begin,
  })

  // Tied to the id of the request alone: on a third visit to the same request `show` runs again,
  // but this does not.
  const first = useEffectEvent(() => pingFirstShow(listItem, context))
  const show = useEffectEvent(() => pingShow(listItem, context))
  // biome-ignore lint/correctness/useExhaustiveDependencies: each request is seen anew at each visit
  useEffect(() => show(), [listItem.id, visits])
  // biome-ignore lint/correctness/useExhaustiveDependencies: and recorded as new once
  useEffect(() => first(), [listItem.id])

  const settle = async (kind: Answer) => {
    // While the card is leaving, its buttons are still there; a tap then must not answer anything.
    if (isLeaving) return
    const outcome = await answer(task, kind)
    // Without an outcome the request stays in its place and nobody is told.
    if (!outcome) return
    const isAccepted = kind === 'accept'
    toggleListToNext(isAccepted ? 'complete' : 'ignore', task, isAccepted ? outcome : undefined)
    // Sent for friend requests alone, after the parent was told to move on. Ignoring sends
    // nothing.
    if (isAccepted && isKind(task, 'friend')) friendAcceptedInTab.send(task.cards)
  }

  const press = useTapOnce(() => onCardClick?.(task))
  // Serves the picture and the note alike; the argument is the name under which the tap is
  // recorded. The recording comes first, so a tap on an alumni task is counted although it opens
  // nothing.
  const avatarClick = useTapOnce((action: 'avatar_click' | 'intent_msg') => {
    pingEvent(task, action, context)
    if (isKind(task, 'alumni')) return
    if (isKind(task, 'profile')) protectedCompleteImmediately(from)
    else openRequester(task)
  })

  return (
    <FriendMessageView
      task={task}
      opacity={opacity}
      isHighlight={shouldUsePendingHighlightCard(pendingHighlightGroup, task)}
      isNewLightspots={isNewLightspots}
      operateElement={operateElement}
      actions={
        highlightOperateActions ?? {
          secondary: { text: '忽略', icon: 'close', onPress: () => settle('ignore') },
          primary: {
            text: '通过',
            icon: 'tick',
            tip: showArrowTips ? '通过好友可以增加影响力了！' : undefined,
            onPress: () => settle('accept'),
          },
        }
      }
      onPress={onCardClick && press}
      onAvatarPress={() => avatarClick('avatar_click')}
      onNotePress={() => avatarClick('intent_msg')}
    />
  )
}
