import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { type MedalItem, medalItem } from '@/page/growth/medal/medals'

const statusChanged = broadcastOf({
  action: 'broadcast_to_gossip',
  tag: 'MEDAL_STATUS_CHANGE',
  from: 'rn',
  packed: true,
  data: record({ medal: medalItem }),
})

/** Tells every open page of a medal that was claimed, put on or taken off. */
export const MedalStatusBroadcast = {
  broadcastStatusChange: (medal: MedalItem) => statusChanged.send({ medal }),

  addStatusChangeListener: (callback: (medal?: MedalItem) => void) => ({
    remove: statusChanged.hear(({ medal }) => callback(medal)),
  }),
}
