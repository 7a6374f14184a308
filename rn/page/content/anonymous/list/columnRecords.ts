import { trackEvent } from '@/core/tracking/trackEvent'
import { TabLabel } from '@/page/content/feed/list/tabs/TabLabel'

/** What a page of columns tells of itself in its records. */
export interface ColumnPingData {
  events?: { click?: string; show?: string }
  /** Sent with each of them. */
  params?: Record<string, unknown>
  extraData?: { post_label?: number | string }
}

interface Column {
  id?: number | string
  name?: string
  label?: number | string
}

const companyCircle = 5

/** What the member is to the company whose posts have this label. */
export const getUserIdentity = (label: number | string = '') =>
  ({ [TabLabel.CurrentCompanyLabel]: 'current', [TabLabel.FormerCompanyLabel]: 'former' })[label] ?? 'outside'

/** The member has chosen a column, or another order. */
export function recordColumn(
  { events, params = {}, extraData }: ColumnPingData,
  column: Column,
  position: number,
  order = '',
) {
  if (Number(params.circle_type) === companyCircle) params.user_identity = getUserIdentity(extraData?.post_label)
  const { id: tab_id, name: tab_name = '', label } = column
  if (events?.click) trackEvent(events.click, { position, order, tab_name, tab_id, label, ...params })
  trackEvent('gossip_columns_click', { label, columns: `${tab_name}-${order}`, ...params })
}
