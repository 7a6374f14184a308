import { hearAll } from '@/core/events/broadcastOf'
import { hasSeat } from '@/core/request/hasSeat'
import { positionsChanged } from '@/page/recruit/positionsChanged'
import { invitationChanged, subscriptionEdited, teamChanged } from '@/page/recruit/recruiterBroadcasts'

export interface Reload {
  /** What was chosen belongs to the team before. */
  isNewTeam?: boolean
  /** Subscriptions have changed, or all. */
  subscriptions?: boolean
  /** Positions have changed, or all. */
  positions?: boolean
}

/** They are sent one after another. */
const burst = 50

/**
 * Tells a page of the workbench when it is to load anew: once for messages of one moment, and only while there is a seat.
 * Answers how to stop.
 */
export function hearReloads(reload: (changed: Reload) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined
  let changed: Reload = {}
  let isOpen = true

  const tell = async () => {
    const told = changed
    timer = undefined
    changed = {}
    if ((await hasSeat()) && isOpen) reload(told)
  }
  const note = (news: Reload) => () => {
    Object.assign(changed, news)
    timer ??= setTimeout(tell, burst)
  }
  return hearAll(
    positionsChanged.hear(note({ positions: true })),
    invitationChanged.hear(note({ positions: true })),
    subscriptionEdited.hear(note({ subscriptions: true })),
    teamChanged.hear(note({ positions: true, subscriptions: true, isNewTeam: true })),
    () => {
      isOpen = false
      clearTimeout(timer)
    },
  )
}
