import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { huntState } from '@/page/job/HuntingPreference'
import { huntStateOption } from '@/page/job/hunting/HuntStateOption'

const huntStates = record({
  hunt_state_meta: listOf(huntStateOption),
  user_info: record({ name: text }),
  hunt_state: huntState,
})

/** How open the member is for other work, and could be. */
export interface HuntStates extends Shaped<typeof huntStates> {}

/** Each path answers some of it. */
export const getHuntStates = (path: string): Promise<HuntStates> =>
  kel_get(path, { incoherent_meta: 1, configurable: 1 }).then(readAs(huntStates))

export const guidanceStep1 = 'job/v3/preference/opportunity/guidance_step_1'
export const storedState = 'job/v3/preference/opportunity/info_v2'
