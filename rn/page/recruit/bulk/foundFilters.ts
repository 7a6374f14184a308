/*
 * Describes the two filter trees, areas and kinds of work, and turns a choice from them into query
 * fields. treesOf puts an entry for everything at the head of each tree, and queryOf sends such an
 * entry as an empty name.
 */
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, listOf } from '@/core/record/values'

const level2 = record({ name: filledText }, 'name')
const level1 = record({ name: filledText, items: listOf(level2) }, 'name')

/** An entry that restricts nothing: the page has added it to the server's. */
interface Added {
  /**
   * Marks a name that must not reach the server. 全国 depends on it, as nameOf knows only 全部 by its
   * text.
   */
  isRemoteDelete?: boolean
}
export interface Level2 extends Partial<Shaped<typeof level2>>, Added {}
export interface Level1 extends Added {
  name?: string
  items?: readonly Level2[]
}

export const filterItems = record({ province_cities: listOf(level1), majors: listOf(level1) })

/** What the recruiter can choose from, and what is chosen. */
export interface BasicData {
  locals: readonly Level1[]
  majors: readonly Level1[]
  locals_selected_level1: Level1
  locals_selected_level2: Level2
  majors_selected_level1: Level1
  majors_selected_level2: Level2
}

const everything = '全部'
const added = (name: string) => ({ name, isRemoteDelete: true })
const everywhere = { ...added(everything), items: [added('全国')] }
const everyKind = { ...added(everything), items: [added(everything)] }

/**
 * Serves as the start and as the reset after publishing. It has no trees in it, so spreading it
 * over basicData leaves locals and majors as they are.
 */
export const noFilter = {
  locals_selected_level1: everywhere,
  locals_selected_level2: added('全国'),
  majors_selected_level1: everyKind,
  majors_selected_level2: added(everything),
} satisfies Partial<BasicData>

/**
 * A missing list leaves just the added entry.
 */
export const treesOf = ({ province_cities = [], majors = [] }: Partial<Shaped<typeof filterItems>>) => ({
  locals: [everywhere, ...province_cities],
  majors: [everyKind, ...majors],
})

/**
 * 浙江 with 全部 below it gives province '浙江' and city ''.
 */
const nameOf = ({ name = '', isRemoteDelete }: Level2) => (isRemoteDelete || name === everything ? '' : name)

/** The chosen filters as the server takes them. */
export const queryOf = (chosen: BasicData) => ({
  province: nameOf(chosen.locals_selected_level1),
  city: nameOf(chosen.locals_selected_level2),
  first_class: nameOf(chosen.majors_selected_level1),
  second_class: nameOf(chosen.majors_selected_level2),
})
