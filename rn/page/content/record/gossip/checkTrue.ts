import { isEmptyObject } from 'es-toolkit'

/** For callers who name it: whether a flag is set. Some come as the text "0". */
export const checkTrue = (value: unknown) => Boolean(value) && value !== '0'

/** The same where an empty list or record says no. */
export const strongCheckTrue = (value: unknown) =>
  checkTrue(value) && !(Array.isArray(value) ? value.length === 0 : isEmptyObject(value))
