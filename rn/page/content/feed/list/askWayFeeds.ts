import { readAs } from '@/core/record/record'
import { ktPost } from '@/core/request/ktRequest'
import { loginExpiredText } from '@/core/request/loginExpired'
import { clearExposeInfos, getRNExposeInfos } from '@/core/tracking/exposeRecorder'
import { trackEvent } from '@/core/tracking/trackEvent'
import { toQuery } from '@/core/util/query'
import { askWithFeedNews } from '@/page/content/feed/actions/askWithFeedNews'
import { feedEnvelope } from '@/page/content/feed/model/FeedEnvelope'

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

// One path serves the feeds of several sub tabs of the main page. Each request tells the server what was shown since the
// last list that came.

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

async function ask(query: AskWayParams) {
  const expose_infos = JSON.stringify(getRNExposeInfos() ?? {})
  const envelope = await askWithFeedNews(async () => {
    const reply = await ktPost(`feed/v6/ask_way_feeds?${toQuery(query)}`, { expose_infos })
    // An expired login must not pass for an empty list.
    if (!reply) throw { msg: loginExpiredText, message: loginExpiredText }
    return readAs(feedEnvelope)(reply)
  })
  clearExposeInfos(expose_infos)
  return envelope
}
