interface SortedList {
  sortId: string
  /** Shows the first page in this order. Of an answer that was overtaken by a newer one it is `stale`. */
  loadSorted: (sortId: string) => Promise<{ applied?: boolean; stale?: boolean }>
}

/** Shows a list in another order or, where that fails, in the former one. */
export async function switchSort(list: SortedList, { id }: { id: string }) {
  const former = list.sortId
  if (id === former) return
  const { applied, stale } = await list.loadSorted(id)
  if (!applied && !stale) await list.loadSorted(former)
}
