import { trackEvent } from '@/core/tracking/trackEvent'
import { askForFeeds } from '@/page/content/feed/list/askForFeeds'

export interface AskWayParams {
  /** From 0. */
  page?: number
  /** Names the feed. */
  custom_sub_tab_name?: string
  /** Why the list is loaded. */
  action?: string
  tab?: string
  [field: string]: unknown
}

// One path serves the feeds of several sub tabs of the main page.

export const getFeedListApi = (params: AskWayParams = {}) => ask({ page: 0, ...params })

/** The same, and the load is recorded. */
export function getSubTabFeedListApi(params: AskWayParams = {}) {
  recordLoad(params, params.custom_sub_tab_name)
  return ask({ page: 0, ...params })
}

export function getAiTrendFeedListApi(params: AskWayParams = {}) {
  recordLoad(params, params.tab)
  return ask({ custom_sub_tab_name: 'ai_trend', page: 0, ...params })
}

/** The reason is for the record alone. Callers count on its being gone afterwards. */
function recordLoad(params: AskWayParams, tab?: string) {
  trackEvent('feed_list_refresh', { way: params.action, tab })
  delete params.action
}

const ask = (query: AskWayParams) => askForFeeds('feed/v6/ask_way_feeds', query)
