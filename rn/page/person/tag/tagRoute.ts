import { readRoute } from '@/core/config/routeFields'
import { tagNames } from '@/core/member/WorkExp'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, text } from '@/core/record/values'

const route = record({
  /** The names that are chosen by now. */
  tags: tagNames,
  source: text,
  from: text,
  /** Of the page that has opened this one. */
  react_id: id,
  work_exp_id: id,
  /** The page stores the tags itself, and waits for that. */
  editMode: flag,
  /** It stores them as well, and does not wait. */
  progressFlag: flag,
  company: text,
  position: text,
  /** The industry and the direction, as JSON texts of their codes. */
  pfs: text,
  mjs: text,
  lv3_name: text,
  useLevel3Tags: text,
  /** 1 for who studies. */
  edu_add_major: flag,
})

export interface TagRoute extends Shaped<typeof route> {}

/** What the page was opened with. */
export const readTagRoute = (req: RouteRecord): TagRoute => readRoute(req, route)
