import { currentPage } from '@/core/page/currentPage'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { pageUrlOf } from '@/core/tracking/pageUrlOf'
import { ping } from '@/core/tracking/ping'
import { isNetworkUseV7Style, isNetworkUseV7UpdateStyle } from '@/page/network/networkTabs'

export const NetworkTabEventName = { TabShow: 'network_tab_show' } as const

interface NetworkRecord {
  event_name?: string
  /** The sending page's route; the one in front where it is not given. */
  req?: Partial<RouteRecord>
  [field: string]: unknown
}

/** One record of the network tab, with its look and the page's address. */
export function network_ping_v7({ event_name, req = currentPage.req, ...fields }: NetworkRecord) {
  if (!event_name) return
  ping({
    event_name,
    req,
    page_url: pageUrlOf(req),
    isV7: isNetworkUseV7Style(req),
    isV7_2: isNetworkUseV7UpdateStyle(req),
    ...fields,
  })
}
