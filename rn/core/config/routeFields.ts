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
 */
export function readRoute<Fields>(req: Route | null | undefined, fields: Shape<Fields>): Partial<Fields> {
  const { query, ...given } = req ?? {}
  return fields({ ...query, ...omitBy(given, value => value === undefined) }) ?? {}
}

/** A field of the route, whether it lies on the record itself or in its query. What lies on the record comes first. */
export const getReqFieldCompatibility = <Value = string>(req: Route | null | undefined, key: string) =>
  (req?.[key] === undefined ? req?.query?.[key] : req[key]) as Value | undefined

export const getReqFieldsCompatibility = <Key extends string, Value = string>(
  req: Route | null | undefined,
  keys: Key[],
) =>
  Object.fromEntries(
    Array.isArray(keys) ? keys.map(key => [key, getReqFieldCompatibility<Value>(req, key)]) : [],
  ) as Record<Key, Value | undefined>
