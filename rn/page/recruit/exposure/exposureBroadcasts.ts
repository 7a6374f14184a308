import { broadcastOf } from '@/core/events/broadcastOf'

export const Broadcast_ExposurePosition_Unmount = 'broadcast_ExposurePosition_Unmount'
export const Broadcast_SuperExposureJobList_Unmount = 'broadcast_SuperExposureJobList_Unmount'

/** The recruiter comes back from booking days. */
export const bookingClosed = broadcastOf({ action: Broadcast_ExposurePosition_Unmount, from: 'rn' })
/** The same from the positions to choose from. */
export const exposureListClosed = broadcastOf({ action: Broadcast_SuperExposureJobList_Unmount, from: 'rn' })
