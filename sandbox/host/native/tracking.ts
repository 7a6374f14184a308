import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import type { TrackingMethods } from '@/core/host/methods/TrackingMethods'

export const trackingMethods = (): TrackingMethods => ({
  // The log of all calls is the sink.
  log_v2_track_event() {},
  getReactPackageInfo: answer => answer(toJson({ version: AppConfig.version, versionCode: AppConfig.versionCode })),
})
