/*
 * Turns one remote variable into flags for the profile title: "1" and "2" both enable it, and "2"
 * also selects the second form. Until the answer comes, the default "0" keeps both flags false and
 * ready is false.
 */
import type { VariableValue } from '@/core/variables/getVariables'
import { useVersionGate } from '@/core/variables/useVersionGate'

export const PROFILE_TITLE_AB_VARIABLE = 'business_card_tag'
export const PROFILE_TITLE_AB_DEFAULT = '0'

export const isProfileTitleEnabled = (value?: VariableValue) => ['1', '2'].includes(String(value ?? ''))
export const isProfileTitleExp2 = (value?: VariableValue) => String(value ?? '') === '2'

/** Whether profiles show their title, and in which of its two forms. */
export function useProfileTitleExp() {
  const { value, init } = useVersionGate(PROFILE_TITLE_AB_VARIABLE, PROFILE_TITLE_AB_DEFAULT)
  return { enabled: isProfileTitleEnabled(value), exp2: isProfileTitleExp2(value), ready: init }
}
