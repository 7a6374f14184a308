import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler_with_throw } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { type Fid, sendFeedCollectBroadcast } from '@/page/post/actions/feedNews'

const collected = record({ collect: text, cancel_collect: text })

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

/** How other pages are told whether a post is collected: as 1 or 0, or as true or false. */
export type CollectedAs = (isCollected: boolean) => boolean | number

/** Puts a post into the member's collection or takes it out, and tells every open page. Answers whether it did; a failure is shown. */
export async function collectFeed(fid: Fid, is_collected: boolean, collectedAs: CollectedAs = Number) {
  try {
    const { collect, cancel_collect } = await (is_collected ? fetchDetailCollect : fetchDetailCancelCollect)({ fid })
    if ((is_collected ? collect : cancel_collect) !== 'success') return false
    sendFeedCollectBroadcast({ fid, is_collected: collectedAs(is_collected) })
    return true
  } catch {
    // Shown by the request.
    return false
  }
}
