import { toJson } from '@/core/host/Json'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { fromQuery } from '@/core/util/query'
import { appendParams } from '@/core/util/urls'
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'

/**
 * Where the comment of a notice is answered. A post that has comments opens without the input, the page of one comment
 * with it. Of an answer nothing tells whose page it stands on, so that one is found in the post.
 */
export function replyRoute({ target = '', cmt, replied_cmt }: InteractionNotice, { query = {} }: RouteRecord) {
  const { component, id: fid, cid } = fromQuery(target.slice(target.indexOf('?') + 1))
  const isOnItsOwn = component === 'FeedDetailPage' && cid && cmt?.id && !replied_cmt
  if (!isOnItsOwn) return appendParams(target, { keyboard: 1 })
  const lv2CommentData = toJson({ id: cmt.id, rt: cmt.text, u: { name: cmt.user?.username } })
  const withoutAnswers = { keyboard: 1, holder_cids: '[]' }
  const opener = { sid: query.sid, fr: query.fr || query.from }
  return screenRoute('CommentLevel2Page', { pannable: 1, fid, cid, ...opener, ...withoutAnswers, lv2CommentData })
}
