import { broadcastOf } from '@/core/events/broadcastOf'
import { EVENT_GOSSIP_REFRESH_CIRCLE } from '@/core/events/eventNames'
import { hostEventOf } from '@/core/events/hostEventOf'
import { scriptEventOf } from '@/core/events/scriptEventOf'
import { record } from '@/core/record/record'

/** The tab of the host in which circles stand. */
export const circleTab = 700

/** The member has left a post that shows only for a while: its content has to go from the lists. */
export const circleOutdated = scriptEventOf(EVENT_GOSSIP_REFRESH_CIRCLE)

/** The host's publish button was tapped while a circle is in front. */
export const circlePublishAsked = hostEventOf('rn_launch_circle_pub', record({}))

/** The member has asked to be verified for a circle, on a web page. */
export const circleJudged = broadcastOf({ action: 'company_circle_judge_applied' })
