import { askHost } from '@/core/host/askHost'
import { readJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'

/** What each field says when the host leaves it empty. */
const defaults = {
  wx_api_ver: '-1',
  opensdk_ver: '',
  wx_installed: '-1',
  system_update_sec: '',
  physical_memory: '0',
  hard_disk_size: '0',
  device_name_md5: '',
  country: '',
  time_zone: '',
  language: '',
  hms_ver: '',
  appstore_ver: '',
  hardware_model: '',
  boot_mark: '',
  update_mark: '',
}

/**
 * Facts about the device, for every request that may bring ads. Replaced as a whole once the host has answered: read it
 * when the request is built.
 */
// biome-ignore lint/plugin: requests take it as a record
export let adsParams: Partial<typeof defaults> = {}

export async function loadAdsParams() {
  const text = await askHost(KeltoNative.getAppLaunchTimeAndSystemTime)
  if (text === undefined) return
  const given = readJson<Partial<typeof defaults> | undefined>(text, undefined)
  adsParams = given
    ? Object.fromEntries(
        Object.entries(defaults).map(([name, value]) => [name, given[name as keyof typeof defaults] || value]),
      )
    : {}
}

loadAdsParams()
