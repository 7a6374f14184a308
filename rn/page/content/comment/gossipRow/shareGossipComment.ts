import { toast } from '@/core/message/toast'
import type { PageContextValue } from '@/core/page/PageContext'
import { requestAuthorize } from '@/page/content/gossip/actions/authorize'
import { GossipActions } from '@/page/content/gossip/actions/GossipActions'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface From {
  post?: Gossip
  /** For who records it. */
  pingParam: object
}

const send = ({ react_id }: PageContextValue, info: CommentRecord, { post, pingParam }: From) =>
  GossipActions.sendShareGossipImgEmitter({
    type: 'cmt',
    info,
    pingParam,
    react_id,
    is_company_clar: post?.is_company_clar,
  })

/** Has the page share a comment on an anonymous post as a picture. */
export function shareGossipComment(context: PageContextValue, info: CommentRecord, from: From) {
  if (!requestAuthorize('SHARE', from.post, context)) send(context, info, from)
}

/** The same, unless a company disputes it. */
export function shareUndisputed(context: PageContextValue, info: CommentRecord, from: From) {
  if (requestAuthorize('SHARE', from.post, context)) return
  if (info.is_company_complaint) toast('该内容存在争议，暂时无法分享')
  else send(context, info, from)
}
