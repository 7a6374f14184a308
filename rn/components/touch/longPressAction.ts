import type { AccessibilityActionEvent } from 'react-native'

const accessibilityActions = [{ name: 'longpress', label: '更多操作' }]

/** A long press, for those who hear the page: their screen reader offers it by name. */
export const longPressAction = <Event>(onLongPress?: (event: Event) => void) =>
  onLongPress && {
    accessibilityActions,
    onAccessibilityAction(event: AccessibilityActionEvent) {
      if (event.nativeEvent.actionName === 'longpress') onLongPress(event as Event)
    },
  }
