import { use, useCallback, useEffect } from 'react'
import { type EmitterSubscription, Keyboard } from 'react-native'
import useSWR from 'swr'
import { isIOS } from '@/core/device/isIOS'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'
import { PageStateContext } from '@/core/page/PageStateContext'
import { forRun } from '@/core/storage/runMemory'
import { useEffectEvent } from '@/core/util/useEffectEvent'

/** One listener serves all who want to know: there is one keyboard. */
const keyboard = forRun(() => ({ users: new Set<(height: number) => void>(), listeners: [] as EmitterSubscription[] }))

function tell(height: number) {
  for (const take of keyboard().users) take(height)
}

function stop() {
  for (const listener of keyboard().listeners) listener.remove()
  keyboard().listeners = []
}

function listenAnew() {
  stop()
  if (keyboard().users.size === 0) return
  keyboard().listeners = isIOS()
    ? [
        Keyboard.addListener('keyboardWillShow', ({ endCoordinates }) => tell(endCoordinates.height)),
        Keyboard.addListener('keyboardWillHide', () => tell(0)),
      ]
    : [
        Keyboard.addListener('keyboardDidShow', () => KeltoNativeFeed.getKeyboardHeight?.(tell)),
        Keyboard.addListener('keyboardDidHide', () => tell(0)),
      ]
}

/**
 * How high the keyboard stands: 0 while it is hidden. All who ask share the number. `notOnAndroid` leaves it to the
 * others to find out: there the window itself makes room.
 */
export function useKeyboardHeight(notOnAndroid = false) {
  const { data: keyboard_height = 0, mutate } = useSWR<number>('add-friend-requested-keyboard-height', null)
  const setKeyboardHeight = useCallback((height: number) => void mutate(height, false), [mutate])

  const { appState } = use(PageStateContext)
  // A page beneath must not tell the one in front of a keyboard for which that has made room already.
  const hear = useEffectEvent((height: number) => {
    if (height === 0 || appState === 'running') setKeyboardHeight(height)
  })

  /** Listens anew. */
  const initEvent = useCallback(() => {
    if (isIOS() || !notOnAndroid) keyboard().users.add(hear)
    listenAnew()
  }, [notOnAndroid])

  useEffect(() => {
    initEvent()
    return () => {
      keyboard().users.delete(hear)
      if (keyboard().users.size === 0) stop()
    }
  }, [initEvent])

  return { keyboard_height, setKeyboardHeight, initEvent }
}
