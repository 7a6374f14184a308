import { broadcastOf, hearAll } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'
import type { CommunityInfo } from '@/page/record/gossip/GossipProfileHeader'
import { identityExpItem } from '@/page/record/gossip/IdentityExpItem'

// How the member shows themselves anonymously has changed.

export const avatarChanged = broadcastOf({ action: 'gossip_profile_avatar_update', data: record({ url: text }, 'url') })

export const nicknameChanged = broadcastOf({
  action: 'gossip_profile_nickname_update',
  data: record({ nickname: text }, 'nickname'),
})

export const introChanged = broadcastOf({
  action: 'gossip_profile_intro_update',
  data: record({ introduction: text }, 'introduction'),
})

export const labelsChanged = broadcastOf({
  action: 'gossip_profile_profession_update',
  data: record({ type: text, list: listOf(identityExpItem) }, 'type', 'list'),
})

/** Any of these. `change` is told what becomes of what a page shows, or of an answer on its way to it. */
export const followIdentity = (change: (apply: (info?: CommunityInfo) => CommunityInfo) => void) =>
  hearAll(
    avatarChanged.hear(({ url: avatar_url }) =>
      change(info => ({ ...info, avatar_status: { ...info?.avatar_status, avatar_url } })),
    ),
    // A new name is looked at first.
    nicknameChanged.hear(({ nickname }) => change(info => ({ ...info, nickname_status: { nickname, status: 2 } }))),
    introChanged.hear(({ introduction }) => change(info => ({ ...info, introduction }))),
    labelsChanged.hear(({ type, list }) =>
      change(info => ({ ...info, [type === 'work' ? 'profession_status' : 'education_status']: list })),
    ),
  )
