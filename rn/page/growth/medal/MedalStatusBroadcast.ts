import { medalChanged } from '@/core/events/medalChanged'
import type { MedalItem } from '@/core/member/medalItem'
import { noteMedal } from '@/core/member/useOwnMedal'

/** Tells every open page of a medal that was claimed, put on or taken off. */
export const MedalStatusBroadcast = {
  broadcastStatusChange(medal: MedalItem) {
    // Names that are out of sight hear nothing.
    noteMedal(medal)
    medalChanged.send({ medal })
  },

  addStatusChangeListener: (callback: (medal?: MedalItem) => void) => ({
    remove: medalChanged.hear(({ medal }) => callback(medal)),
  }),
}
