import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

/** The followers of the true name, and of the nickname. */
export type FollowerKind = 'follow_me' | 'follow_me_community'

/** Ours until the server's own is known. */
const path = 'go_tamsk/external/v2/get_followers'

/** Whoever follows a nickname does so under their own, and has a `guid` alone. */
const follower = record({ id, guid: text, name: text, avatar: text, company: text, position: text })

export interface Follower extends Shaped<typeof follower> {}

export async function getFollowers(page: number, { type }: { type: FollowerKind }) {
  const reply = await kel_get(path, { type, page, count: 20 })
  const { followers, remain } = readAs(record({ followers: listOf(follower), remain: number }))(reply)
  return [{ list: followers, remain }, page + 1] as const
}
