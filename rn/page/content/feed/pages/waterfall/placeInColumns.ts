import type { ColumnCard } from '@/page/content/feed/pages/waterfall/ColumnCard'

/** A card with the height that its picture gets. */
export interface ColumnEntry extends ColumnCard {
  imgH: number
}

export interface Column {
  /** Of its pictures and texts. */
  totalHeight: number
  data: readonly ColumnEntry[]
}

/** The left one and the right one. */
export type Columns = readonly [Column, Column]

/** An ad may have the number of a post. */
export const getEntryKey = ({ is_ai_ad, id, uuid }: ColumnEntry) => `${is_ai_ad ? 'ad' : 'post'}_${id ?? uuid}`

const empty: Column = { totalHeight: 0, data: [] }
export const emptyColumns: Columns = [empty, empty]

export const getTextHeight = (title?: string | null, text?: string | null) =>
  (title || text || '').length > 10 ? 40 : 20

export const getCardTotalHeight = ({ imgH, title, text }: ColumnEntry) => imgH + getTextHeight(title, text)

/** Each entry goes under the column that is shorter by then. */
export function placeInColumns(columns: Columns, entries: readonly ColumnEntry[]): Columns {
  let [left, right] = columns
  for (const entry of entries) {
    if (right.totalHeight < left.totalHeight) right = under(right, entry)
    else left = under(left, entry)
  }
  return [left, right]
}

const under = ({ totalHeight, data }: Column, entry: ColumnEntry): Column => ({
  totalHeight: totalHeight + getCardTotalHeight(entry),
  data: [...data, entry],
})
