import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { openGossipProfile } from '@/page/content/gossip/open/openGossipProfile'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** Who wrote a post has an anonymous profile, their own under a real name, or none. Callers let a double tap count once. */
export function openGossipAuthor({ react_id }: Pick<PageContextValue, 'react_id'>, gossip: Gossip) {
  const { id, empid, author_info, profile_type, realname, is_my_gossip } = gossip
  if (empid)
    openGossipProfile({
      react_id,
      fr: 0,
      gid: id,
      mpid: id,
      empid,
      userInfo: author_info,
      profile_type,
      company_circle_can_chat: gossip.company_circle_can_nickname_chat,
      is_my_gossip,
    })
  else if (realname) openSchema(react_id, gossip.profile_target)
}
