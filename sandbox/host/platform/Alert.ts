import type { AlertButton, AlertOptions } from 'react-native'
import { askPlatform } from './askPlatform'

const names = ['buttonPositive', 'buttonNegative', 'buttonNeutral'] as const

export const Alert = {
  /** The last button stands at the right. Android takes three. */
  alert(title?: string, message?: string, buttons: AlertButton[] = [], options: AlertOptions = {}) {
    const dialogs = askPlatform('DialogManagerAndroid')
    if (!dialogs) return

    const shown = (buttons.length > 0 ? buttons : [{ text: '确定' }]).slice(0, 3).reverse()
    const texts = Object.fromEntries(shown.map(({ text = '确定' }, index) => [names[index], text]))
    const keys = dialogs.getConstants()
    dialogs.showAlert({ title, message, cancelable: options.cancelable, ...texts }, undefined, (action, key) => {
      if (action === keys.dismissed) options.onDismiss?.()
      else (shown[names.findIndex(name => keys[name] === key)] as AlertButton | undefined)?.onPress?.()
    })
  },
}
