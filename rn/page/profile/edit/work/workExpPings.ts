/*
 * Makes senders bound to one event name, which a field called event_name would override.
 */
import { ping_profile } from '@/core/tracking/ping'

const recordOf =
  (event_name: string) =>
  (fields: object = {}) =>
    ping_profile({ event_name, ...fields })

export const updateWorkExpShowPing = recordOf('profile_edit_work_exp_show')
export const updateWorkExpSavePing = recordOf('profile_edit_work_exp_save_click')
