import { broadcastOf } from '@/core/events/broadcastOf'

/** For the web page that opened a rewarded video: the reward is granted. */
export const incentiveVideoEnd = broadcastOf<{ text: string; status?: unknown }>({ action: 'IncentiveVideoEnd' })

/** And the member has left it. */
export const closeIncentiveVideo = broadcastOf<{ text: string }>({ action: 'CloseIncentiveVideo' })
