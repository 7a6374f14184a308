import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'

const entry = record({ code: text, name: text, level: number, mj_code: text, tag_name: text })

/** An industry, or a direction of work or studies. */
export interface Entry extends Shaped<typeof entry> {}

/** What a member chose: its path from the top level down, mostly in a list of its own. */
export type Choice = Entry | readonly (Entry | readonly Entry[])[] | null

const path = listOf(entry)

/** The choice in a record of the server's: its path, in a list. */
export const choice: Shape<Entry[][]> = value => {
  if (!Array.isArray(value)) return undefined
  const paths = Array.isArray(value[0]) ? listOf(path)(value) : [path(value) ?? []]
  return paths?.filter(({ length }) => length > 0)
}

/** The same where its lowest entry may stand alone. */
export const anyChoice: Shape<Choice> = value => choice(value) ?? entry(value)

/** The name of the flag in a member's record that says that an industry was chosen on this page. */
export const PROFESSION2_CHANGED = 'profession2Changed'

export const PROFESSION_CODE_FOR_STUDENT = '19'

/** The server's word for what fits nowhere. It counts as no choice. */
const others = '其他'

/** The entries of the choice, the top level first. */
export const pathOf = (choice?: Choice): readonly Entry[] => {
  if (!Array.isArray(choice)) return choice ? [choice as Entry] : []
  const [first] = choice
  return Array.isArray(first) ? first : choice
}

/** The codes of the choice, the top level first. */
export const chosenCodes = (choice?: Choice) => [choice ?? []].flat(2).flatMap(({ code }) => code || [])

export const getProfessionOrMajorIdsArray = chosenCodes

/** The same as a text: it compares two choices. */
export const getProfessionOrMajorIds = (choice?: Choice) => chosenCodes(choice).join(',')

/** What was chosen in the end, at the lowest level; with `first` the top level. Empty when that is nothing. */
export function getMajorOrProfession(choice?: Choice, first = false): Entry {
  if (!Array.isArray(choice)) return (choice as Entry | undefined) || {}
  const entries = pathOf(choice)
  if (first) return entries[0] ?? {}
  const lowest = entries.reduce<Entry>((lowest, entry) => ((entry.level ?? 0) > (lowest.level ?? 0) ? entry : lowest), {
    ...entries[0],
  })
  return lowest.name === others ? {} : lowest
}

export const hasMajorOrProfession = (choice?: Choice) => chosenCodes(choice).length > 0

/** The bare code of an older record, which nobody reads any more. */
type Code = string | number

/** Older records have the choice in another field, which counts where the newer one is empty. */
const either = (choice?: Choice, older?: Choice | Code) =>
  hasMajorOrProfession(choice) || typeof older !== 'object' ? choice : older

export const isProfessionValid = (profession2?: Choice, profession?: Choice | Code) =>
  hasMajorOrProfession(either(profession2, profession))

export const isMajorValid = isProfessionValid

export const isStudent = (profession2?: Choice, profession?: Choice | Code) =>
  chosenCodes(either(profession2, profession))[0] === PROFESSION_CODE_FOR_STUDENT

export const isGovernment = (profession2?: Choice, profession?: Choice | Code) =>
  Boolean(pathOf(either(profession2, profession))[0]?.name?.startsWith('政府'))
