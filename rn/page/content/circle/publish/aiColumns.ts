import { groupBy, shuffle } from 'es-toolkit'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'

const suggestion = record({ id, order: number, content: text }, 'id')
const column = record({ name: text, value: text, contents: listOf(suggestion) }, 'name')

type Suggestion = Shaped<typeof suggestion>

/** Texts that the server proposes, in columns. */
export const aiColumns = listOf(column)

/** The highest order first; what has the same one comes in another sequence each time. */
function mix<Item extends Pick<Suggestion, 'order'>>(contents: readonly Item[]) {
  const groups = groupBy(contents, ({ order = -1 }) => order)
  const orders = Object.keys(groups).map(Number)
  return orders.sort((one, other) => other - one).flatMap(order => shuffle(groups[order] ?? []))
}

interface Column<Item> {
  name: string
  value?: string
  contents?: readonly Item[]
}

/** The columns as a card shows them, after one that has the texts of all. */
export function configsInit<Item extends Pick<Suggestion, 'order'>>(columns: readonly Column<Item>[]) {
  const all = { value: 'all', name: '全部', contents: mix(columns.flatMap(({ contents = [] }) => contents)) }
  return [all, ...columns.map(column => ({ ...column, contents: mix(column.contents ?? []) }))]
}
