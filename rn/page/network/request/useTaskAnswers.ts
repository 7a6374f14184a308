import { useState } from 'react'
import { Sending } from '@/core/form/Sending'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { UserV3 } from '@/core/member/UserV3'
import { showDialog } from '@/core/message/showDialog'
import { usePageContext } from '@/core/page/PageContext'
import { agreeToShareNumber } from '@/page/network/request/agreeToShareNumber'
import type { Answer, CardRules } from '@/page/network/request/cardRules'
import { type FriendRequestTask, isKind } from '@/page/network/request/FriendRequestTask'
import { settleTask } from '@/page/network/request/settleTask'
import { needCompleteCardExceptFigure } from '@/page/person/profileStatus'

interface Options {
  /** The member's own record; the host is asked where the page does not keep it. */
  myInfo?: UserV3
  rules: CardRules
  /** Opens what the member's own card lacks: without it nobody accepts a friend. */
  completeCard: () => void
  /** Runs before each answer, but not at taps that come while another is on its way. With false nothing is sent. */
  onAnswer?: (task: FriendRequestTask, answer: Answer) => boolean
}

/** Answers requests, one at a time. */
export function useTaskAnswers({ myInfo, rules, completeCard, onAnswer }: Options) {
  const { react_id } = usePageContext()
  const [sending] = useState(() => new Sending(react_id))

  const settle = async (task: FriendRequestTask, answer: Answer) => {
    if (onAnswer?.(task, answer) === false) return undefined
    if (answer === 'accept' && isKind(task, 'friend')) {
      const own = myInfo ?? (await getMyInfoPromise('useTaskAnswers'))
      if (own && needCompleteCardExceptFigure(own)) {
        showDialog('', '您完善个人信息后才能加好友', [{ text: '取消' }, { text: '去完善', onPress: completeCard }])
        return undefined
      }
    }
    if (answer === 'accept' && isKind(task, 'level') && !(await agreeToShareNumber(task.title))) return undefined
    return settleTask(task, answer, rules)
  }
  return (task: FriendRequestTask, answer: Answer) => sending.run(() => settle(task, answer))
}
