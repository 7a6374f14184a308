/*
 * Holds one PreferenceForm for the life of the page, redraws the page on its changes and starts
 * loading it after mounting. What the rows change goes through updateStateData into the form, and
 * save sends it from there. The rows get the form's state and the means to change it in one
 * object, items, so that page and rows work on the same form.
 */
import { useEffect, useRef, useState, useSyncExternalStore } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useSending } from '@/core/form/useSending'
import { toJson } from '@/core/host/Json'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { huntingChanged } from '@/page/job/jobBroadcasts'
import type { LocalSelectDialogHandle } from '@/page/job/preference/LocalSelectDialog'
import { PreferenceForm } from '@/page/job/preference/PreferenceForm'
import type { UpdateStateData } from '@/page/job/preference/PreferenceState'
import { itemClicked, preferencePing } from '@/page/job/preference/preferencePing'

interface Options {
  /** The first load has ended, whatever came of it. */
  onLoaded?: () => void
  saveModeExp?: string
  onSaved: (hunt_state?: number) => unknown
}

/** What pages have in common on which a member says what work is looked for. */
export function usePreferenceForm({ onLoaded, saveModeExp, onSaved }: Options) {
  const { req } = usePageContext()
  const [form] = useState(() => new PreferenceForm())
  const stateData = useSyncExternalStore(form.subscribe, form.getState)
  const [ping] = useState(() => preferencePing(req, form))
  const localSelectDialogRef = useRef<LocalSelectDialogHandle>(null)

  const begin = useEffectEvent(async () => {
    await form.load().catch(toast_error_handler)
    // The record says why the member is asked for more.
    onLoaded?.()
    // Read from the form, because stateData in this closure still dates from the render before the
    // load.
    const { originJobWantedSettings } = form.getState()
    ping('job_set_hunting_show', originJobWantedSettings && { res_info: toJson(originJobWantedSettings) })
  })
  useEffect(() => {
    begin()
    form.getLevelThree()
    form.getZhaopinConstData()
    // The form never changes, so the effect is not repeated by later renders and the form stays
    // open until the page goes.
    return form.close
  }, [form])
  useBroadcast(huntingChanged, form.follow)

  // Either argument may be missing: a tap can be recorded without a change, and a change made
  // without a record.
  const updateStateData: UpdateStateData = (change, tracked) => {
    if (tracked) ping(itemClicked, tracked)
    if (change) form.update(change)
  }
  // When form.save yields nothing truthy, onSaved is not called and the page stays. The state of
  // the search is read after saving, so onSaved gets its latest id.
  const { isSending, send: save } = useSending(async () => {
    if (await form.save(saveModeExp)) await onSaved(form.getState().hunt_state?.id)
  })
  return {
    form,
    ping,
    isChanged: form.checkHuntingChanged(),
    isSending,
    save,
    /** For the rows. */
    items: {
      stateData,
      updateStateData,
      ping,
      localSelectDialogRef,
      getZhaopinConstData: form.getZhaopinConstData,
      removeExpectIndustry: form.removeExpectIndustry,
    },
  }
}
