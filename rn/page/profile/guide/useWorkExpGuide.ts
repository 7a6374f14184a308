import { isSameId } from '@/core/util/isSameId'
import { useResumeGuides } from '@/page/profile/guide/resumeGuides'

/** These ask for a job that is missing, the others for what one of them lacks. */
const newGuides = ['profile_work_exp_coverage_guide', 'profile_recent_work_exp_complete_guide']
const personGuides = [
  'profile_work_exp_coverage_guide',
  'profile_recent_work_exp_tag_guide',
  'profile_recent_work_exp_desc_guide',
]
const completeGuide = 'profile_work_exp_complete_guide'

export interface WorkExpGuideState {
  /** The guide shows on this job. */
  resumeTypeJudge: boolean
  isPersonGuide: boolean
  isCompleteGuide: boolean
  /** It asks for another job. */
  isNewGuide: boolean
  exps_results: readonly { exp_id?: number | string }[]
  work_guide_type: string
}

/** Whether a job of the member's asks to be completed, and how. */
export function useWorkExpGuide(id: number | string | undefined, enabled: boolean): WorkExpGuideState {
  const { work_guide_type, work_exps_results } = useResumeGuides()
  const isNewGuide = newGuides.includes(work_guide_type)
  const exps_results = isNewGuide ? work_exps_results : work_exps_results.filter(({ exp_id }) => isSameId(exp_id, id))
  return {
    resumeTypeJudge: enabled && exps_results.length > 0 && work_guide_type !== '',
    isPersonGuide: personGuides.includes(work_guide_type),
    isCompleteGuide: work_guide_type === completeGuide,
    isNewGuide,
    exps_results,
    work_guide_type,
  }
}
