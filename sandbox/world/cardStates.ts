import type { UserV3 } from '@/core/member/UserV3'
import { worldPart } from './worldPart'

/** Cards on which something is rare, by member id. */
export const cardStates = worldPart(
  () =>
    new Map<number, Partial<UserV3>>([
      // Has not told yet since when she works.
      [1001, { first_work_time: '' }],
      // The name may change once more this year.
      [1013, { update_rule: { cur_realname_update_time: 4, max_realname_update_time: 5 } }],
      // Abroad, where no province was chosen.
      [1023, { country_region: '日本', province: '日本', city: '日本' }],
    ]),
)
