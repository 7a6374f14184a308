/*
 * Creates one store for the life of the page and connects it to React. Three subscriptions bring
 * its state, the hiding state and the form's state into render, while broadcasts and chosen wishes
 * flow back into the store. The store opens dialogs through a callback, as the handles live here
 * in refs. Mounting starts the loading, and leaving first hands over what waits to be saved, then
 * closes the form.
 */
import { useEffect, useRef, useState, useSyncExternalStore } from 'react'
import type { DialogHandle } from '@/components/overlay/Dialog'
import { readRoute } from '@/core/config/routeFields'
import { broadcastOf } from '@/core/events/broadcastOf'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { ping as track } from '@/core/tracking/ping'
import { huntingChanged } from '@/page/job/jobBroadcasts'
import { useChosenWishes } from '@/page/job/preference/useChosenWishes'
import { SafeJobHuntStore } from '@/page/job/privacy/SafeJobHuntStore'
import { hidingChanged } from '@/page/job/privacy/safeHunting'

const route = record({ fr: text })

const companiesShielded = broadcastOf({ action: 'privacy_get_privacy_setting' })
const harassmentPrevented = broadcastOf({ action: 'anti_harassment_settings_update' })

/** The state of the page, kept in step with the web pages that it leads to. */
export function useSafeJobHunt() {
  const context = usePageContext()
  const { req } = context
  const update = useRef<DialogHandle>(null)
  const guide = useRef<DialogHandle>(null)
  const [openings, setOpenings] = useState(0)
  // The initializer runs once, so the store keeps the context and req of the first render.
  const [store] = useState(
    () =>
      new SafeJobHuntStore({
        context,
        fr: readRoute(req, route).fr,
        ping: (event_name, fields) => track(event_name, { req, ...fields }),
        open(dialog) {
          // Counts from the latest value, as this callback outlives the render that made it.
          setOpenings(openings => openings + 1)
          const shown = dialog === 'update' ? update : guide
          shown.current?.show()
        },
      }),
  )
  // These functions are passed bare, so they must work without their object as this. The same
  // holds for follow and addIndustry below.
  const state = useSyncExternalStore(store.subscribe, store.getState)
  const hiding = useSyncExternalStore(store.hiding.subscribe, store.hiding.getState)
  const stateData = useSyncExternalStore(store.form.subscribe, store.form.getState)

  useEffect(() => {
    store.getInitData()
    store.form.getLevelThree()
    store.form.getZhaopinConstData()
    return () => {
      // Must come before the form is closed, so that a choice left to saveSoon still gets its
      // turn.
      store.saveWaiting()
      store.form.close()
    }
  }, [store])
  useBroadcast(hidingChanged, ({ st }) => store.hiding.hear(st))
  // This broadcast carries no data that is used here, so the page's data is loaded again.
  useBroadcast(companiesShielded, () => void store.getInitData(true))
  useBroadcast(harassmentPrevented, () => void store.getInitData(true))
  useBroadcast(huntingChanged, store.form.follow)
  useChosenWishes({
    onPosition(levels, lv3_name) {
      store.form.setPositionInfo2(levels, lv3_name)
      // The position goes into the form first, so that the save finds it there.
      store.saveSoon()
    },
    onProfession: store.addIndustry,
  })
  return { store, state, hiding, stateData, openings, dialogs: { update, guide } }
}
