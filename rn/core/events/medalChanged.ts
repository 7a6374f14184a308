import { broadcastOf } from '@/core/events/broadcastOf'
import { medalItem } from '@/core/member/medalItem'
import { record } from '@/core/record/record'

/** The member has claimed a medal, put one on or taken it off. */
export const medalChanged = broadcastOf({
  action: 'broadcast_to_gossip',
  tag: 'MEDAL_STATUS_CHANGE',
  from: 'rn',
  packed: true,
  data: record({ medal: medalItem }),
})
