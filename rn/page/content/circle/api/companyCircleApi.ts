import { readAs, record } from '@/core/record/record'
import { flag, listOf } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import type { RequestError } from '@/core/request/RequestError'
import { circlePaths } from '@/page/content/circle/api/circlePaths'
import { askWithGossipNews } from '@/page/post/actions/askWithGossipNews'
import { adsParams } from '@/page/post/ad/adsParams'
import { circleEntrance, internCircle } from '@/page/record/circle/CircleEntrance'
import { companyCircleFeeds } from '@/page/record/circle/CompanyCircleFeedsReply'

type Id = number | string

export interface CircleFeedsParams {
  /** From 0. */
  page?: number
  tab_order?: string
  /** 1 to be told of the circle too. */
  show_header?: number
  page_config?: string
  webcid?: Id
  tab_id?: Id
  /** The tab's label. */
  cur_primary_level_classification_id?: number
  isCombinationCircle?: number | boolean
  combo_circle_id?: Id
}

/** An answer of the server speaks for itself. */
const explain = (error: RequestError) => {
  const isAnswered = Number.isFinite(Number.parseInt(String(error.err_code), 10))
  const message = '加载失败，请检查网络状态后重试'
  throw isAnswered ? error : { ...error, message, msg: message }
}

/** The same question, as the server wants it for a circle that joins several companies. */
function combined({ combo_circle_id, webcid, tab_order, ...params }: CircleFeedsParams) {
  const sort_mode = tab_order && Number(tab_order === 'time_gossips')
  return { ...params, combo_circle_id: combo_circle_id || webcid, ...(tab_order && { sort_mode }) }
}

const lastPage = 100

/** One page of posts of a circle. */
export async function getFeedsApi(params: CircleFeedsParams) {
  const path = params.isCombinationCircle
    ? 'go_gossip_zephrin/external/v2/get_company_combo_circle_feeds'
    : 'gossip/v3/company_circle_feeds'
  const asked = params.isCombinationCircle ? combined(params) : params
  const query = { show_header: 0, ...adsParams, ...asked, count: 10, page_version: 1 }
  const reply = await askWithGossipNews(() => kel_get(path, query).then(readAs(companyCircleFeeds), explain))
  return Number(params.page) >= lastPage ? { ...reply, remain: 0 } : reply
}

const entrances = record({ data: listOf(circleEntrance) })

/** The circles of the member's companies. */
export const getCompany = (params: object) =>
  kel_get('go_gossip_zephrin/external/v2/company_circle_entrance_list', { ...params }).then(readAs(entrances), explain)

const getCombined = (params: object) =>
  kel_get(circlePaths.combinedEntrances, { ...params }).then(readAs(entrances), explain)

const mostEntrances = 6

/** All circles that the member can go to. The first that joins companies stands in the second place. */
export async function getCompanyAndCombinationCompany(params: object) {
  const [own, joined] = await Promise.all([getCompany(params), getCombined(params)])
  const all = [...(own.data ?? [])]
  all.splice(1, 0, ...(joined.data ?? []).slice(0, 1))
  const intern = all.findIndex(({ combo_circle_id }) => String(combo_circle_id) === internCircle)
  return { data: all.slice(0, mostEntrances), defaultCompanyIndex: Math.max(0, intern) }
}

/** The member has closed the card that offers a ready-made post. */
export const closeCompanyCircleOneKeyPublish = (webcid: Id) =>
  kel_post('go_gossip_zephrin/external/v2/company_circle_one_key_publish/close', { webcid })

const shown = record({ is_show: flag })

/** Whether to offer news of the circle: `source` 1 from within the host's tab, 2 from a page of its own. */
export const getUserSubscribe = (params: { source: number }) =>
  kel_get(circlePaths.userSubscribe, params).then(readAs(shown))

/** Whether the member is new in the circle. */
export const checkCircleNewEntrant = (params: { webcid: Id }) =>
  kel_get(circlePaths.newEntrant, params).then(readAs(record({ data: shown })))

/** What texts the assistant offers for posts in the circle. */
export const getAIPostConfig = (circle: Id) =>
  kel_get(circlePaths.aiPostConfig, { webcid: circle }).then(readAs(record({ config: record({}) })))
