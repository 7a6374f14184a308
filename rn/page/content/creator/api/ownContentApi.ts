import { ktGet } from '@/core/request/ktRequest'

const services = '/go_gossip_zephrin/external/v2'

export const getMyFeeds = (params: object = {}) => ktGet('/feed/v5/submitted', { page: 0, ...params })

export const getMyGossips = (params: object = {}) => ktGet('/gossip/v3/submitted', { page: 0, ...params })

/** Questions about jobs that the member has answered. */
export const getListApi = ({ page = 0, count = 15 } = {}) => ktGet(`${services}/my_job_qa_list`, { page, count })

export const getMyArticle = (params: object = {}) => ktGet('/feed/v5/user', { only_article: 1, page: 0, ...params })

/** What stands above the member's own content. */
export const getEquity = () => ktGet(`${services}/get_my_publish_bar`)
