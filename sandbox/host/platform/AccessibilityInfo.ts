import { AccessibilityInfo as WebInfo } from 'react-native-web'

/** The browser gives the focus only to what says that it takes it. */
export const AccessibilityInfo: typeof WebInfo = {
  ...WebInfo,
  sendAccessibilityEvent(view, event) {
    if (event !== 'focus') return
    const element = view as unknown as HTMLElement
    if (!element.hasAttribute('tabindex')) {
      element.tabIndex = -1
      // It cannot be pressed, and on the phone nothing frames it either.
      element.style.outline = 'none'
    }
    element.focus({ preventScroll: true })
  },
}
