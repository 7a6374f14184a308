import type { RouteRecord } from '@/core/page/RouteRecord'
import { ping } from '@/core/tracking/ping'
import type { CardAction } from '@/page/network/track/CardAction'

interface CardRecord {
  action: CardAction
  from?: string
  req?: Partial<RouteRecord>
  /** Whose card it is. */
  contact_uid?: number | string
  /** The recommendation that brought the person. */
  rea_id?: number | string
  position?: number
  cmf_count?: number
  lock?: unknown
  [field: string]: unknown
}

/** One record of what was done with a person's card. */
export const cardTrack = (record: CardRecord) => ping('network_card_track', record)
