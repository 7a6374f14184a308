import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { gossipAuthorFollowed } from '@/page/content/gossip/actions/gossipEvents'
import { followOneApi } from '@/page/content/gossip/api/gossipRequests'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Follow {
  react_id: string
  post: Gossip
  /** 1 to follow, 0 no longer to. */
  is_follow: 0 | 1
  /** The server has answered, whatever it says. */
  onAnswer: () => void
}

/** Follows who wrote the post of a page, under their nickname, or no longer. Answers whether that is so now. */
export async function followAuthor({ react_id, post, is_follow, onAnswer }: Follow) {
  const { guid, author_info } = post
  if (guid === undefined) return false
  let reply: Awaited<ReturnType<typeof followOneApi>>
  try {
    reply = await followOneApi({ target_guid: guid, is_follow })
  } catch (error) {
    toast_error_handler(error, '网络异常')
    return false
  }
  onAnswer()
  const { follow_status, tips = '' } = reply
  if (follow_status === 0 || follow_status === 2) {
    if (tips) toast(tips)
    // The member needs a nickname first.
    if (follow_status === 0) openSchemaThrottle(react_id, screenRoute('GossipUniqNameEdit', { fr: 7 }))
    return false
  }
  const name = author_info?.name
  toast((is_follow ? '已关注' : '已取消关注') + (name ? `\n"${name}"` : ''))
  gossipAuthorFollowed.send({ follow: is_follow, guid })
  return true
}
