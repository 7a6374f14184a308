import { createProp } from '@/page/person/createProp'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'

export interface Completion
  extends Pick<ProfileBasicData, 'uinfo' | 'profile_completion' | 'profile_completion_context'> {}

/** How far the profile is filled in, and what is missing, in the server's words. */
export const createProgressProps = ({ uinfo, profile_completion, profile_completion_context = [] }: Completion) =>
  createProp({ uinfo, profileCompletion: profile_completion, profile_completion_context, inGuideUpdate: true })

/** A complete profile is told only where that is asked for. */
export function isGuideUpdateShowProgressBlock({ showComplete, ...known }: Completion & { showComplete?: boolean }) {
  const grade = createProgressProps(known)
  return grade !== undefined && (Boolean(showComplete) || grade.completion_rate < 100)
}
