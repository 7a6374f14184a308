/*
 * Sends keyboard events to a drawn view and checks that its bottom padding comes and goes with
 * them.
 */
import { startHost } from '@test/startHost'
import { act, render, screen } from '@testing-library/react'
import { DeviceEventEmitter, KeyboardAvoidingView } from 'react-native'
import { expect, test } from 'vitest'

// The two Android versions lie on either side of the change: up to 6.1.99 the keyboard covers the
// page, from 6.2.0 no padding is needed.
test.each([
  ['ios', '6.8.0', '280px'],
  ['android', '6.2.0', ''],
  ['android', '6.1.99', '280px'],
] as const)('on %s %s a view keeps what the keyboard covers free: "%s"', (platform, version, free) => {
  // Comes before drawing, because the view chooses its events once, on mounting.
  startHost({ platform, version })
  render(<KeyboardAvoidingView testID="page" behavior="padding" />)
  const { style } = screen.getByTestId('page')
  const time = platform === 'ios' ? 'Will' : 'Did'
  act(() => void DeviceEventEmitter.emit(`keyboard${time}Show`, { endCoordinates: { height: 280 } }))
  expect(style.paddingBottom).toBe(free)
  act(() => void DeviceEventEmitter.emit(`keyboard${time}Hide`, {}))
  expect(style.paddingBottom).toBe('')
})
