import { toJson } from '@/core/host/Json'
import { loading } from '@/core/message/progress'
import type { AuthInfo } from '@/core/page/AuthInfo'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs } from '@/core/record/record'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { clearExposeInfos, getRNExposeInfos } from '@/core/tracking/exposeRecorder'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { addCmtApi, commentFieldsOf, detailHeaderVersion, readDetailHeader } from '@/page/post/actions/commentApi'
import type { Fid } from '@/page/post/actions/feedNews'
import { serverPaths } from '@/page/post/actions/serverPaths'
import { adsParams } from '@/page/post/ad/adsParams'
import { feedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface FeedPage {
  page_tab: string
  reason: string
  page: number
  count: number
  /** What the push said by which the member came. */
  pushParams?: Record<string, unknown>
}

/**
 * Each request tells the server what was shown since the last list that came.
 * The path is ours until the server's own is known.
 */
export async function getFeedListApi({ pushParams, ...page }: FeedPage) {
  const expose_infos = toJson(getRNExposeInfos())
  const params = { ...pushParams, ...adsParams, ...page, expose_infos }
  const envelope = await askWithFeedNews(() => kel_get('feed/v6/home_feeds', params).then(readAs(feedEnvelope)))
  clearExposeInfos(expose_infos)
  return envelope
}

interface DetailParams {
  fid: string
  frm: string
  fr?: string
  tab: string
}

export const getDetailHeaderApi = (params: DetailParams) =>
  askWithFeedNews(() =>
    kel_get('feed/v6/feed_detail_header', { ...params, ...detailHeaderVersion }).then(readDetailHeader),
  )

interface LikeRequest {
  fid: Fid
  /** The new state. */
  liked: number
  /** The kind of like, 0 for the plain one. With null none is named. */
  like_type?: number | null
  feed?: FeedItem
}

/** In feeds a word stands before the number of an anonymous post; its block has the number alone. */
export const fetchLike = ({ fid, liked, like_type = 0, feed }: LikeRequest) =>
  feed?.style35
    ? kel_get('gossip/v3/like', { gid: feed.style35.id ?? fid, like: liked, like_type })
    : kel_get('feed/v5/like', { fid, like: liked, like_type })

interface NewComment {
  context: PageContextValue
  /** 1 when the page itself shows that the comment is on its way. */
  rn?: number
  fid: Fid
  text: string
  [field: string]: unknown
}

const realName = 6

/** Goes out under the real name, whatever the member has chosen for what they write themselves. */
export function sendComment({ context, ...fields }: NewComment) {
  const request = addCmtApi({ ...commentFieldsOf(context.req), username_type: realName, ...fields })
  return fields.rn === 1 ? request : loading('发送中', request)
}

interface ThemeOperation extends Partial<AuthInfo> {
  fid?: Fid
  theme_id?: Fid
  action: string
}

export const fetchOperateFeed = (operation: ThemeOperation) => kel_post(serverPaths.operateInTheme, operation)
