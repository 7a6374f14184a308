import { Alert } from 'react-native'
import { hostAsked } from '@/core/host/hostAsked'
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

type Dialog = Parameters<typeof showDialog>

/**
 * The host's dialog, with the platform's alert on hosts that lack it. It takes two buttons: left, then right. The same one
 * twice in haste is shown once, and answers whoever asked first.
 */
export function showDialog(
  title: string,
  message: string,
  buttons?: DialogButton[],
  /** The back button and a tap beside it close it. */
  cancelable = false,
  list: unknown[] = [],
) {
  show(title, message, buttons, cancelable, list)
}

/** Whether the member agrees. Asked again in haste, it is a no: the first one has the answer. */
export const isAgreed = (title: string, message: string, yes = '确定') =>
  new Promise<boolean>(answer => {
    const buttons: DialogButton[] = [
      { text: '取消', style: 'cancel', onPress: () => answer(false) },
      { text: yes, onPress: () => answer(true) },
    ]
    if (show(title, message, buttons) === 'again') answer(false)
  })

function show(...[title, message, buttons, cancelable = false, list = []]: Dialog) {
  const [left, right] = buttons ?? []
  const answers = [left?.text ?? '', right?.text ?? '', left?.onPress ?? nothing, right?.onPress ?? nothing] as const
  const hasHostDialog = compareVersion(currentPage.auth_info.version, '5.0.0') > 0

  const listText = Array.isArray(list) && list.length > 0 ? toJson(list) : ''
  const isShown =
    hasHostDialog &&
    ((title && list && hostAsked(KeltoNative.dialog_v5_a, title, message, listText, Boolean(cancelable), ...answers)) ||
      hostAsked(KeltoNative.dialog_v5_c, message, Boolean(cancelable), ...answers))
  // Without a list the platform adds a button of its own; an empty one is taken at its word, and nothing closes the alert.
  if (!isShown) Alert.alert(title, message, buttons?.length ? buttons : undefined)
  return isShown
}
