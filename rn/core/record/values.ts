import type { Shape } from '@/core/record/Shape'

export const text: Shape<string> = value => {
  if (typeof value === 'string') return value
  return typeof value === 'number' ? String(value) : undefined
}

/** A text that says something: an empty one counts as missing. */
export const filledText: Shape<string> = value => text(value) || undefined

/** A text for which 0 comes where there is none. */
export const textIfAny: Shape<string> = value => (value === 0 ? '' : text(value))

/** Counts and codes come as text too, and some as true or false. */
export const number: Shape<number> = value => {
  const read = typeof value === 'boolean' || (typeof value === 'string' && value.trim()) ? Number(value) : value
  return typeof read === 'number' && Number.isFinite(read) ? read : undefined
}

/** A number or a text, as it came: `isSameId` compares them. */
export const id: Shape<number | string> = value =>
  value !== '' && (typeof value === 'string' || Number.isFinite(value)) ? (value as number | string) : undefined

/** An id for which 0 comes where there is none. */
export const idIfAny: Shape<number | string> = value => {
  const read = id(value)
  return Number(read) === 0 ? undefined : read
}

/** True or false by whether it is set. A text such as "0" would count as set. */
export const flag: Shape<boolean | number> = value => {
  if (typeof value === 'string') return !['', '0', 'false'].includes(value)
  return typeof value === 'boolean' || typeof value === 'number' ? value : undefined
}

/** For values whose readers mind the kind in which they came. */
export const asItCame =
  <T>(): Shape<T> =>
  value =>
    value as T

/** The same for the entries of a list, save those that are nothing. */
export const present =
  <T>(): Shape<T> =>
  value =>
    (value as T) || undefined

/** A list without the entries that are nothing. */
export const listOf =
  <T>(item: Shape<T>): Shape<T[]> =>
  value => {
    if (!Array.isArray(value)) return undefined
    const items = value.map(item)
    return items.every((right, at) => right === value[at] && right !== undefined)
      ? value
      : items.filter(right => right !== undefined)
  }

/** A record with names that nobody knows before, such as ids, and one kind of entries. */
export const mapOf =
  <T>(item: Shape<T>): Shape<Record<string, T>> =>
  value => {
    if (typeof value !== 'object' || value === null) return undefined
    const came = Object.entries(value)
    const read = came.map(([name, entry]) => [name, item(entry)] as const)
    return read.every(([, right], at) => right === came[at]?.[1] && right !== undefined)
      ? (value as Record<string, T>)
      : (Object.fromEntries(read.filter(([, right]) => right !== undefined)) as Record<string, T>)
  }
