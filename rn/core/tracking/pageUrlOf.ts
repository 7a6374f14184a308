import type { RouteRecord } from '@/core/page/RouteRecord'
import { toQuery } from '@/core/util/query'

/** A page's address for the records. What another page has handed over may be a whole profile, and stays out of them. */
export function pageUrlOf({ query, ...beside }: Partial<RouteRecord>) {
  const fields = Object.entries({ ...query, ...beside }).filter(([, value]) => typeof value !== 'object')
  return `vornkelto://rct?${toQuery(Object.fromEntries(fields))}`
}
