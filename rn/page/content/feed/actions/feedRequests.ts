import { kel_get } from '@/core/request/kel_get'
import type { FeedEnvelope } from '@/page/content/feed/model/FeedEnvelope'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

interface FeedPage {
  page_tab: string
  reason: string
  page: number
  count: number
}

export const getFeedListApi = (page: FeedPage) => kel_get<FeedEnvelope>('feed/v6/home_feeds', page)

interface DetailParams {
  fid: string
  frm: string
  fr: string
  tab: string
}

export const getDetailHeaderApi = (params: DetailParams) =>
  kel_get<{ feed?: FeedItem; feed_type?: string }>('feed/v6/feed_detail_header', params)
