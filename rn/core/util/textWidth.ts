/** Wide characters, such as Chinese ones, take two places; halves of a pair never come apart. */
const widthOf = (character: string) => ((character.codePointAt(0) ?? 0) > 255 ? 2 : 1)

const sum = (widths: number[]) => widths.reduce((total, width) => total + width, 0)

export const getByteLength = (text: string) => sum(Array.from(text, widthOf))

/** An older measure: each half of a pair counts two. */
export const stringLength = (text: string) => sum(text.split('').map(unit => (unit.charCodeAt(0) > 128 ? 2 : 1)))

/** The first characters that have room. */
function take(characters: string[], room: number) {
  let left = room
  return characters.filter(character => {
    left -= widthOf(character)
    return left >= 0
  })
}

/** Cuts a text that is wider than `max`. The ellipsis comes on top of that. */
export function truncateStr(
  text: string,
  max: number,
  ellipsis = '...',
  position: 'head' | 'middle' | 'tail' = 'tail',
) {
  if (max <= 0) return ''
  if (getByteLength(text) <= max) return text

  const characters = [...text]
  const start = (room: number) => take(characters, room).join('')
  const end = (room: number) =>
    take([...characters].reverse(), room)
      .reverse()
      .join('')
  if (position === 'head') return ellipsis + end(max)
  if (position === 'middle') return start(Math.ceil(max / 2)) + ellipsis + end(Math.floor(max / 2))
  return start(max) + ellipsis
}
