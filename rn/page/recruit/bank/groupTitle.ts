/** A group's name, short enough for a title bar, and how many it holds. */
export function groupTitle(name: string, total: number, width: number) {
  const letters = [...name]
  const shown = letters.length > 10 ? `${letters.slice(0, width > 370 ? 9 : 6).join('')}...` : name
  return `${shown}(${total})`
}
