/*
 * Tells whether the server's guide for studies applies to the entry with this id, and whether it
 * is a completing one. Only `resumeTypeJudge` depends on `id` and `enabled`; the type is passed on
 * regardless, and `exps_results` is always empty.
 */
import { isSameId } from '@/core/util/isSameId'
import { useResumeGuides } from '@/page/profile/guide/resumeGuides'
import type { WorkExpGuideState } from '@/page/profile/guide/useWorkExpGuide'

const completeGuides = ['profile_edu_exp_complete_guide', 'profile_edu_exp_time_guide']

export interface EduExpGuideState
  extends Pick<WorkExpGuideState, 'resumeTypeJudge' | 'isCompleteGuide' | 'exps_results'> {
  edu_guide_type: string
}

/** The same for studies. */
export function useEduExpGuide(id: number | string | undefined, enabled: boolean): EduExpGuideState {
  const { edu_guide_type, edu_exps_results } = useResumeGuides()
  return {
    resumeTypeJudge: enabled && edu_guide_type !== '' && edu_exps_results.some(({ exp_id }) => isSameId(exp_id, id)),
    isCompleteGuide: completeGuides.includes(edu_guide_type),
    edu_guide_type,
    exps_results: [],
  }
}
