/*
 * Pins down how a popup opens, closes and cleans up after itself, and what it tells its caller.
 * Fake timers stand in for the clock, so a test moves through the closing time by exact
 * milliseconds and can count the timers left over. `visible` is controlled by drawing again with
 * new props, except where the popup is opened by its reference.
 */
import { startHost } from '@test/startHost'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { type ComponentProps, createRef } from 'react'
import { Text } from 'react-native'
import { beforeEach, expect, test, vi } from 'vitest'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { PopupModal } from '@/components/overlay/PopupModal'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import { HostContainer } from '@/core/exposure/HostContainer'
import { InView } from '@/core/exposure/InView'
import { InViewContext } from '@/core/exposure/InViewContainer'

const popup = (props: ComponentProps<typeof PopupModal>) => (
  <PopupModal {...props}>
    <Text>内容</Text>
  </PopupModal>
)
const isDrawn = () => screen.queryByText('内容') !== null
/**
 * Wrapped in `act` so that the state changes the timers cause are drawn before the next line
 * looks.
 */
const wait = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds))

beforeEach(() => {
  vi.useFakeTimers()
})

// The second opening comes 150 ms into the closing, and the wait of 1000 ms runs well past its
// end: a closing that was not called off would remove the content by then. The last part finds the
// exact edge, still drawn at 199 ms and gone at 200.
test('it stays for 200 ms after closing, or for good when it is opened again within them', () => {
  const view = render(popup({ visible: true }))
  wait(80)
  view.rerender(popup({ visible: false }))
  wait(150)
  view.rerender(popup({ visible: true }))
  wait(1000)
  expect(isDrawn()).toBe(true)

  view.rerender(popup({ visible: false }))
  wait(199)
  expect(isDrawn()).toBe(true)
  wait(1)
  expect(isDrawn()).toBe(false)
  wait(20)
  expect(vi.getTimerCount()).toBe(0)
})

// The page goes right after the closing has begun, so its timer has to be cleared by the
// unmounting.
test('once it rests, and once its page is gone, nothing runs', () => {
  const view = render(popup({ visible: true }))
  wait(3000)
  expect(vi.getTimerCount()).toBe(0)
  view.rerender(popup({ visible: false }))
  view.unmount()
  wait(20)
  expect(vi.getTimerCount()).toBe(0)
})

// The outer container is made with `false`, and the content must report itself shown all the same,
// so the popup may not simply hand down the context it was opened in.
test('what it holds is in view, wherever the list that opened it has gone', () => {
  const onShow = vi.fn()
  render(
    <InViewContext value={new HostContainer(false)}>
      <PopupModal visible>
        <InView onShow={onShow} />
      </PopupModal>
    </InViewContext>,
  )
  expect(onShow).toHaveBeenCalledTimes(1)
})

test('without animations it comes and goes at once', () => {
  const still = { noOpenAnimation: true, noCloseAnimation: true }
  const view = render(popup({ visible: true, ...still }))
  expect(isDrawn()).toBe(true)
  view.rerender(popup({ visible: false, ...still }))
  expect(isDrawn()).toBe(false)
})

// A handler turns the closing off by default, hence "onOk" without "onClose". With `closeAfterOk`
// both are called, the handler first.
test.each<[string, ComponentProps<typeof PopupModal>, string, string[]]>([
  ['the mask', {}, '关闭弹窗', ['onClose']],
  ['the cross', {}, '关闭', ['onClose']],
  ['a button', {}, '确定', ['onClose']],
  ['a button with a handler', { onOk: () => called.push('onOk') }, '确定', ['onOk']],
  ['one that closes too', { onOk: () => called.push('onOk'), closeAfterOk: true }, '确定', ['onOk', 'onClose']],
  ['one that never closes', { closeAfterCancel: false }, '取消', []],
])('%s tells its caller what to do', (_case, props, name, expected) => {
  // Emptied in place, because the handlers in the table push to this very array. It is declared
  // below the table, which works since they touch it only when pressed.
  called.length = 0
  render(popup({ visible: true, onClose: () => called.push('onClose'), ...props }))
  // The mask and the cross are found by their labels, the buttons by their text.
  fireEvent.click(screen.queryByLabelText(name) ?? screen.getByText(name))
  expect(called).toEqual(expected)
})
const called: string[] = []

// The second press comes while the popup is still leaving. It must neither call `onClose` again
// nor reach the pages, so "Second" stays in front.
test('the back button closes the popup before the page, and once, however hastily it is pressed', () => {
  const host = startHost()
  host.open('First')
  host.open('Second')
  const onClose = vi.fn()
  const view = render(popup({ visible: true, onClose }))
  host.back()
  view.rerender(popup({ visible: false, onClose }))
  host.back()
  expect([onClose.mock.calls.length, host.pages.front?.target]).toEqual([1, 'Second'])
})

test('its reference opens it, and its own buttons close it again', () => {
  const ref = createRef<OverlayHandle>()
  render(popup({ ref }))
  expect(isDrawn()).toBe(false)
  act(() => ref.current?.show())
  expect(isDrawn()).toBe(true)
  fireEvent.click(screen.getByRole('button', { name: '取消' }))
  wait(200)
  expect(isDrawn()).toBe(false)
})

// Nothing turns `visible` off here, so the dialog is still there for the second button.
test('a confirm dialog closes through one call, whichever button is pressed', () => {
  const onRequestClose = vi.fn()
  render(<ConfirmDialog visible contentText="说明" onRequestClose={onRequestClose} />)
  for (const name of ['取消', '我知道了']) fireEvent.click(screen.getByRole('button', { name }))
  expect(onRequestClose).toHaveBeenCalledTimes(2)
})
