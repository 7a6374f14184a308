import { RC_STATUS_ADOPT, RC_STATUS_INAPPROPRIATE } from '@/page/recruit/recruiterConstants'
import { APPLY_TAB_KEY } from '@/page/recruit/talent/applicantTabs'

const statusOf: Record<number, number | undefined> = {
  [APPLY_TAB_KEY.chat]: RC_STATUS_ADOPT,
  [APPLY_TAB_KEY.following]: RC_STATUS_ADOPT,
  [APPLY_TAB_KEY.inappropriate]: RC_STATUS_INAPPROPRIATE,
}

/** Whether a list of applicants, by its `rtype`, still holds somebody who was decided on. */
export const staysInList = (rtype = 0, status: number) => statusOf[rtype] === status
