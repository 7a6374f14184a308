import type { GeneralCircleStore } from '@/page/content/circle/general/GeneralCircleStore'

/** By which a page of a column is asked for. Columns without orders go by another name. */
export function columnParams(
  { renderTabs, isNewTab }: GeneralCircleStore['tabConfig'],
  index: number,
  order = 'gossips',
) {
  const { id = 'gossips', sorts = [] } = renderTabs[index] ?? {}
  if (!isNewTab) return { tab: id }
  const offered = sorts.find(sort => sort.id === order) ?? sorts[0]
  return { tab_id: id, tab_order: offered?.id ?? order }
}
