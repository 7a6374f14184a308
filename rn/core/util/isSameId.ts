const isId = (id: unknown) => typeof id === 'number' || typeof id === 'string'

/** Ids come as numbers and as texts; the same digits are the same id. A missing id equals none. */
export const isSameId = (a: unknown, b: unknown) => isId(a) && isId(b) && String(a) === String(b)
