import type { AlertButton, AlertOptions } from 'react-native'
import { askPlatform } from './askPlatform'

const names = ['buttonPositive', 'buttonNegative', 'buttonNeutral'] as const

export const Alert = {
  /** The last button stands at the right. Android takes three, and adds one of its own when it is given no list. */
  alert(title?: string, message?: string, buttons: AlertButton[] = [{ text: '确定' }], options: AlertOptions = {}) {
    const dialogs = askPlatform('DialogManagerAndroid')
    if (!dialogs) return

    const shown = buttons.slice(0, 3).reverse()
    const texts = Object.fromEntries(shown.map(({ text = '确定' }, index) => [names[index], text]))
    const keys = dialogs.getConstants()
    const { cancelable = false, onDismiss } = options
    dialogs.showAlert({ title, message, cancelable, ...texts }, undefined, (action, key) => {
      if (action === keys.dismissed) onDismiss?.()
      else shown[names.findIndex(name => keys[name] === key)]?.onPress?.()
    })
  },
}
