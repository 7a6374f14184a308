import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'
import { worldPart } from './worldPart'

/** What the server asks members to add to their jobs and studies, by their id. */
export const resumeGuides = worldPart(
  () =>
    new Map<number, ProfileBasicData['resume_completion_context']>([
      [
        1001,
        {
          work_guide: {
            work_guide_type: 'profile_recent_work_exp_tag_guide',
            work_exps_results: [{ exp_id: 10013 }],
          },
        },
      ],
      [
        1002,
        {
          work_guide: { work_guide_type: 'profile_work_exp_coverage_guide', work_exps_results: [{ exp_id: 0 }] },
          edu_guide: { edu_guide_type: 'profile_edu_exp_complete_guide', edu_exps_results: [{ exp_id: 10026 }] },
        },
      ],
    ]),
)
