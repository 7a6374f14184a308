import { isIOS } from '@/core/device/isIOS'
import { scriptEventOf } from '@/core/events/scriptEventOf'
import { askHost } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { checkCircleNewEntrant, getUserSubscribe } from '@/page/content/circle/api/companyCircleApi'

interface CircleModalShow {
  /** The page that asks: the modals of other open circles stay closed. */
  pageConfig: string
}

export const pushGuideShown = scriptEventOf<CircleModalShow>('company_circle_push_guide_modal_show')
export const pushGuideHidden = scriptEventOf<object>('company_circle_push_guide_modal_hide')

/** Who is new in a circle is asked for notifications, unless they come already. */
export async function isPushGuideDue(react_id: string, webcid: string) {
  if (!KeltoNative.system_push_status || (await askHost(KeltoNative.system_push_status, react_id))) return false
  const { data } = await checkCircleNewEntrant({ webcid })
  return Boolean(data?.is_show)
}

/** Whether the member can be offered news of the circle, and has not taken the offer. */
export async function isSubscribeOfferDue(pageConfig: string) {
  if (isIOS() || !KeltoNative.openSubscribeDialog) return false
  const { is_show } = await getUserSubscribe({ source: pageConfig === 'tab_page' ? 1 : 2 })
  return Boolean(is_show)
}
