/*
 * Joins the member's eligibility with the fetched variable into one group, and tells when that
 * group can be relied on. An eligible profile has to wait for the variables or for their failure;
 * another is settled at once.
 */
import { useFetchVariables } from '@/core/variables/useFetchVariables'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import {
  isProfileContactFoldEligible,
  PROFILE_CONTACT_FOLD_GROUP,
  resolveProfileContactFoldGroup,
} from '@/page/profile/contact/contactFold'

/**
 * Widened to string, as the fetched value may be another group.
 */
const defaults = { profile_contact_fold: PROFILE_CONTACT_FOLD_GROUP.CONTROL as string }

/** Where this profile has its contact ways. */
export function useProfileContactFold() {
  const { data } = useFetchBasic()
  const isEligible = isProfileContactFoldEligible(data)
  const { data: variables, error } = useFetchVariables(defaults, isEligible)
  // A missing or unknown value falls back to the control group.
  const group = resolveProfileContactFoldGroup(data, variables?.profile_contact_fold)
  return {
    group,
    isEligible,
    isInitialized: !isEligible || Boolean(variables || error),
    isExperimentOne: group === PROFILE_CONTACT_FOLD_GROUP.BOTTOM_ENTRY,
    isExperimentTwo: group === PROFILE_CONTACT_FOLD_GROUP.TAG_ENTRY,
  }
}
