import { AppConfig } from '@/core/config/AppConfig'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { appendParams, removeParams } from '@/core/util/urls'

const shareInfo = record({
  /** 1 allows it. */
  can_share: number,
  /** Why it may not be shared. */
  tip: text,
  /** The page that the shared card opens. */
  card_url: text,
  /** Proposed for a post that shares the item. */
  share_publish_text: text,
  /** The member's colleague circle, where the item may go there. */
  user_webcid: text,
  /** The combined circle; "10000" is that of the interns. */
  combo_id: id,
})

export interface ShareInfo extends Shaped<typeof shareInfo> {}

interface Asked {
  share_channel: number
  /** "feed" or "topic". */
  share_type: string
  operation_id?: number | string
  [field: string]: unknown
}

/** What the server gives for sharing one content into one channel. The operation is named in its link. */
export async function getShareInfo(
  contentId: number | string,
  params: Asked,
  operation_id = params.operation_id,
): Promise<ShareInfo> {
  const info = await kel_get('feed/v5/get_share_info', params).then(readAs(shareInfo))
  return info.card_url ? { ...info, card_url: shareLink(info.card_url, contentId, operation_id) } : info
}

/** The same for an anonymous post, of which nobody says whether it may be shared. */
export const getGossipShareTexts = (params: object) => kel_get('gossip/v3/stext', params).then(readAs(shareInfo))

export const cannotShare = '暂无法分享'

/** Ends a request whose failure is told, and is all. */
export const tellCannotShare = (error: unknown) => toast_error_handler(error, cannotShare)

const olderPage = `${AppConfig.node}web/feed_detail`
const newerPage = `${AppConfig.node}n/content/feed-detail`

/** The server still names the older page of a post. */
function shareLink(url: string, id: number | string, operation_id?: number | string) {
  const [page, ...query] = url.split('?')
  const link = page === olderPage ? appendParams(removeParams([newerPage, ...query].join('?'), ['id']), { id }) : url
  return appendParams(link, { use_rn: 1, operation_id })
}
