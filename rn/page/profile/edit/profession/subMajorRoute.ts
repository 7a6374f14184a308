/*
 * Reads the parameters that a page was opened with into typed fields, and works out from them
 * which job is being edited and under what title. What `readSubMajorRoute` returns goes into both
 * `editedJob` and `titleOf`; the former also takes the member's own record, to fill in what the
 * parameters leave out.
 */
import { readRoute } from '@/core/config/routeFields'
import { getBusinessWorkExp, getWorkExpById } from '@/core/member/experiences'
import { anyChoice, type Entry, getMajorOrProfession, hasMajorOrProfession } from '@/core/member/professionPath'
import type { UserV3 } from '@/core/member/UserV3'
import type { WorkExp } from '@/core/member/WorkExp'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, text } from '@/core/record/values'
import { packed } from '@/page/profile/edit/profession/packed'

const route = record({
  workExpId: id,
  major: packed(anyChoice),
  companyName: text,
  position: text,
  company: text,
  title: text,
  scene: text,
  from: text,
  parentFrom: text,
  source: text,
  needSendBroad: flag,
  selectSubMajorIds: text,
  closeButtonX: flag,
})

export interface SubMajorRoute extends Partial<Shaped<typeof route>> {}

export const readSubMajorRoute = (req: RouteRecord): SubMajorRoute => readRoute(req, route)

/** The job whose direction is made finer, and that direction. An editor may know newer values than the record. */
export interface EditedJob extends Pick<WorkExp, 'id' | 'company' | 'position'> {
  major: Entry
}

export function editedJob(route: SubMajorRoute, myInfo: UserV3): EditedJob {
  const { workExpId } = route
  // Only a missing id leads to the business job. An id that finds no job still ends up in the
  // result, with the names that the route brings.
  const job = workExpId === undefined ? getBusinessWorkExp(myInfo) : getWorkExpById(myInfo, workExpId)
  // The route goes before the record throughout, and by `||` an empty name falls back just as a
  // missing one does.
  return {
    id: job?.id ?? workExpId,
    company: route.companyName || job?.company,
    position: route.position || job?.position,
    major: getMajorOrProfession(hasMajorOrProfession(route.major) ? route.major : job?.major2),
  }
}

export function titleOf({ title, scene, company = '' }: SubMajorRoute) {
  if (title) return title
  return scene === 'pushA'
    ? `添加你的细分方向，让${company}HR更快找到你！`
    : `意向已表达！${company} HR想进一步了解你，请选择你的细分方向`
}
