import { getResourceUri } from '@/core/share/getResourceUri'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'
import chosen from '@/resource/gossip/chosen.png'
import referendum from '@/resource/gossip/referendum.png'

/** Entries that only the page of a post has. The server sends a gift and a chat, and none of the others. */
export const menuTypes = { referendum: 111, gift: 198, chat: 199, pick: 301, takePickBack: 302 } as const

const interactions = '内容互动'
const picked = 2

interface Offers {
  showDeleteVote?: boolean
  showRecommend?: boolean
  isAdmin: boolean
  is_excellent_gossip?: number
}

/** The server's groups with what the member may do besides. Without the group for it there is no such thing. */
export function detailMenu(
  groups: readonly UnwillEntry[],
  { showDeleteVote, showRecommend, isAdmin, ...post }: Offers,
) {
  const pick =
    post.is_excellent_gossip === picked
      ? { text: '取消圈主推荐', type: menuTypes.takePickBack, icon: getResourceUri({ url: chosen }) }
      : { text: '圈主推荐', type: menuTypes.pick, icon: getResourceUri({ url: chosen }) }
  const more = [
    ...(showDeleteVote
      ? [{ text: '删帖公投', type: menuTypes.referendum, icon: getResourceUri({ url: referendum }) }]
      : []),
    ...(isAdmin && showRecommend ? [pick] : []),
  ].map(entry => ({ ...entry, desc: '' }))
  return groups.map(group =>
    group.text === interactions ? { ...group, sub_items: [...(group.sub_items ?? []), ...more] } : group,
  )
}
