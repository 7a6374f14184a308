import { useState } from 'react'
import { useAskedInFront } from '@/core/events/useAskedInFront'
import { useLeave } from '@/core/form/useLeave'
import type { WorkExp } from '@/core/member/WorkExp'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { WorkTagPopup } from '@/page/job/detail/piece/WorkTagPopup'
import { resumeDelivered } from '@/page/job/jobBroadcasts'
import { getLatestWorkExp, hasFewTags } from '@/page/job/latestWorkExp'

const route = record({ fr: text })

/** By the source of the page. Whoever comes from elsewhere is not asked. */
const scenes = new Map([
  ...['jobs_recommendation_find_job', 'new_tab_job_card_recommed'].map(fr => [fr, 's1'] as const),
  ...[
    'anonymous_reach_invite',
    'big_search_job_tab',
    'big_search_complex',
    'jobDetailSimilarJobs',
    'small_job_search',
    'new_tab_job_card_newest',
  ].map(fr => [fr, 's2'] as const),
])

/** Leaves the page of a job. After a resume it first asks for the skills of the member's latest job, where they are few. */
export function useLeaveJob() {
  const { react_id } = usePageContext()
  const { fr = '' } = useRoute(route)
  const scene = scenes.get(fr)
  const [exp, setExp] = useState<WorkExp>()
  const [isAsking, setAsking] = useState(false)
  // Pages below hear of it too, and would ask once more.
  useAskedInFront(resumeDelivered, async () => {
    const latest = scene && (await getLatestWorkExp())
    if (latest && hasFewTags(latest)) setExp(latest)
  })

  const leave = useLeave(exp !== undefined, { ask: () => setAsking(true) })
  const popup =
    isAsking && exp ? <WorkTagPopup exp={exp} isExperimentSceneS1={scene} onHide={() => goBack(react_id)} /> : null
  return { leave, popup }
}
