import { networkModule } from '@/core/device/networkModule'

/** Whether the phone is on a Wi-Fi. A host without the platform's network module cannot tell. */
export async function isOnWifi() {
  try {
    return (await (await networkModule()).fetch()).type === 'wifi'
  } catch {
    return false
  }
}
