import { type Choice, isProfessionValid } from '@/core/member/professionPath'
import type { UserV3 } from '@/core/member/UserV3'
import type { NetworkRecommendTabKey } from '@/page/network/networkTabs'

/** What a member's record must say for the server to find such people. */
const sources: Partial<Record<NetworkRecommendTabKey, (user: UserV3) => boolean>> = {
  colleagues: ({ work_exp = [] }) => work_exp.length > 0,
  schoolmates: ({ education = [] }) => education.length > 0,
  hometown: ({ ht_province, ht_city }) => Boolean(ht_province || ht_city),
  major: ({ profession2, profession }) => isProfessionValid(profession2, profession as Choice),
}

/** Whether the member's own record lacks what the tab goes by. Until it is known, nothing is missed. */
export const lacksInfo = (tab: NetworkRecommendTabKey, user: UserV3) =>
  user.id !== undefined && sources[tab]?.(user) === false
