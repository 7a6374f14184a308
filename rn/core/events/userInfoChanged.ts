import { broadcastOf } from '@/core/events/broadcastOf'
import { readUserV3 } from '@/core/member/UserV3'

/** The host has a newer record of the member, and tells all of it. */
export const userInfoChanged = broadcastOf({ action: 'User_Info_Changed', data: readUserV3 })

/** A page where the member edits the basic information has saved it. */
export const basicInfoChanged = broadcastOf({ action: 'broadcast_userinfo_change' })
