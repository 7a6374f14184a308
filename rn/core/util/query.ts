/** The query text of a record: in its order, records as JSON text, without what is null or missing. */
export const toQuery = (params: object = {}) =>
  Object.entries(params)
    .filter(([, value]) => value !== null && value !== undefined && typeof value !== 'function')
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(asText(value))}`)
    .join('&')

/** A text may have been cut through an emoji, and half of one cannot be encoded. */
const asText = (value: unknown) =>
  (typeof value === 'object' ? JSON.stringify(value) : String(value)).replace(/[\ud800-\udfff]/gu, '\ufffd')

/** The fields of a query text. A piece that does not decode is taken as it stands. */
export function fromQuery(query: string) {
  const fields: Record<string, string> = {}
  for (const piece of query.split('&')) {
    if (!piece) continue
    const at = piece.indexOf('=')
    const [key, value] = at < 0 ? [piece, ''] : [piece.slice(0, at), piece.slice(at + 1)]
    fields[decode(key)] = decode(value)
  }
  return fields
}

function decode(text: string) {
  const spaced = text.replaceAll('+', ' ')
  try {
    return decodeURIComponent(spaced)
  } catch {
    return spaced
  }
}
