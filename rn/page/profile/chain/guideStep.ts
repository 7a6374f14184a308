import { readRoute } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { asItCame, flag, id, text } from '@/core/record/values'
import { getProgress } from '@/page/profile/chain/getProgress'
import { packed } from '@/page/profile/edit/profession/packed'

const list: Shape<unknown[]> = value => (Array.isArray(value) ? value : undefined)

const texts = record({ title: text, subTitle: text, uinfo: asItCame<unknown>(), progress: asItCame<unknown>() })
const olderTexts = record({ title: text, sub_title: text, work_exp_id: id, edu_exp_id: id })

const route = record({
  from: text,
  id,
  params: packed(texts),
  /** Of the older way of asking, in the place of `params`. */
  extendData: packed(olderTexts),
  check_chain: packed(list),
  sub_pages: packed(list),
  variable: asItCame<unknown>(),
  /** The form also asks for dates. */
  time_flag: flag,
  /** False where the member has said already that he works. */
  showSubBtn: flag,
})

/** What a page of the guide was opened with. It is all that the page knows of the way so far. */
export function readGuideStep(req: RouteRecord) {
  const { params, extendData: older = {}, check_chain = [], sub_pages = [], ...step } = readRoute(req, route)
  return {
    ...step,
    /** For a page that the step itself opens. */
    params,
    id: step.id ?? (step.from?.includes('student') ? older.edu_exp_id : older.work_exp_id),
    title: params?.title ?? older.title,
    subTitle: params?.subTitle ?? older.sub_title,
    /** It is checked, saved and passed by in the older way. */
    isOlder: !params && Object.keys(older).length > 0,
    showSubBtn: step.showSubBtn ?? true,
    /** For the records. */
    sub_page: sub_pages[0],
    /** 1 while more is to come. */
    progress: getProgress(sub_pages, check_chain, params?.progress),
  }
}

export const useGuideStep = () => readGuideStep(usePageContext().req)
