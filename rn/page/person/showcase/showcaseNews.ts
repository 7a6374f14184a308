import { broadcastOf } from '@/core/events/broadcastOf'

/** The member has changed what the profile shows of the own positions and demands. */
export const showcaseChanged = broadcastOf({ action: 'profile_showcase_update' })

/** A position was published from the list of them. */
export const showcaseJobAdded = broadcastOf({ action: 'profile_job_showcase_update' })
