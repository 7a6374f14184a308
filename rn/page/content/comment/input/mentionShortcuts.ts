import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { getStorage, setStorage } from '@/page/content/comment/input/hostCache'

const shortcut = record({ id: text, ktid: text, name: text, type: text }, 'id', 'name', 'type')

/** Somebody who can be mentioned without a search. */
export interface MentionShortcut extends Shaped<typeof shortcut> {}

const shortcuts = listOf(shortcut)
const room = 10

const keyOf = (u?: string) => `rn_comment_mentions_${u ?? ''}`

/** Whom the member mentioned last, the latest first. */
export const getMentionShortcuts = async (u?: string) => shortcuts(await getStorage(keyOf(u))) ?? []

/** Answers the new list. What lacks a name or an id is not kept. */
export async function saveMentionShortcut(mention: Partial<MentionShortcut>, u?: string) {
  const known = await getMentionShortcuts(u)
  const [latest] = shortcuts([mention]) ?? []
  if (!latest?.id || !latest.name) return known
  const list = [latest, ...known.filter(({ id }) => id !== latest.id)].slice(0, room)
  setStorage(keyOf(u), list)
  return list
}
