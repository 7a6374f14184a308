import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler_with_throw } from '@/core/message/toast_error_handler'
import { goBack } from '@/core/navigation/goBack'
import { openSchema } from '@/core/navigation/openSchema'
import type { AuthInfo } from '@/core/page/AuthInfo'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { asItCame } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { addCmtApi, detailHeaderVersion, readDetailHeader } from '@/page/content/comment/api/commentApi'
import { askWithFeedNews } from '@/page/content/feed/actions/askWithFeedNews'
import { type Fid, sendFeedCollectBroadcast } from '@/page/content/feed/actions/feedNews'
import { saleFeedDeleted } from '@/page/content/feed/actions/scriptEvents'
import { serverPaths } from '@/page/content/feed/actions/serverPaths'
import { feedEnvelope } from '@/page/content/feed/model/FeedEnvelope'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

interface FeedPage {
  page_tab: string
  reason: string
  page: number
  count: number
}

export const getFeedListApi = (page: FeedPage) =>
  askWithFeedNews(() => kel_get('feed/v6/home_feeds', page).then(readAs(feedEnvelope)))

interface DetailParams {
  fid: string
  frm: string
  fr: string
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
  like_type?: number
  feed?: FeedItem
}

/** In feeds a word stands before the number of an anonymous post; its block has the number alone. */
export const fetchLike = ({ fid, liked, like_type = 0, feed }: LikeRequest) =>
  feed?.style35
    ? kel_get('gossip/v3/like', { gid: feed.style35.id ?? fid, like: liked, like_type })
    : kel_get('feed/v5/like', { fid, like: liked, like_type })

interface Deletion {
  context: PageContextValue
  fid?: Fid
  /** Of a post that came out of the host's queue, which still holds it. */
  hash?: number | string
  /** Closes the page, after a word of success. */
  delete_auto_close?: boolean | number
  /** The page below, which closes too. */
  close_react_id?: string
}

/** Deletes a post on the server. Who asked for it tells the open pages, once it has succeeded. */
export async function deleteOnlineFeed({ context, fid, hash, delete_auto_close, close_react_id }: Deletion) {
  const { react_id, auth_info } = context
  const reply = await kel_get('feed/v5/del', { ...auth_info, fid }).catch(toast_error_handler_with_throw)
  if (hash) dropQueuedPost(context, hash)
  if (delete_auto_close) {
    goBack({ react_id, err_msg: '动态删除成功', isTimeout: true })
    if (close_react_id) goBack({ react_id: close_react_id })
  }
  checkAndDeleteSaleFeed(fid)
  return reply
}

/** The host takes the post out of its queue. */
export const dropQueuedPost = (context: PageContextValue, hash: number | string) =>
  openSchema(context, `vornkelto://delete_publish_task?hash=${hash}`)

/** Product posts of sales members stand in a list of their own. */
export const checkAndDeleteSaleFeed = (fid?: Fid) => saleFeedDeleted.send({ fid })

const collected = record({ collect: asItCame<unknown>(), cancel_collect: asItCame<unknown>() })

/** Answers a reply with "success" in `collect` once the post is in the member's collection. */
export async function fetchDetailCollect({ fid }: { fid: Fid }) {
  const request = kel_get('feed/v6/feed_detail_collect', { fid }).then(readAs(collected))
  const reply = await loading('收藏中...', request).catch(toast_error_handler_with_throw)
  if (reply.collect === 'success') toast('收藏成功')
  return reply
}

export async function fetchDetailCancelCollect({ fid }: { fid: Fid }) {
  const request = kel_get('feed/v6/feed_detail_cancel_collect', { fid }).then(readAs(collected))
  const reply = await loading('取消中...', request).catch(toast_error_handler_with_throw)
  if (reply.cancel_collect === 'success') toast('已移除收藏')
  return reply
}

/** Puts a post into the member's collection or takes it out, and tells every open page. A failure is shown, and is all. */
export async function changeCollected(fid: Fid, is_collected: boolean) {
  try {
    const { collect, cancel_collect } = await (is_collected ? fetchDetailCollect : fetchDetailCancelCollect)({ fid })
    if ((is_collected ? collect : cancel_collect) !== 'success') return
    sendFeedCollectBroadcast({ fid, is_collected: is_collected ? 1 : 0 })
  } catch {
    // Shown by the request.
  }
}

interface NewComment {
  context: PageContextValue
  /** 1 when the page itself shows that the comment is on its way. */
  rn?: number
  fid: Fid
  text: string
  [field: string]: unknown
}

export function sendComment({ context, ...fields }: NewComment) {
  const request = addCmtApi({ ...context.req.query, ...fields })
  return fields.rn === 1 ? request : loading('发送中', request)
}

interface ThemeOperation extends Partial<AuthInfo> {
  fid?: Fid
  theme_id?: Fid
  action: string
}

export const fetchOperateFeed = (operation: ThemeOperation) => kel_post(serverPaths.operateInTheme, operation)
