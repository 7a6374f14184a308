import { plainReq } from '@/core/config/routeFields'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { toQuery } from '@/core/util/query'

export const stepLink = (query: object) => `vornkelto://rct?${toQuery(query)}`

/** What a step hands to the host: its own route with another page number, and the same as a link. */
export function nextStep(req: RouteRecord, pageNumber: number) {
  const { nextPage: _ofThisStep, ...route } = plainReq(req)
  const query = { ...route, pageNumber }
  return { ...query, nextPage: stepLink(query) }
}
