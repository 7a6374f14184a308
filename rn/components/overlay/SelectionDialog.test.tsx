/*
 * Opens the dialog twice through its reference, giving up a choice the first time and confirming
 * it the second.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { createRef } from 'react'
import { expect, test, vi } from 'vitest'
import { SelectionDialog } from '@/components/overlay/SelectionDialog'
import type { OverlayHandle } from '@/components/overlay/useOpen'

test('it opens with the value in force, also after another choice was given up; a double tap confirms once', () => {
  vi.useFakeTimers()
  const ref = createRef<OverlayHandle>()
  const onConfirm = vi.fn()
  const onHide = vi.fn()
  const options = [
    { value: [1, 1], label: '一次' },
    { value: [3, 1], label: '三次' },
  ]
  // This `[3, 1]` is another array than the one in the options, so the right option is found only
  // if values are compared by content.
  render(<SelectionDialog ref={ref} options={options} value={[3, 1]} onConfirm={onConfirm} onHide={onHide} />)

  for (const name of ['关闭', '确定']) {
    act(() => ref.current?.show())
    expect(screen.getByRole('radio', { checked: true }).textContent).toBe('三次')
    fireEvent.click(screen.getByRole('radio', { name: '一次' }))
    const button = screen.getByRole('button', { name })
    fireEvent.click(button)
    // The popup is still drawn while it closes, so the second click reaches the button too.
    fireEvent.click(button)
    act(() => vi.advanceTimersByTime(200))
    expect(screen.queryByRole('radio')).toBeNull()
  }
  // One call with one argument, the whole option and not its value; `onHide` counts one for each
  // opening.
  expect(onConfirm.mock.calls).toEqual([[options[0]]])
  expect(onHide).toHaveBeenCalledTimes(2)
})
