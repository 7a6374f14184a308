/*
 * Chooses what the member sees after a friend request went out. onAddFriendSuccessfully tries the
 * rules in array order and runs the action of the first whose check holds; tellSuccess accepts
 * everything, so it must stay last. Stored marks link the two halves of completeProfile: its
 * action writes what its check reads the next time.
 */
import { toast } from '@/core/message/toast'
import { AAFSPC, AAFSPL, canRead, getDate, getNumber, increment, setDate } from '@/core/storage/memberMarks'
import { ping } from '@/core/tracking/ping'
import { gray379 } from '@/core/variables/grayRelease'
import type { DialogPresenter } from '@/page/network/AddFriendOptions'
import type { PreCheck } from '@/page/network/friend/PreCheck'
import { autojump, needComplete } from '@/page/person/profileStatus'

interface Presentation {
  dialog: DialogPresenter
  hideSuccessToast?: boolean
}

interface SuccessRule {
  check: (data: PreCheck) => boolean | Promise<boolean>
  action: (data: PreCheck, presentation: Presentation) => unknown
}

const halfADay = 43_200_000

/** Asks now and then for a better profile. */
const completeProfile: SuccessRule = {
  async check({ card, base_cnt = 0 }) {
    if (!needComplete(card?.status) || base_cnt < 2 || !gray379(card?.id)) return false
    // Who cannot be counted would be asked each time.
    if (!(await canRead(AAFSPC))) return false
    // With 3 refusals the dialog may still come, with 4 no more. A missing date counts as 0, the
    // epoch, so the first time passes the half-day test.
    const [refusals, last] = await Promise.all([getNumber(AAFSPC), getDate(AAFSPL)])
    return refusals <= 3 && Date.now() - (last?.getTime() ?? 0) > halfADay
  },

  // hideSuccessToast is not consulted: this dialog appears even where the toast would be hidden.
  action({ card }, { dialog }) {
    const complete = () => {
      ping('analysisAFPAEP')
      autojump(card?.status)
    }
    dialog.show('提示', '97%的人更信赖资料完整的人，完善资料让ta深入了解你', [
      { text: '以后再说', onPress: () => void increment(AAFSPC) },
      { text: '立即完善', onPress: complete },
    ])
    ping('analysisAFP')
    // Stored on showing, not on an answer, so the half day runs whichever button is pressed.
    setDate(AAFSPL)
  },
}

const tellSuccess: SuccessRule = {
  check: () => true,
  action(_data, { hideSuccessToast }) {
    if (!hideSuccessToast) toast('申请成功,等待对方通过')
  },
}

/** What follows a friend request that went out: the first that applies. */
export const successRules = [completeProfile, tellSuccess]

export async function onAddFriendSuccessfully(data: PreCheck = {}, presentation: Presentation) {
  for (const { check, action } of successRules) {
    // Starting from a resolved promise turns a throw in a plain check into a rejection too; either
    // means "does not apply", and the next rule gets its turn.
    const applies = await Promise.resolve(data)
      .then(check)
      .catch(() => false)
    if (applies) return action(data, presentation)
  }
}
