/*
 * Lists a creator's revenue and red packets from activities, ten a page from page 0; the first
 * names its page size `count`, the second `size`.
 */
import { ktGet } from '@/core/request/ktRequest'

const center = '/go_gossip_zephrin/external/v2/creator_center'

export const getRevenueListApi = ({ page = 0, count = 10 } = {}) => ktGet(`${center}/revenue/list`, { page, count })

export const getCreatorProfitApi = ({ page = 0, size = 10 } = {}) =>
  ktGet(`${center}/activity_red_packet_histories`, { page, size })
