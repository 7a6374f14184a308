/** Copies of the items, by their ids. */
export const byId = <Item extends { id: number }>(items: Item[]) =>
  new Map(structuredClone(items).map(item => [item.id, item]))
