import type { GeneralCircleStore } from '@/page/content/circle/general/GeneralCircleStore'

/** By which a page of a column is asked for. Columns without orders go by another name. */
export function columnParams({ renderTabs, isNewTab }: GeneralCircleStore['tabConfig'], index: number, order = '') {
  const { id = 'gossips' } = renderTabs[index] ?? {}
  return isNewTab ? { tab_id: id, tab_order: order || 'gossips' } : { tab: id }
}
