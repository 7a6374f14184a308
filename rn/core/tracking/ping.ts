import { toJson } from '@/core/host/Json'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { trackEvent } from '@/core/tracking/trackEvent'

export interface PingRecord {
  event_name: string
  /** The sending page's route; its plain fields say where the member came from. */
  req?: Partial<RouteRecord>
  [field: string]: unknown
}

interface Page {
  req?: Partial<RouteRecord>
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

export const pingEvent = ({ req }: Page, event_name: string, fields: object = {}) =>
  ping({ event_name, req, ...fields })

/** The same, with the sending page's context among the fields. */
export const pingbackV2 = (
  event_name: string,
  { context, ...fields }: { context?: Page; [field: string]: unknown } = {},
) => pingEvent(context ?? {}, event_name, fields)

/** Sends the record as it is. Without one it sends nothing. */
export function ping_by_key(event: string, record?: object | null) {
  if (record) trackEvent(event, record)
}

interface ProfileRecord extends PingRecord {
  extra?: unknown
  /** Leaves the `extra` record a record; else it goes as its JSON text. */
  noStringify?: boolean
}

/** The records of the profile pages. */
export const ping_profile = ({ noStringify = false, extra, ...record }: ProfileRecord) =>
  ping({ ...(record as PingRecord), extra: noStringify || typeof extra !== 'object' ? extra : toJson(extra) })

export const ping_profile_event = ({ event_name = 'ping_profile_event', ...record }: Partial<ProfileRecord>) =>
  ping_profile({ event_name, ...record })

/** A failure that was caught, and where. */
export const ping_catch_error = ({ e, ...fields }: { e?: unknown; error_from: string; [field: string]: unknown }) =>
  ping('catch_error', { ...fields, error: describeError(e) })

/** The error's own fields, its message and stack among them. */
export function describeError(error: unknown) {
  const { message, stack } = Object(error) as Partial<Error>
  try {
    return JSON.stringify(typeof error === 'object' ? { message, stack, ...error } : error)
  } catch {
    return stack ?? String(error)
  }
}
