import { broadcastOf } from '@/core/events/broadcastOf'
import { formatPagePathGlobalInfoChange } from '@/core/events/pageSwitch'

/** For the web page that opened a rewarded video: the reward is granted. */
export const incentiveVideoEnd = broadcastOf<{ text: string; status?: unknown }>({ action: 'IncentiveVideoEnd' })

/** And the member has left it. */
export const closeIncentiveVideo = broadcastOf<{ text: string }>({ action: 'CloseIncentiveVideo' })

/** The member moved from page to page. */
export const pageChanged = broadcastOf({ action: 'global_info_changed', data: formatPagePathGlobalInfoChange })
