import { plainReq } from '@/core/config/routeFields'
import { KeltoNative } from '@/core/host/KeltoNative'
import { leavingPages } from '@/core/navigation/goBack'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { finishCurrentStep } from '@/core/share/workflow'
import { toQuery } from '@/core/util/query'

export const stepLink = (query: object) => `vornkelto://rct?${toQuery(query)}`

/** What a step hands to the host: its own route with another page number, and the same as a link. */
export function nextStep(req: RouteRecord, pageNumber: number) {
  const { nextPage: _ofThisStep, ...route } = plainReq(req)
  const query = { ...route, pageNumber }
  return { ...query, nextPage: stepLink(query) }
}

type Page = Pick<PageContextValue, 'react_id' | 'req'>

/**
 * Ends a step, unless the newcomer has left it meanwhile. The host opens what follows; older ones read no results, and
 * there the page opens it itself.
 */
export function endStep({ react_id }: Pick<Page, 'react_id'>, result: { nextPage?: string }) {
  if (leavingPages().has(react_id)) return
  if (!KeltoNative.finishWithResult && result.nextPage) openSchema(react_id, result.nextPage)
  finishCurrentStep(react_id, result)
}

export const goToStep = (pageNumber: number, page: Page) => endStep(page, nextStep(page.req, pageNumber))
