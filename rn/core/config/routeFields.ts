import { omitBy } from 'es-toolkit'
import type { RouteRecord } from '@/core/page/RouteRecord'
import type { Shape } from '@/core/record/Shape'

type Route = Partial<RouteRecord>

const isPlain = (value: unknown) => value === null || !['object', 'function'].includes(typeof value)

/** The route's plain fields in one record. A field of its query comes before one of the same name beside it. */
export function plainReq(req?: Route | null): Record<string, unknown> {
  const { query, ...fields } = req ?? {}
  return { ...Object.fromEntries(Object.entries(fields).filter(([, value]) => isPlain(value))), ...query }
}

/** What stood in the link, unread: for requests and records that hand it on whole. */
export const linkFields = (req?: Route | null): Record<string, unknown> => req?.query ?? {}

/**
 * What a page was opened with, put right: `readRoute(req, record({ cid: text }))`. Components take `useRoute`. A field
 * that another page handed over comes before one of the same name in the link.
 *
 * What the shape does not name comes along as it came: whoever sends something names its fields.
 */
export function readRoute<Fields>(req: Route | null | undefined, fields: Shape<Fields>): Partial<Fields> {
  const { query, ...given } = req ?? {}
  return fields({ ...query, ...omitBy(given, value => value === undefined) }) ?? {}
}

/** For callers who name it. A field of the route, unread: that on the record itself before that of its query. */
export const getReqFieldCompatibility = (req: Route | null | undefined, key: string): unknown =>
  req?.[key] === undefined ? req?.query?.[key] : req[key]

/** For callers who name it: several at once. */
export const getReqFieldsCompatibility = <Key extends string>(req: Route | null | undefined, keys: Key[]) =>
  Object.fromEntries(Array.isArray(keys) ? keys.map(key => [key, getReqFieldCompatibility(req, key)]) : []) as Record<
    Key,
    unknown
  >
