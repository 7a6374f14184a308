import { plainReq } from '@/core/config/routeFields'
import { KeltoNative } from '@/core/host/KeltoNative'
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

/** Ends the step, and leads to the next one. Older hosts read no results: there the page opens it itself. */
export function goToStep(pageNumber: number, { react_id, req }: Pick<PageContextValue, 'react_id' | 'req'>) {
  const next = nextStep(req, pageNumber)
  if (!KeltoNative.finishWithResult) openSchema(react_id, next.nextPage)
  finishCurrentStep(react_id, next)
}
