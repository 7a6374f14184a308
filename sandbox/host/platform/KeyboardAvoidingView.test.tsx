import { startHost } from '@test/startHost'
import { act, render, screen } from '@testing-library/react'
import { DeviceEventEmitter, KeyboardAvoidingView } from 'react-native'
import { expect, test } from 'vitest'

test.each([
  ['ios', '280px'],
  ['android', ''],
] as const)('on %s a view keeps what the keyboard covers free: "%s"', (platform, free) => {
  startHost({ platform })
  render(<KeyboardAvoidingView testID="page" behavior="padding" />)
  const { style } = screen.getByTestId('page')
  act(() => void DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { height: 280 } }))
  expect(style.paddingBottom).toBe(free)
  act(() => void DeviceEventEmitter.emit('keyboardWillHide', {}))
  expect(style.paddingBottom).toBe('')
})
