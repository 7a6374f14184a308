import type { HuntingPreference } from '@/page/job/HuntingPreference'

/** In seconds: 90 days. */
const oldAge = 7_776_000

/** Why the member is asked for the state of the search: 1 and 2 are the server's reasons, 3 is the state's age. */
export function reasonToAsk({
  entrance_tip_type,
  hunt_state_uptime,
}: HuntingPreference['job_hunting_entrance_enhanced'] = {}) {
  if (entrance_tip_type === 1 || entrance_tip_type === 2) return entrance_tip_type
  const isOld = Boolean(hunt_state_uptime) && Math.floor(Date.now() / 1000) - Number(hunt_state_uptime) > oldAge
  return isOld ? 3 : undefined
}
