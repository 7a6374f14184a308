import type { Json } from '@/core/host/Json'

/** The versions of the script bundles, by name. */
export interface PackageInfo {
  business_bundle?: Record<string, string>
  memory_page?: Record<string, string>
  platform_bundle?: string
}

export interface TrackingMethods {
  log_v2_track_event: (event: string, fields: Json<object>) => void
  /** A page's timing or failure, for the host's own log. */
  log: (record: Json<object>, flag: boolean) => void
  getReactPackageInfo: (answer: (text: Json<PackageInfo>) => void) => void
}
