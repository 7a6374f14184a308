import { AppConfig } from '@/core/config/AppConfig'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { fromQuery } from '@/core/util/query'
import { appendParams } from '@/core/util/urls'
import { fetchShareTexts } from '@/page/content/gossip/api/gossipRequests'
import { cannotShare } from '@/page/post/actions/shareInfo'
import type { GossipId } from '@/page/record/gossip/GossipId'

interface SharedPost {
  gid?: GossipId
  egid?: string
  share_channel: number
  operation_id?: GossipId
}

/** The page that a shared link opens. `url` is the server's own link, which names the sharer. */
export function gossipShareLink(url = '', { gid, egid, share_channel, operation_id }: SharedPost) {
  const { share_euid } = fromQuery(url.split('?')[1] ?? '')
  const page = `${AppConfig.node}n/content/gossip-detail/${gid}`
  return appendParams(page, { share_euid, gid, egid, share_channel, operation_id })
}

interface Asked {
  channel: number
  id?: GossipId
  egid?: string
  operation_id?: GossipId
  fr?: string
}

/** What is shared of a post on one channel, or nothing after a failure, which is shown. */
export async function getGossipShareInfo({ channel: share_channel, id: gid, egid, operation_id, fr }: Asked) {
  try {
    const texts = await fetchShareTexts({ share_channel, gid, egid, operation_id, fr })
    return {
      share_url: gossipShareLink(texts.url, { gid, egid, share_channel, operation_id }),
      share_content: texts.desc,
      share_title: texts.title,
      share_icon: texts.icon_url,
      user_webcid: texts.user_webcid,
      combo_id: texts.combo_id,
      share_publish_text: texts.share_publish_text,
    }
  } catch (error) {
    toast_error_handler(error, cannotShare)
  }
}
