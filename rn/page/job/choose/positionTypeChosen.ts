import { broadcastOf } from '@/core/events/broadcastOf'

interface Chosen {
  /** The category itself, or the names on the way to what a search has found. Without it, one was guessed. */
  position_type?: object
  searchState?: { isSeach: boolean; lv3_name?: string }
}

/** Names nobody: the page that has asked is the one that hears it. */
export const positionTypeChosen = broadcastOf<Chosen>({ action: 'broadcast_position_type' })
