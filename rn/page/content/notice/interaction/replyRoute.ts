import { readRoute } from '@/core/config/routeFields'
import { toJson } from '@/core/host/Json'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { fromQuery } from '@/core/util/query'
import { appendParams } from '@/core/util/urls'
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'

const route = record({ sid: text, fr: text, from: text })

/**
 * Where the comment of a notice is answered: on its own page. Of an answer nothing tells whose page it stands on, so
 * that one is answered under the post.
 */
export function replyRoute({ target = '', cmt, replied_cmt }: InteractionNotice, req: RouteRecord) {
  const { component, id: fid, cid } = fromQuery(target.slice(target.indexOf('?') + 1))
  const u = { name: cmt?.user?.username }
  if (component !== 'FeedDetailPage' || !cid || !cmt?.id) return appendParams(target, { keyboard: 1 })
  if (replied_cmt) return appendParams(target, { keyboard: 1, lv2CommentData: toJson({ id: cmt.id, u }) })
  const lv2CommentData = toJson({ id: cmt.id, rt: cmt.text, u })
  const withoutAnswers = { keyboard: 1, holder_cids: '[]' }
  const { sid, fr, from } = readRoute(req, route)
  return screenRoute('CommentLevel2Page', {
    pannable: 1,
    fid,
    cid,
    sid,
    fr: fr || from,
    ...withoutAnswers,
    lv2CommentData,
  })
}
