import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'

/** The member may now publish for other companies too. */
export const hunterApplied = broadcastOf({
  action: 'broadcast_pub_job_apply_hunter',
  data: record({ is_hunter: number }, 'is_hunter'),
})
