import type { RouteRecord } from '@/core/page/RouteRecord'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'

/** What a profile shows, or the properties of a part that carry the same fields. */
export interface ProfileProps extends ProfileBasicData {}

/** A tracking record of the caller's. */
export interface PingParams {
  event_name?: string
  [field: string]: unknown
}

export interface OnProfile {
  basicData?: ProfileProps
  pingParams?: PingParams
}

export interface OnRoute extends OnProfile {
  req?: Partial<RouteRecord>
}
