import { isWikiUser, type ProfileBasicData } from '@/page/person/data/ProfileBasicData'

/** Where a profile has its contact ways: folded into an entry below the page, into one among the tags, or not folded. */
export const PROFILE_CONTACT_FOLD_GROUP = { CONTROL: '0', BOTTOM_ENTRY: '1', TAG_ENTRY: '2' } as const

type Group = (typeof PROFILE_CONTACT_FOLD_GROUP)[keyof typeof PROFILE_CONTACT_FOLD_GROUP]

/** Nobody reaches himself, nor somebody who is no member. */
export const isReachable = (data?: ProfileBasicData) =>
  Boolean(data) && !data?.isMe && !data?.isPreview && !isWikiUser(data)

export const isProfileContactFoldEligible = isReachable

export function resolveProfileContactFoldGroup(data?: ProfileBasicData, variable?: unknown): Group {
  const { CONTROL, ...folded } = PROFILE_CONTACT_FOLD_GROUP
  const group = Object.values(folded).find(group => group === String(variable))
  return (isProfileContactFoldEligible(data) && group) || CONTROL
}
