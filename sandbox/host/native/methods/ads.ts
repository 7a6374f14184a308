/*
 * Answers the app's advertising calls with fixed device values, shake listening and downloads.
 * Shakes go through the sensors shared with the rest of the host, while the downloads belong to
 * this set of methods.
 */
import { readJson, toJson } from '@/core/host/Json'
import type { AdMethods, DownloadRequest } from '@/core/host/methods/AdMethods'
import { Downloads } from '../Downloads'
import type { HostParts } from '../HostParts'

export function adMethods({ overlays, sensors, emit }: HostParts): AdMethods {
  // Made once, outside the methods, so that successive `download_file` calls reach the same
  // object.
  const downloads = new Downloads(overlays, emit)

  return {
    getAppLaunchTimeAndSystemTime: answer =>
      answer(
        toJson({
          wx_installed: '1',
          physical_memory: '8589934592',
          hard_disk_size: '137438953472',
          country: 'CN',
          language: 'zh',
          time_zone: '28800',
          hardware_model: 'development',
        }),
      ),
    startShakeListener(react_id, adId, _sensitivity, answer) {
      sensors.waitForShake(react_id, adId)
      // This answers at once that listening has begun; it does not wait for a shake.
      answer(react_id, adId, 1)
    },
    stopShakeListener(react_id, adId, answer) {
      sensors.stopWaiting(react_id, adId)
      answer(react_id, adId, 1)
    },
    // The sample ads are here as soon as they are asked for.
    preloadAdCard() {},
    download_file: text => downloads.handle(readJson<Partial<DownloadRequest>>(text, {})),
  }
}
