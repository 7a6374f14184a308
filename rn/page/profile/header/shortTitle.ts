/** So many UTF-16 units of a title are shown at first. */
const limit = 18

/** One character as people see it: an emoji may be several, joined or with a tone of skin. */
const character = /(?:[\u{1F1E6}-\u{1F1FF}]{2}|.(?:[\u{300}-\u{36F}\u{FE0F}\u{20E3}\u{1F3FB}-\u{1F3FF}]|\u{200D}.)*)/gsu

/** The beginning of a long title, cut between two characters; nothing when the whole fits. */
export function shortTitle(title: string) {
  if (title.length <= limit) return undefined
  let short = ''
  for (const [next] of title.matchAll(character)) {
    if (short.length + next.length > limit) break
    short += next
  }
  return `${short}...`
}
