import { fireEvent, render, renderHook, screen } from '@testing-library/react'
import { type AccessibilityActionEvent, type TouchableOpacityProps, View } from 'react-native'
import { expect, test, vi } from 'vitest'
import { KTTouchableOpacity, useTouchableProps } from '@/components/touch/KTTouchableOpacity'
import { TapListener } from '@/core/exposure/TapListener'

test('a press within the throttle is none, to the handler and to the tracker around', () => {
  vi.useFakeTimers()
  const onTap = vi.fn()
  const onPress = vi.fn()
  render(
    <TapListener onTap={onTap}>
      <View>
        <KTTouchableOpacity pressThrottle={800} onPress={onPress} />
      </View>
    </TapListener>,
  )
  for (const pause of [300, 600, 0]) {
    fireEvent.click(screen.getByRole('button'))
    vi.advanceTimersByTime(pause)
  }
  expect([onPress.mock.calls.length, onTap.mock.calls.length]).toEqual([2, 2])
})

test('a screen reader offers what a long press does', () => {
  const onLongPress = vi.fn()
  const { result } = renderHook(() => useTouchableProps({ onLongPress }))
  const { accessibilityActions = [], onAccessibilityAction } = result.current as TouchableOpacityProps
  for (const { name } of accessibilityActions)
    onAccessibilityAction?.({ nativeEvent: { actionName: name } } as AccessibilityActionEvent)
  expect(onLongPress).toHaveBeenCalledOnce()
})

function touchDown(button: Element) {
  const touch = { identifier: 1, target: button }
  fireEvent.touchStart(button, { touches: [touch], changedTouches: [touch] })
  return () => fireEvent.touchEnd(button, { touches: [], changedTouches: [touch] })
}

test('it dims under the finger, and then looks as before', async () => {
  render(<KTTouchableOpacity activeOpacity={0.6} style={{ opacity: 0.9 }} />)
  const button = screen.getByRole('button')
  const opacity = () => getComputedStyle(button).opacity
  const lift = touchDown(button)
  await expect.poll(opacity).toBe('0.6')
  lift()
  await expect.poll(opacity).toBe('0.9')
})

test.each([0.6, 1])(
  'what is fainter than the feedback of %d does not light up under the finger',
  async activeOpacity => {
    const onPressIn = vi.fn()
    render(<KTTouchableOpacity activeOpacity={activeOpacity} style={{ opacity: 0.3 }} onPressIn={onPressIn} />)
    const button = screen.getByRole('button')
    touchDown(button)
    await expect.poll(() => onPressIn.mock.calls.length).toBe(1)
    expect(getComputedStyle(button).opacity).toBe('0.3')
  },
)
