/*
 * Plays the keyboard's events by hand and reads the height of `KeyboardSpacer` after each.
 */
import { startHost } from '@test/startHost'
import { act, render } from '@testing-library/react'
import { Keyboard } from 'react-native'
import { expect, test, vi } from 'vitest'
import { KeyboardSpacer } from '@/components/layout/KeyboardSpacer'

test('the spacer follows the keyboard up and down, and leaves it when it goes', () => {
  // Sets the platform before the render, because the test fires the `keyboardWill…` events, which
  // iOS sends.
  startHost({ platform: 'ios' })
  const listeners: Record<string, (event: unknown) => void> = {}
  vi.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener as (event: unknown) => void
    // Takes the listener out of the record, so that what is left there shows what was not removed.
    return { remove: () => delete listeners[name] } as never
  })
  const { container, unmount } = render(<KeyboardSpacer />)
  const height = () => getComputedStyle(container.firstElementChild as Element).height
  expect(height()).toBe('0px')

  act(() => listeners.keyboardWillShow?.({ endCoordinates: { height: 350 } }))
  // 350 less the 16 and the bottom padding, which is 34 here.
  expect(height()).toBe('300px')
  act(() => listeners.keyboardWillHide?.({}))
  expect(height()).toBe('0px')

  unmount()
  // An empty record means that the unmount removed each listener.
  expect(listeners).toEqual({})
})
