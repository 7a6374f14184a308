import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { ping } from '@/core/tracking/ping'

/** Where members pay to be seen by more people. */
export function openExposureShop(sence: string) {
  ping('exp_banner', { action: 'click', sence })
  openNodePage('n/platform/buy-profile-exp', { target_type: 1, fr: sence }, { data: '' })
}
