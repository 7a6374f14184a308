import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, listOf, number, text } from '@/core/record/values'
import { identityExpItem } from '@/page/record/gossip/IdentityExpItem'

const communityInfo = record({
  nickname_status: record({ nickname: text, status: number, tips: text }),
  avatar_status: record({ avatar_url: text, status: number, tips: text }),
  introduction: text,
  /** The labels that are shown: at most four of work, and one of studies. */
  profession_status: listOf(identityExpItem),
  education_status: listOf(identityExpItem),
})

/** How a nickname shows itself to others. */
export interface CommunityInfo extends Shaped<typeof communityInfo> {}

export const gossipProfileHeader = record({
  community_info_status: communityInfo,
  author_stats: record({ likes: number, follow_me: number }),
  guid: text,
  /** By which a chat finds them. */
  empid: text,
  /** It is the member's own. */
  is_owner: flag,
  /** The member follows it. */
  follow_status: flag,
})

/** What stands at the top of an anonymous profile. */
export interface GossipProfileHeader extends Shaped<typeof gossipProfileHeader> {}
