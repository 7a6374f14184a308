import { useCallback, useEffect, useRef } from 'react'
import { type EmitterSubscription, Keyboard } from 'react-native'
import useSWR from 'swr'
import { isIOS } from '@/core/device/isIOS'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'

/**
 * How high the keyboard stands: 0 while it is hidden. All who ask share the number. `notOnAndroid` leaves it to the
 * others to find out: there the window itself makes room.
 */
export function useKeyboardHeight(notOnAndroid = false) {
  const { data: keyboard_height = 0, mutate } = useSWR<number>('add-friend-requested-keyboard-height', null)
  const listeners = useRef<EmitterSubscription[]>([])

  const setKeyboardHeight = useCallback((height: number) => void mutate(height, false), [mutate])

  const stop = useCallback(() => {
    for (const listener of listeners.current) listener.remove()
    listeners.current = []
  }, [])

  /** Listens anew. */
  const initEvent = useCallback(() => {
    stop()
    if (isIOS()) {
      listeners.current = [
        Keyboard.addListener('keyboardWillShow', ({ endCoordinates }) => setKeyboardHeight(endCoordinates.height)),
        Keyboard.addListener('keyboardWillHide', () => setKeyboardHeight(0)),
      ]
    } else if (!notOnAndroid) {
      listeners.current = [
        Keyboard.addListener('keyboardDidShow', () => KeltoNativeFeed.getKeyboardHeight?.(setKeyboardHeight)),
        Keyboard.addListener('keyboardDidHide', () => setKeyboardHeight(0)),
      ]
    }
  }, [notOnAndroid, setKeyboardHeight, stop])

  useEffect(() => {
    initEvent()
    return stop
  }, [initEvent, stop])

  return { keyboard_height, setKeyboardHeight, initEvent }
}
