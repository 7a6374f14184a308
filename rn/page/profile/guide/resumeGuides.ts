import { useFetchBasic } from '@/page/person/data/useFetchBasic'

/** What the server finds missing in the jobs and studies of a profile. */
export function useResumeGuides() {
  const { work_guide = {}, edu_guide = {} } = useFetchBasic().data?.resume_completion_context ?? {}
  const { work_guide_type = '', work_exps_results = [] } = work_guide
  const { edu_guide_type = '', edu_exps_results = [] } = edu_guide
  return { work_guide_type, work_exps_results, edu_guide_type, edu_exps_results }
}
