/*
 * Maps the native modules that React Native looks up on Android onto the host's own parts. The
 * back button and the status bar act on the page stack, while alerts, toasts and outside links
 * become overlays. Answers go back through the callbacks and promises that React Native passes or
 * awaits.
 */
import type { HostParts } from './HostParts'
import { showOutcomes } from './showOutcomes'

interface AlertTexts {
  title?: string
  message?: string
  cancelable?: boolean
  buttonNeutral?: string
  buttonNegative?: string
  buttonPositive?: string
}

/**
 * Android's own numbers for dialog buttons, which the app gets back on a press. The order of the
 * keys is also the order of the buttons in the dialog.
 */
const buttons = { buttonNeutral: -3, buttonNegative: -2, buttonPositive: -1 } as const

/** The platform's own modules, under the names and with the constants by which React Native asks for them. */
export const platformModules = ({ pages, overlays }: HostParts) => ({
  DeviceEventManager: {
    /** The app had no use for the back button. */
    invokeDefaultBackPressHandler: () => pages.close(),
  },

  DialogManagerAndroid: {
    getConstants: () => ({ ...buttons, buttonClicked: 'buttonClicked', dismissed: 'dismissed' }),
    showAlert(texts: AlertTexts, _onError: unknown, onAction: (action: string, button?: number) => void) {
      // A missing cancelable counts as false, so such a dialog must be answered.
      const { title = '', message = '', cancelable } = texts
      overlays.show({
        kind: 'dialog',
        title,
        message,
        mustAnswer: !cancelable,
        buttons: (Object.keys(buttons) as (keyof typeof buttons)[])
          .filter(name => texts[name])
          .map(name => ({ text: texts[name] ?? '', onPress: () => onAction('buttonClicked', buttons[name]) })),
        onCancel: () => onAction('dismissed'),
      })
    },
  },

  ToastAndroid: {
    getConstants: () => ({ SHORT: 0, LONG: 1, TOP: 49, BOTTOM: 81, CENTER: 17 }),
    // The duration is not used, nor are gravity and offsets in the two methods below, so all three
    // show the same toast.
    show: (text: string) => overlays.set({ toast: { text } }),
    showWithGravity: (text: string) => overlays.set({ toast: { text } }),
    showWithGravityAndOffset: (text: string) => overlays.set({ toast: { text } }),
  },

  StatusBarManager: {
    getConstants: () => ({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 }),
    // The style is kept on the page in front, not for the phone as a whole. Only 'light-content'
    // makes light false; a call without a style makes it true.
    setStyle: (style?: string) => pages.change(pages.front?.react_id, { light: style !== 'light-content' }),
    setColor() {},
    setTranslucent() {},
    setHidden() {},
  },

  IntentAndroid: {
    canOpenURL: async () => true,
    getInitialURL: async () => null,
    // The promise stays pending until an outcome is picked. Cancelling rejects it just as a
    // failure does.
    openURL: (url: string) =>
      new Promise<void>((resolve, reject) =>
        showOutcomes(overlays, '打开其他应用', url, outcome =>
          outcome === 'success' ? resolve() : reject(new Error(`Could not open URL '${url}'`)),
        ),
      ),
  },
})
