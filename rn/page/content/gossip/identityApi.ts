import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { communityIdentity } from '@/page/record/gossip/CommunityIdentity'

const identity = record({ gossip_info: communityIdentity })

/** The name and the picture under which a member writes anonymously. A status of 2 is in review. */
export interface IdentifyInfo extends Shaped<typeof identity> {}

export const getIdentifyInfo = () => kel_get('/gossip/v3/get_community_identity_info?generate=0').then(readAs(identity))

/** What is not given stays as it is. */
export const submitIdentifyInfo = ({ nickname = '', avatar_url = '' }: { nickname?: string; avatar_url?: string }) =>
  kel_post('/gossip/v3/update_community_identity_info', { nickname, avatar_url }, undefined, { outlivesPage: true })

/** No page offers to choose a nickname any more. */
export const disableNicknameGuide = () => kel_get('/go_gossip_zephrin/external/v2/disable_nickname_guide')

/** The code with which the server refuses a name that somebody else has. */
export const nicknameTaken = 30071

/** Pictures to choose from. The path is ours until the server's own is known. */
export const getRandomAvatars = () =>
  kel_get('/gossip/v3/random_avatars').then(readAs(record({ avatars: listOf(text) })))
