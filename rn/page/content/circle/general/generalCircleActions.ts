import dayjs from 'dayjs'
import { runInAction } from 'mobx'
import { hostRefresh } from '@/core/events/hostRefresh'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { getDate } from '@/core/storage/memberMarks'
import { logV2 } from '@/core/tracking/pingUrls'
import { type CircleFeedParams, type CircleFeeds, getFeedsApi } from '@/page/content/circle/general/getFeedsApi'

/** The tab of the host that a circle stands in. */
export const circleTab = 700

/** The store of a circle's page, as far as it takes part in loading. */
export interface GeneralCircle {
  loaderStatus: LoadStatus
  errorCode?: number
  errorMsg?: string
  /** Answers nothing when it does not load. */
  loadPageData: (params: CircleFeedParams) => Promise<{ general_list?: CircleFeeds }> | undefined
}

const asList = ({ data: list = [], remain, is_general_circle_glanced, is_followed }: CircleFeeds = {}) => ({
  list,
  remain,
  is_general_circle_glanced,
  is_followed,
})

/** A page of the circle's list. Banners that the member has closed are back the next day. */
export async function getList(params: CircleFeedParams) {
  const { general_circle_id, uid } = params
  const [reply, closed] = await Promise.all([getFeedsApi(params), getDate(`circle_banner_${general_circle_id}_${uid}`)])
  const { list, ...rest } = asList(reply)
  const hidesBanners = closed && dayjs().isSame(closed, 'day')
  return { list: hidesBanners ? list.filter(({ card_type }) => card_type !== 'circle_banner') : list, ...rest }
}

/** Loads the page of the circle anew. The host's spinner ends with what went wrong. */
export function refreshCircleList(store: GeneralCircle, params: CircleFeedParams) {
  return store.loadPageData(params)?.then(
    ({ general_list }) => {
      const circle_id = params.general_circle_id
      logV2('', 'gossip_circle_show', { circle_type: 2, circle_id, page_config: 'tab_page' })
      return asList(general_list)
    },
    error => {
      hostRefresh.complete(err_to_msg(error, '刷新失败'), circleTab)
      throw error
    },
  )
}

/** The first load of the circle's page. */
export function load(store: GeneralCircle, params: CircleFeedParams) {
  runInAction(() => (store.loaderStatus = 'loading'))
  return store.loadPageData(params)?.catch((error: RequestError) => {
    runInAction(() => {
      store.errorCode = Number(error.err_code)
      store.errorMsg = err_to_msg(error)
      store.loaderStatus = 'error'
    })
    throw error
  })
}
