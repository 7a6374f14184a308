import type { PageContextValue } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { trackEvent } from '@/core/tracking/trackEvent'

interface PingRecord {
  event_name: string
  /** The sending page's route; its plain fields say where the member came from. */
  req?: Partial<RouteRecord>
  [field: string]: unknown
}

/** Fields of a route that tell the way here. The rest may be long, or not for the log. */
const routeFields = ['component', 'from', 'fr', 'frm', 'scene', 'from_chain'] as const

/** One tracking record, by its name and fields, or as one record that holds its name. */
export function ping(record: PingRecord): void
export function ping(name: string, fields?: object): void
export function ping(name: string | PingRecord, fields: object = {}) {
  const { event_name, req, ...rest } =
    typeof name === 'string' ? { event_name: name, ...(fields as { req?: RouteRecord }) } : name
  const way = Object.fromEntries(
    routeFields.flatMap(field => {
      const value = req?.query?.[field] ?? req?.[field]
      return value === undefined || value === null || typeof value === 'object' ? [] : [[field, value]]
    }),
  )
  trackEvent(event_name, { ...way, ...rest })
}

export const pingEvent = ({ req }: Pick<PageContextValue, 'req'>, event_name: string, fields: object = {}) =>
  ping({ event_name, req, ...fields })
