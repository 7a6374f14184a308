import {
  MARK_NOT_FIT,
  PASS_PRIMARY_FILTER,
  RC_STATUS_ADOPT,
  RC_STATUS_DEFAULT,
  RC_STATUS_INAPPROPRIATE,
  RECOVER_PASS_FILTER,
} from '@/page/recruit/recruiterConstants'

interface Config {
  leftType?: typeof MARK_NOT_FIT
  leftButtonText?: string
  rightType?: typeof PASS_PRIMARY_FILTER | typeof RECOVER_PASS_FILTER
  rightButtonText?: string
}

const notFit: Config = { leftType: MARK_NOT_FIT, leftButtonText: '不合适' }

/** What can be decided about an application in its state: on the left what ends it, on the right what it goes on with. */
export function getFooterButtonConfig(rstatus = RC_STATUS_DEFAULT): Config {
  if (rstatus === RC_STATUS_INAPPROPRIATE) return { rightType: RECOVER_PASS_FILTER, rightButtonText: '恢复初筛' }
  if (rstatus === RC_STATUS_ADOPT) return notFit
  return { ...notFit, rightType: PASS_PRIMARY_FILTER, rightButtonText: '通过初筛' }
}
