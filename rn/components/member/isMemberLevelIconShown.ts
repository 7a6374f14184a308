import { getVariableCached, getVariableCachedUnsafe } from '@/core/variables/getVariableCached'

const variable = 'has_user_hierarchy'

/** Whether members' levels are shown. Asked at each drawing; no until the answer is here. */
export function isMemberLevelIconShown() {
  getVariableCached(variable)
  return Number(getVariableCachedUnsafe(variable)) === 1
}
