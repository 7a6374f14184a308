import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'

/** The tab whose companies are asked for, and the number of the page, which begins with 0. */
interface ListQuery {
  tab_id?: string
  page: number
}

const get = (path: string, query?: ListQuery) => kel_get(`sdk/company/cooperation/${path}`, query, AppConfig.node)

/** The tabs, and the first companies of the first one: those that are recommended, or the rankings. */
export const initService = () => get('recommend/init')
export const billInitService = () => get('recommend/billboard_init')

export const getListService = (query: ListQuery) => get('recommend/popular', query)
export const getBillListService = (query: ListQuery) => get('billboard/list', query)
