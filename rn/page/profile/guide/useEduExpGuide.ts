import { isSameId } from '@/core/util/isSameId'
import { useResumeGuides } from '@/page/profile/guide/resumeGuides'

const completeGuides = ['profile_edu_exp_complete_guide', 'profile_edu_exp_time_guide']

/** The same for studies. */
export function useEduExpGuide(id: number | string | undefined, enabled: boolean) {
  const { edu_guide_type, edu_exps_results } = useResumeGuides()
  return {
    resumeTypeJudge: enabled && edu_guide_type !== '' && edu_exps_results.some(({ exp_id }) => isSameId(exp_id, id)),
    isCompleteGuide: completeGuides.includes(edu_guide_type),
    edu_guide_type,
    exps_results: [],
  }
}
