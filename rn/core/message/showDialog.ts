import { Alert } from 'react-native'
import { hostDid } from '@/core/host/hostDid'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { currentPage } from '@/core/page/currentPage'
import { compareVersion } from '@/core/version/compareVersion'

export interface DialogButton {
  text: string
  style?: 'cancel' | 'default'
  onPress?: () => void
}

const nothing = () => {}

/** The host's dialog, with the platform's alert on hosts that lack it. It takes two buttons: left, then right. */
export function showDialog(
  title: string,
  message: string,
  buttons?: DialogButton[],
  /** The back button and a tap beside it close it. */
  cancelable = false,
  list: unknown[] = [],
) {
  const [left, right] = buttons ?? []
  const answers = [left?.text ?? '', right?.text ?? '', left?.onPress ?? nothing, right?.onPress ?? nothing] as const
  const hasHostDialog = compareVersion(currentPage.auth_info.version, '5.0.0') > 0

  const listText = Array.isArray(list) && list.length > 0 ? toJson(list) : ''
  const isShown =
    hasHostDialog &&
    ((title && list && hostDid(KeltoNative.dialog_v5_a, title, message, listText, Boolean(cancelable), ...answers)) ||
      hostDid(KeltoNative.dialog_v5_c, message, Boolean(cancelable), ...answers))
  // Without a list the platform adds a button of its own; an empty one is taken at its word, and nothing closes the alert.
  if (!isShown) Alert.alert(title, message, buttons?.length ? buttons : undefined)
}
