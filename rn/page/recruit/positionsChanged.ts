import { broadcastOf } from '@/core/events/broadcastOf'

/** A position was published, changed, closed or deleted. */
export const positionsChanged = broadcastOf({ action: 'publish_job_state' })
