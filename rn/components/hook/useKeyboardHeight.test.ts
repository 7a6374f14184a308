/*
 * Checks that the users of the hook share one listener and one height, and which of them may set
 * it. Keyboard events are emitted by hand, and the host's answer is a function that replies 300 at
 * once. The events are those the hook listens to off iOS, where it has to ask the host for the
 * height.
 */
import { inPage } from '@test/inPage'
import { act, renderHook } from '@testing-library/react'
import { createElement, type ReactNode } from 'react'
import { DeviceEventEmitter, NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { useKeyboardHeight } from '@/components/hook/useKeyboardHeight'
import { PageStateContext } from '@/core/page/PageStateContext'

test('the host is asked once for all who want to know, and for those who stay when others leave', async () => {
  const ask = vi.fn((answer: (height: number) => void) => answer(300))
  NativeModules.KeltoNativeFeed.getKeyboardHeight = ask
  const open = (notOnAndroid?: boolean) => renderHook(() => useKeyboardHeight(notOnAndroid), { wrapper: inPage() })
  const first = open()
  const second = open()
  // Has opted out of listening, yet it reads 300 below, because the height is shared.
  const silent = open(true)
  const tell = (event: string) => act(async () => void DeviceEventEmitter.emit(event, {}))

  await tell('keyboardDidShow')
  // Two users listen by now; a listener for each would have asked twice.
  expect(ask).toHaveBeenCalledTimes(1)
  expect([first, second, silent].map(({ result }) => result.current.keyboard_height)).toEqual([300, 300, 300])

  await tell('keyboardDidHide')
  second.unmount()
  silent.unmount()
  // The one left must still be served, which makes the second question to the host.
  await tell('keyboardDidShow')
  expect(first.result.current.keyboard_height).toBe(300)
  first.unmount()
  // With the last user gone the listeners are removed, so this showing adds no third question.
  await tell('keyboardDidShow')
  expect(ask).toHaveBeenCalledTimes(2)
})

test('where the window makes room by itself, a page beneath adds none', async () => {
  NativeModules.KeltoNativeFeed.getKeyboardHeight = (answer: (height: number) => void) => answer(300)
  // A paused page still listens, but it passes on only a height of 0.
  const beneath = ({ children }: { children: ReactNode }) =>
    createElement(PageStateContext, { value: { appState: 'paused', appearKey: 0 } }, children)
  renderHook(() => useKeyboardHeight(), { wrapper: beneath })
  // This one does not listen, so nobody stores the 300 and the height stays 0.
  const inFront = renderHook(() => useKeyboardHeight(true), { wrapper: inPage() })
  await act(async () => void DeviceEventEmitter.emit('keyboardDidShow', {}))
  expect(inFront.result.current.keyboard_height).toBe(0)
})
