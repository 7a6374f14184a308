import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'

const identity = record({
  gossip_info: record({
    nickname: record({ nickname: text, status: number, tips: text }),
    avatar: record({ avatar_url: text, status: number, tips: text }),
  }),
})

/** The name and the picture under which a member writes anonymously. A status of 2 is in review. */
export interface IdentifyInfo extends Shaped<typeof identity> {}

export const getIdentifyInfo = () => kel_get('/gossip/v3/get_community_identity_info?generate=0').then(readAs(identity))

/** What is not given stays as it is. */
export const submitIdentifyInfo = ({ nickname = '', avatar_url = '' }: { nickname?: string; avatar_url?: string }) =>
  kel_post('/gossip/v3/update_community_identity_info', { nickname, avatar_url })

/** The code with which the server refuses a name that somebody else has. */
export const nicknameTaken = 30071

/** Pictures to choose from. */
export const getRandomAvatars = () =>
  kel_get('/gossip/v3/random_avatars').then(readAs(record({ avatars: listOf(text) })))
