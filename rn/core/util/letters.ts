/**
 * Builds functions that turn a place, counted from 0, into its name, and throw where none stands.
 */
const pick = (names: readonly string[]) => (place: number) => {
  const name = names[place]
  if (!name) throw new Error(`输入的数字必须在0到${names.length - 1}之间`)
  return name
}

export const numberToLetter = pick([...'abcdefghijklmnopqrstuvwxyz'])
export const numberToRomanLower = pick(['i', 'ii', 'iii', 'iv', 'v', 'vi', 'vii', 'viii', 'ix', 'x'])
