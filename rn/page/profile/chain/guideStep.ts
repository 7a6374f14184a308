import { readRoute } from '@/core/config/routeFields'
import { readJson } from '@/core/host/Json'
import { usePageContext } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { asItCame, flag, id, text } from '@/core/record/values'
import { getProgress } from '@/page/profile/chain/getProgress'

/** A record, or a list, that travels as its text or as it is. */
const packed =
  <T>(shape: Shape<T>): Shape<T> =>
  value =>
    shape(typeof value === 'string' ? readJson<unknown>(value, undefined) : value)

const list: Shape<unknown[]> = value => (Array.isArray(value) ? value : undefined)

const route = record({
  from: text,
  id,
  params: packed(record({ title: text, subTitle: text, uinfo: asItCame<unknown>(), progress: asItCame<unknown>() })),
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
  const { check_chain = [], sub_pages = [], params = {}, showSubBtn = true, ...step } = readRoute(req, route)
  return {
    ...step,
    params,
    showSubBtn,
    /** For the records. */
    sub_page: sub_pages[0],
    /** 1 while more is to come. */
    progress: getProgress(sub_pages, check_chain, params.progress),
  }
}

export type GuideStep = ReturnType<typeof readGuideStep>

export const useGuideStep = () => readGuideStep(usePageContext().req)
