/*
 * Turns broadcasts into calls on the store while the page is mounted. A saved status goes to one
 * job, and a preference update is applied as it came or, lacking its data, answered with a fresh
 * init.
 */
import { useEffect } from 'react'
import { addBroadcastListener } from '@/core/events/addBroadcastListener'
import { flag } from '@/core/record/values'
import type { CampusRecruitStore } from '@/page/job/campus/CampusRecruitStore'
import {
  CAMPUS_PREFERENCE_UPDATED_EVENT,
  CAMPUS_SAVED_UPDATED_EVENT,
  decodeCampusBroadcastEvent,
} from '@/page/job/campus/campusEvents'

/** Keeps the page in step with what the student does on others. */
export function useCampusNews(store: CampusRecruitStore) {
  useEffect(() => {
    const hear = (event: unknown) => {
      // An event that decodes to nothing leaves action undefined and matches neither branch, while
      // an empty action counts as a preference update.
      const { action, data = {} } = decodeCampusBroadcastEvent(event) ?? {}
      if (action === CAMPUS_SAVED_UPDATED_EVENT) {
        if (data.jid) store.applyExternalSavedStatus(data.jid, Boolean(flag(data.saved)))
      } else if (action === '' || action === CAMPUS_PREFERENCE_UPDATED_EVENT) {
        // Applying needs both parts; with one of them alone the page takes the init path.
        if (data.preference && data.profile) return void store.applyExternalPreference(data.preference, data.profile)
        store.setPageEntryType('back')
        store.init()
      }
    }
    const listeners = [addBroadcastListener(hear), addBroadcastListener(hear, CAMPUS_PREFERENCE_UPDATED_EVENT)]
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [store])
}
