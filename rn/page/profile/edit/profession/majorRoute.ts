import { readRoute } from '@/core/config/routeFields'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'

const route = record({
  select_professionid: text,
  select_majorid: text,
  selectSubMajorIds: text,
  is_required: flag,
  /** False where a direction is enough, as for studies. */
  openSubMajorPage: flag,
  register_platform: flag,
  notChildren: flag,
  position: text,
  source: text,
  from: text,
  parentFrom: text,
})

/** What the page was opened with, and what follows from it. */
export function readMajorRoute(req: RouteRecord) {
  const read = readRoute(req, route)
  const { select_professionid = '', select_majorid, selectSubMajorIds, register_platform, notChildren } = read
  const { openSubMajorPage = true } = read
  return {
    ...read,
    top_pf_code: select_professionid.split(',')[0] ?? '',
    /** Several finer ones are none that could be shown as chosen. */
    codes: select_majorid ? [select_majorid, ...(selectSubMajorIds ? [selectSubMajorIds] : [])] : [],
    openSubMajorPage: Boolean(openSubMajorPage),
    isRegisterTestStyle: Boolean(register_platform || notChildren),
  }
}
