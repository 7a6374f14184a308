/*
 * Makes the function with which a preference form reports its events, adding the same fields about
 * the form and its route to each. The form's state is read when an event is sent, not when the
 * function is made, so a report carries the values of that moment.
 */
import { readRoute } from '@/core/config/routeFields'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { type JobPing, ping } from '@/page/job/jobPing'
import type { PreferenceForm } from '@/page/job/preference/PreferenceForm'

const route = record({ fr: text, guideType: text, huntStateId: number })

export const itemClicked = 'job_set_hunting_form_item_click'

/** How the forms of a preference record. */
export const preferencePing =
  (req: RouteRecord, form: PreferenceForm): JobPing =>
  (event_name, fields) => {
    const { hunt_state, jobHuntingStateInfo, popupStatus, originJobWantedSettings } = form.getState()
    const { fr = '', guideType = '', huntStateId = 0 } = readRoute(req, route)
    // The state chosen in the form goes before the one from the route, and an id of 0 falls
    // through to it. `fields` comes last, so an event can override any of the common values.
    ping(event_name, {
      req,
      fr,
      guideType,
      hunt_state_id: hunt_state?.id || huntStateId,
      feature_tag: 220309,
      jobHuntingStateInfo,
      popup_status: popupStatus,
      is_new_hunt: originJobWantedSettings && 1,
      exp_info_optimize_v1: '1',
      ...fields,
    })
  }
