import { readRoute } from '@/core/config/routeFields'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import type { JobPaging } from '@/page/job/slide/jobPaging'
import { getRecommendList, isOfJobTab } from '@/page/job/slide/slideRequests'

const route = record({ fr: text, sid: text })

/** The jobs behind those that are known, as the list asks for them from which the member came. */
export function askForJobs(req: RouteRecord, { known, nextStartId, page }: JobPaging, filters?: object) {
  const { fr, sid } = readRoute(req, route)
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
