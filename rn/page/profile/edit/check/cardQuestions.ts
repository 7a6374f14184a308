import { isMemberStudent, isNewExp } from '@/core/member/experiences'
import type { UserV3 } from '@/core/member/UserV3'
import type { WorkExp } from '@/core/member/WorkExp'
import { toDate } from '@/core/util/months'

type Ask = (text: string, okText?: string, cancelText?: string) => void

interface Question {
  props?: { myInfo?: UserV3; oldExp?: WorkExp; exp?: WorkExp }
  /** The member has answered already. */
  resetJudgeConfirm?: boolean
  /** Asks whether to save all the same. */
  popResetJudgeConfirm?: Ask
  /** Asks whether the job becomes the card, and saves either way. */
  popCurrentResetJudgeConfirm?: Ask
  ping: (fields: { ping_type: string }) => void
}

/**
 * Whether a job may be saved as it is. A current job other than the one on the card could become the card, which would
 * cost the card its verification: then the member is asked, and the save waits.
 */
export function checkIfResetCardJudge(question: Question) {
  const { props, resetJudgeConfirm, popResetJudgeConfirm, popCurrentResetJudgeConfirm, ping } = question
  if (!props || !popResetJudgeConfirm || !popCurrentResetJudgeConfirm) {
    ping({ ping_type: 'click_save_on_done_error1' })
    return false
  }
  const { myInfo = {}, oldExp = {}, exp = {} } = props
  if (isMemberStudent(myInfo) || !myInfo.judge || resetJudgeConfirm) return true

  // The card may name the company in another way.
  const isOnCard = oldExp.cur === 1 || (myInfo.company === oldExp.company && myInfo.position === oldExp.position)
  const isCurrent = !exp.end_date || exp.end_date === toDate
  if (isNewExp(oldExp) || isOnCard || oldExp.judge || !isCurrent) return true

  const loss = myInfo.judge === 1 ? '名片失去V认证' : '已提交的认证申请被撤回'
  popCurrentResetJudgeConfirm(`是否将身份"${exp.company} ${exp.position}"，设定为名片，该操作将导致${loss}，需重新认证`)
  return false
}

export function checkIfResetExpJudge({
  props,
  popResetJudgeConfirm,
  ping,
}: Pick<Question, 'props' | 'resetJudgeConfirm' | 'popResetJudgeConfirm' | 'ping'>) {
  if (props && popResetJudgeConfirm) return true
  ping({ ping_type: 'click_save_on_done_error2' })
  return false
}
