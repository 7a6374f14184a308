import type { RouteRecord } from '@/core/page/RouteRecord'
import type { JobPaging } from '@/page/job/slide/jobPaging'
import { getRecommendList, isOfJobTab } from '@/page/job/slide/slideRequests'

/** The jobs behind those that are known, as the list asks for them from which the member came. */
export function askForJobs({ query = {} }: RouteRecord, { known, nextStartId, page }: JobPaging, filters?: object) {
  const { fr, sid } = query
  const start_id = nextStartId
  if (!isOfJobTab(fr)) {
    return getRecommendList({ fr, page_size: 1, start_ejid: known.at(-1), nextStartId, start_id })
  }
  return getRecommendList({
    fr,
    tag_guide_compatible_bundle: 1,
    is_new_job_list: fr === 'new_tab_job_card_newest',
    sid,
    page,
    count: 10,
    start_id,
    ...filters,
  })
}
