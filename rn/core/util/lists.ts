import { uniqBy } from 'es-toolkit'

/** Keeps the first of the items that share an id. */
export const uniqList = <Item extends object>(list: Item[] = [], key = 'id' as keyof Item) =>
  // A server's list may be null.
  list?.length ? uniqBy(list, item => String(item[key])) : list

/** Draws the items with separators between them. Both renderers learn the place in the joined list. */
export const mapJoin = <Item, Piece>(
  list: readonly Item[],
  render: (item: Item, place: number) => Piece,
  renderSeparator: (before: Item, after: Item, place: number) => Piece,
) =>
  list.flatMap((item, index) => {
    const place = 2 * index
    const piece = render(item, place)
    return index ? [renderSeparator(list[index - 1] as Item, item, place - 1), piece] : [piece]
  })

export interface ListUpdate<Item> {
  /** Whether the item changes. */
  predict: (item: Item) => boolean
  update: (item: Item, extra: string) => Item
}

export function applyListUpdate<Item, Params extends object>(
  list: readonly Item[] = [],
  params = {} as Params,
  makeUpdate: (params: Params) => ListUpdate<Item>,
  extra = '',
) {
  const { predict, update } = makeUpdate(params)
  return list.map(item => (predict(item) ? update(item, extra) : item))
}
