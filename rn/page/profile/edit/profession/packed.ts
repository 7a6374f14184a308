import { readJson } from '@/core/host/Json'
import type { Shape } from '@/core/record/Shape'

/** A record among the fields of a route: links carry it as its JSON text. */
export const packed =
  <T>(shape: Shape<T>): Shape<T> =>
  value =>
    shape(typeof value === 'string' ? readJson<unknown>(value, undefined) : value)
