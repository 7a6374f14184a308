import { readRoute } from '@/core/config/routeFields'
import { isIOS } from '@/core/device/isIOS'
import { readJson, toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openRNPage as openPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { id } from '@/core/record/values'
import { finishCurrentStep } from '@/core/share/workflow'
import { trackEvent } from '@/core/tracking/trackEvent'
import { compareVersion } from '@/core/version/compareVersion'

// What the host does during a sign-up. It owns the account, the way from step to step, and the login.

interface Registered {
  /** "ok" once the host has it. */
  result?: string
}

/** Hands over what the newcomer has entered. The callback hears of a refusal too, and then tells the member. */
export function register(fields: { infos: object }, callback: (answer: Registered) => void) {
  const send = KeltoNative.register ?? KeltoNative.user_register
  if (send) send(toJson(fields), text => callback(readJson<Registered>(text, {})))
  else callback({})
}

const route = record({ uid: id })

export const registerPing = ({ req }: Pick<PageContextValue, 'req'>, event: string, fields: object = {}) =>
  trackEvent(event, { ...fields, user_uid: readRoute(req, route).uid ?? 0 })

export const openRNPage = (component: string, fields: object = {}) => openPage(null, component, fields)

/** Leaves the sign-up: the newcomer looks around first. */
export const enterRegisterBrowse = (react_id: string) => finishCurrentStep(react_id, { flowAction: 'enter_browse' })

/** Whether the first step offers to log out. */
export const isShowRegisterFirstTimeTipLogoutBtn = (version?: string) =>
  Boolean(version) && (!isIOS() || (compareVersion(version, '6.6.92') >= 0 && Boolean(KeltoNative.forceLogout)))

export function forceLogout(react_id: string) {
  if (isIOS()) return KeltoNative.forceLogout?.()
  KeltoNative.close?.()
  setTimeout(() => KeltoNative.logout?.())
  setTimeout(() => KeltoNative.close_self?.(react_id), 200)
}
