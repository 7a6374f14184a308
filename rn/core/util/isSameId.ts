/** Ids come as numbers and as texts; the same digits are the same id. A missing id equals none. */
export const isSameId = (a: unknown, b: unknown) => a !== undefined && a !== null && String(a) === String(b)
