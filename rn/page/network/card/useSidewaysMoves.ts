import { useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'

/** While a finger moves a card aside, the list around it stands still. */
export function useSidewaysMoves(setEable?: (canScroll: boolean) => void) {
  const touch = useRef<{ pageX: number; pageY: number; isSideways?: boolean } | undefined>(undefined)

  const onTouchMove = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    // In the browser the event itself has no place.
    const [finger] = touches
    if (!finger) return
    const { pageX, pageY } = finger
    if (!touch.current) {
      touch.current = { pageX, pageY }
      return
    }
    const { current } = touch
    if (current.isSideways || Math.abs(pageX - current.pageX) <= Math.abs(pageY - current.pageY)) return
    current.isSideways = true
    setEable?.(false)
  }
  const onTouchEnd = () => {
    touch.current = undefined
  }
  // A list that takes the finger over ends the touch, too.
  return { onTouchMove, onTouchEnd, onTouchCancel: onTouchEnd }
}
