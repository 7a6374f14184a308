import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'
import type { FeedItem } from '@/page/content/record/feed/FeedItem'

const isPlainPost = ({ style1 }: FeedItem) => Boolean(style1 && !style1.quote_card && !style1.is_job_qa)

/** The latest posts of a member, as far as they stand on a card. A failure counts as none. */
export async function fetchLatestPosts(query: object): Promise<FeedItem[]> {
  const latest = { only_realname_status: 1, no_interact_feed: 1, page: 0, before_id: 0, ...query }
  const { feeds } = await kel_get<{ feeds?: FeedItem[] }>('feed/v5/user', latest).catch(() => ({ feeds: [] }))
  return Array.isArray(feeds) ? feeds.slice(0, 2).filter(isPlainPost) : []
}

/** The words above the cards. */
export async function getSoulmateDescGuide(query: object = {}) {
  const flags = 'soulmate_guide_description'
  const { res } = await kel_get<{ res?: Record<string, string> }>(
    'sdk/profile/get_lumet_flags',
    { ...query, flags },
    AppConfig.node,
  )
  return { data: res?.[flags] }
}
