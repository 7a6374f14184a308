/** The query text of a record: in its order, records as JSON text, without what is null or missing. */
export const toQuery = (params: object = {}) =>
  Object.entries(params)
    .filter(([, value]) => value !== null && value !== undefined && typeof value !== 'function')
    .map(([key, value]) => [key, value].map(part => encodeURIComponent(asText(part))).join('='))
    .join('&')

/** A text may have been cut through an emoji, and half of one cannot be encoded. */
const asText = (value: unknown) =>
  (typeof value === 'object' ? JSON.stringify(value) : String(value)).replace(/[\ud800-\udfff]/gu, '\ufffd')

/** The fields of a query text. A piece that does not decode is taken as it stands. */
export function fromQuery(query: string): Record<string, string> {
  const pieces = query.split('&').filter(Boolean)
  return Object.fromEntries(
    pieces.map(piece => {
      const [key = '', ...value] = piece.split('=')
      return [decode(key), decode(value.join('='))]
    }),
  )
}

function decode(text: string) {
  const spaced = text.replaceAll('+', ' ')
  try {
    return decodeURIComponent(spaced)
  } catch {
    return spaced
  }
}
