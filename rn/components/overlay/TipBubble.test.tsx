/*
 * Checks when `TipBubble` is drawn: after taps, after changes of `visible`, and for the props it
 * starts with.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { TipBubble } from '@/components/overlay/TipBubble'

const isDrawn = () => screen.queryByText('提示') !== null

test('a tap puts the bubble away until its caller shows it anew', () => {
  const onClose = vi.fn()
  const bubble = (visible: boolean) => <TipBubble title="提示" visible={visible} showClose onClose={onClose} />
  const view = render(bubble(true))
  fireEvent.click(screen.getByRole('button', { name: '关闭' }))
  view.rerender(bubble(true))
  expect([isDrawn(), onClose.mock.calls.length]).toEqual([false, 1])

  // Only a change of `visible` brings the bubble back, so it has to pass through false first.
  view.rerender(bubble(false))
  view.rerender(bubble(true))
  fireEvent.click(screen.getByText('提示'))
  expect([isDrawn(), onClose.mock.calls.length]).toEqual([false, 2])
})

// `visible` outranks `defaultVisible`, and an empty title outranks both.
test.each([
  [{}, true],
  [{ defaultVisible: false }, false],
  [{ defaultVisible: false, visible: true }, true],
  [{ title: '', visible: true }, false],
])('%o: shown %s', (props, expected) => {
  render(<TipBubble title="提示" {...props} />)
  expect(isDrawn()).toBe(expected)
})
