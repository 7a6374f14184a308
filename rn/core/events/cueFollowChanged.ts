import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { id, number, text } from '@/core/record/values'

/** The member follows somebody's posts, or no longer does. */
export const cueFollowChanged = broadcastOf({
  tag: 'cube_follow_status_change',
  from: 'rn',
  data: record({ react_id: text, followed: number, cue_id: id }, 'cue_id'),
})
