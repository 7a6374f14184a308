import {
  MARK_NOT_FIT,
  PASS_PRIMARY_FILTER,
  RC_STATUS_ADOPT,
  RC_STATUS_INAPPROPRIATE,
  RECOVER_PASS_FILTER,
} from '@/page/recruit/recruiterConstants'

const after: Record<number, number | undefined> = {
  [PASS_PRIMARY_FILTER]: RC_STATUS_ADOPT,
  [MARK_NOT_FIT]: RC_STATUS_INAPPROPRIATE,
  [RECOVER_PASS_FILTER]: RC_STATUS_ADOPT,
}

/** Where a résumé stands after an action; nothing for those that decide nothing, such as a call. */
export const statusAfter = (action: unknown) => after[Number(action)]
