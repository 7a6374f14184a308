/**
 * Tells whether an id is listed; '43' matches like 43, null does not.
 */
const listed = new Set([43, 1192, 2528, 2843, 4070, 4439, 4965, 5413, 6226, 8824])

export const isListedId = (id?: string | number | null) => listed.has(Number.parseInt(String(id), 10))
