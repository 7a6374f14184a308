import { isEmptyObject } from 'es-toolkit'
import type { Shape } from '@/core/record/Shape'

/** For callers who name it: whether a flag is set. Some come as the text "0". */
export const checkTrue = (value: unknown) => Boolean(value) && value !== '0'

/** The same where an empty list or record says no. */
export const strongCheckTrue = (value: unknown) =>
  checkTrue(value) && !(Array.isArray(value) ? value.length === 0 : isEmptyObject(value))

/** Of what may be missing: then "0" or an empty record may come. */
export const ifAny =
  <T>(shape: Shape<T>): Shape<T> =>
  value =>
    strongCheckTrue(value) ? shape(value) : undefined
