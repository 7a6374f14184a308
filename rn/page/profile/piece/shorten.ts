/** People count characters: an emoji is one. The mark counts for as many as `markWidth` says. */
function cut(text: string, limit: number, markWidth: number) {
  const characters = [...text]
  if (characters.length <= limit) return text
  if (limit <= markWidth) return characters.slice(0, limit).join('')
  return `${characters.slice(0, limit - markWidth).join('')}...`
}

export const shortenText = (text = '', limit = 0) => cut(text, limit, 3)
export const shortenLabel = (text = '', limit = 8) => cut(text.trim(), limit, 1)

/** Two labels stand for all. */
export function joinShortLabels(labels: readonly (string | null | undefined)[] = []) {
  const shown = labels.flatMap(label => (label?.trim() ? shortenLabel(label) : []))
  return shown.slice(0, 2).join('、') + (shown.length > 2 ? '...' : '')
}
