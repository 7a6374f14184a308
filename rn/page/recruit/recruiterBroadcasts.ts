import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { id } from '@/core/record/values'

/** Another team is in force, or the seat was lost. */
export const teamChanged = broadcastOf({ action: 'job_rn_reload_workbench_data' })
/** The state of a position has changed by an invitation. */
export const invitationChanged = broadcastOf({ action: 'broadcast_job_change_state_invitation' })
/** A talent subscription was added, changed or deleted, on a web page. */
export const subscriptionEdited = broadcastOf({ action: 'edit_subscribe_success' })
/** The new moves of a subscription were looked at. */
export const subscriptionSeen = broadcastOf({ action: 'delete_badge_success', data: record({ id }, 'id') })
/** A group of the talent bank was added, renamed or deleted; or whom it holds has changed. */
export const talentGroupEdited = broadcastOf({ action: 'update_talent_bank_group' })
export const talentGroupFilled = broadcastOf({ action: 'group_changed' })
