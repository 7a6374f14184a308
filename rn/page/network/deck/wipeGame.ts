import { AppConfig } from '@/core/config/AppConfig'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/network/data/serverPaths'
import { createProp } from '@/page/person/createProp'
import { completionFields } from '@/page/person/data/ProfileBasicData'
import { formatUserV3ToUInfo } from '@/page/person/data/UInfo'
import { contactCardData } from '@/page/record/person/ContactCardData'

const game = record({
  /** For members whose profile is complete. */
  can_wipe: flag,
  /** Who lies under the next card; nobody once the day's cards are wiped. */
  card: contactCardData,
  /** How many cards are left, this one among them. */
  remain: number,
  ...completionFields,
})

export interface WipeGame extends Pick<Shaped<typeof game>, 'can_wipe' | 'card' | 'remain'> {
  grade: ReturnType<typeof createProp>
}

/** The next card. `wiped` names who lay under the last one. */
export async function getWipeGame(query: { wiped?: number | string }): Promise<WipeGame> {
  const [reply, user] = await Promise.all([
    kel_get(serverPaths.cardWipe, query, AppConfig.node).then(readAs(game)),
    getMyInfoPromise('CardWipePage'),
  ])
  const { profile_completion, profile_completion_context, ...rest } = reply
  const uinfo = formatUserV3ToUInfo(null, user)
  return { ...rest, grade: createProp({ uinfo, profileCompletion: profile_completion, profile_completion_context }) }
}

export const getOrbitAvatars = () =>
  kel_get(serverPaths.orbitAvatars, null, AppConfig.node).then(readAs(record({ avatars: listOf(text) })))
