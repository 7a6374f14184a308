import { escapeRegExp } from 'es-toolkit'

/** An account as the host's older list gives it, or with its kind. */
export type MentionedAccount = string | { id: string; ktid?: string; name?: string; type: string }

/** For each name the accounts that are mentioned under it, in the order of the text. */
export type MentionMap = Record<string, readonly MentionedAccount[]>

/** Names are the members' own: one may be called "constructor". */
export const mentionMap = (...maps: MentionMap[]): MentionMap => Object.assign(Object.create(null), ...maps)

/** Of two texts, the second after the first. */
export const joinMentions = (first: MentionMap, second: MentionMap) =>
  mentionMap(
    first,
    ...Object.entries(second).map(([name, accounts]) => ({ [name]: [...(first[name] ?? []), ...accounts] })),
  )

/** How often the text mentions each of the names. "@王伟" is none of "@王", where both are known. */
function countMentions(text: string, names: string[]) {
  const counts = new Map<string, number>()
  if (names.length === 0) return counts
  const longestFirst = [...names].sort((a, b) => b.length - a.length).map(escapeRegExp)
  for (const [, name = ''] of text.matchAll(new RegExp(`@(${longestFirst.join('|')})`, 'g'))) {
    counts.set(name, (counts.get(name) ?? 0) + 1)
  }
  return counts
}

/** With one more account, whose mention follows the text before it. */
export function addMention(mentions: MentionMap, name: string, account: MentionedAccount, before: string) {
  const known = mentions[name] ?? []
  const place = countMentions(before, [...Object.keys(mentions), name]).get(name) ?? 0
  return mentionMap(mentions, { [name]: known.toSpliced(place, 0, account) })
}

/** Without those that have been deleted from the text. */
export function mentionsIn(text: string, mentions: MentionMap) {
  const counts = countMentions(text, Object.keys(mentions))
  const left = Object.entries(mentions).map(([name, accounts]) => [name, accounts.slice(0, counts.get(name) ?? 0)])
  return mentionMap(Object.fromEntries(left.filter(([, accounts]) => accounts?.length)))
}
