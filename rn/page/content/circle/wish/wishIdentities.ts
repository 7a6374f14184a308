import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { getGlobalConfig } from '@/core/storage/hostConfig'

const identity = record({ username_type: number, name: text }, 'username_type')

/** A name under which the member may write. */
interface WishIdentity extends Shaped<typeof identity> {}

export interface WishIdentities {
  real?: WishIdentity
  gossip?: WishIdentity
}

const identities = listOf(identity)

/** What the deployment offers in circles; nothing when it does not say. */
export async function getWishIdentities(): Promise<WishIdentities | undefined> {
  const { data } = await getGlobalConfig<{ circles_pub_usernames?: unknown }>('gossip_config')
  const offered = identities(data?.circles_pub_usernames)
  const ofType = (type: number) => offered?.find(({ username_type }) => username_type === type)
  return offered && { real: ofType(6), gossip: ofType(1) }
}
