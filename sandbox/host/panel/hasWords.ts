/** Whether a text has every word of a search, in any order. */
export function hasWords(text: string, search: string) {
  const searched = text.toLowerCase()
  return search
    .toLowerCase()
    .split(/\s+/)
    .every(word => searched.includes(word))
}
