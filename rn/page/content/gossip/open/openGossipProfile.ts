import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { GossipId } from '@/page/record/gossip/GossipId'

interface Opening {
  react_id: string
  /** 2 from a comment, else 0. */
  fr: number
  /** The anonymous post. */
  gid?: GossipId
  /** The post, where that is a real-name one. */
  fid?: GossipId
  /** The post or the comment that the author wrote. */
  mpid?: GossipId
  empid?: string
  /** The author as the card shows them: the page begins with it. */
  userInfo?: object
  profile_type?: number
  company_circle_can_chat?: boolean | number
  is_my_gossip?: boolean | number
}

/** Opens the anonymous profile of an author. */
export const openGossipProfile = ({ react_id, userInfo, ...query }: Opening) =>
  openSchemaThrottle(react_id, screenRoute('GossipProfile', query), { userInfo })
