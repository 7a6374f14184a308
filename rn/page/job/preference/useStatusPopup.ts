/*
 * Opens the popup that asks for the state of the search, and records that it was shown. A tap
 * calls showStatusPop directly; initShowStatusPopup first needs a reason from the form, then the
 * consent of the server. The page must render the popup with popupRef, or nothing opens.
 */
import { useRef } from 'react'
import { toJson } from '@/core/host/Json'
import { usePageContext } from '@/core/page/PageContext'
import type { JobHuntingStatusPopupHandle } from '@/page/job/hunting/JobHuntingStatusPopup'
import { getAutoPopup } from '@/page/job/huntingPreferenceApi'
import type { JobPing } from '@/page/job/jobPing'
import type { PreferenceForm } from '@/page/job/preference/PreferenceForm'
import { reasonToAsk } from '@/page/job/preference/reasonToAsk'
import { updateTimeFlags } from '@/page/job/updateTimeFlags'

/** The question for the state of the search: at a tap, or by itself when the state is missing or old. */
export function useStatusPopup(form: PreferenceForm, ping: JobPing) {
  const page = usePageContext()
  const popupRef = useRef<JobHuntingStatusPopupHandle>(null)

  // Set by both ways of opening. The member may tap while getAutoPopup is under way, and must then
  // not be asked twice.
  const wasShown = useRef(false)

  const showStatusPop = async () => {
    wasShown.current = true
    const { id, value } = form.getState().hunt_state ?? {}
    const popupForceSelectIdAndVal = { selectionStateId: id, selectionStateVal: value }
    const isOpen = await popupRef.current?.changeHunting({ popupForceSelectIdAndVal })
    if (isOpen) ping('candidate_set_hunting_popup_show', { show_popup: true })
  }

  const initShowStatusPopup = async () => {
    const popupStatus = reasonToAsk(form.getState().jobHuntingStateInfo)
    if (!popupStatus) return
    form.update({ popupStatus })
    const { isShowPopup, timesInfo, currentValue } = await getAutoPopup().catch(
      (): Awaited<ReturnType<typeof getAutoPopup>> => ({}),
    )
    // A failed request gives an empty object, so it ends here without a message.
    if (!isShowPopup || wasShown.current) return
    showStatusPop()
    // Time and number of this showing, joined by a comma: a num of 2 gives an ending of ",3", no
    // timesInfo gives ",1".
    const job_hunting_popup = `${Date.now()},${(timesInfo?.num ?? 0) + 1}`
    updateTimeFlags('accessPositionDetails', page, { customValue: toJson({ ...currentValue, job_hunting_popup }) })
  }
  return { popupRef, showStatusPop, initShowStatusPopup }
}
