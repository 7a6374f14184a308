/*
 * Drops the app's tracking calls and answers what package it runs in.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import type { TrackingMethods } from '@/core/host/methods/TrackingMethods'

/**
 * Both bundles report this text: 1.2 with code 3 would give 1.2.3.
 */
const version = `${AppConfig.version}.${AppConfig.versionCode}`

export const trackingMethods = (): TrackingMethods => ({
  // The log of all calls is the sink.
  log_v2_track_event() {},
  log() {},
  getReactPackageInfo: answer =>
    answer(toJson({ platform_bundle: version, business_bundle: { AppModule: version }, memory_page: {} })),
})
