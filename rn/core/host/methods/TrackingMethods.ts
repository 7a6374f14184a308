import type { Json } from '@/core/host/Json'

export interface TrackingMethods {
  log_v2_track_event: (event: string, fields: Json<object>) => void
  getReactPackageInfo: (answer: (text: Json<object>) => void) => void
}
