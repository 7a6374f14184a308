/*
 * Tests the counting ring, the scroll indicator and the digits of a rolling counter. The ring runs
 * on fake timers, moved on by ticks of 60 ms, and its value is read from `aria-valuenow`, as a
 * screen reader would get it. The digits are checked as plain data, without drawing.
 */
import { act, cleanup, render, screen } from '@testing-library/react'
import { createRef } from 'react'
import { expect, test, vi } from 'vitest'
import { CircleProgress } from '@/components/motion/CircleProgress'
import { digitsBetween } from '@/components/motion/digitsBetween'
import { PositionIndicator } from '@/components/motion/PositionIndicator'

test('a ring shows its first value at once, counts up to later ones, and never down', () => {
  vi.useFakeTimers()
  const { rerender } = render(<CircleProgress />)
  const shown = () => Number(screen.getByRole('progressbar').getAttribute('aria-valuenow'))
  const after = (ticks: number) => {
    act(() => vi.advanceTimersByTime(ticks * 60))
    return shown()
  }

  rerender(<CircleProgress value={35} />)
  // Steps of 10, with a last one of 5 so that the ring stops at 35 exactly.
  expect([shown(), after(1), after(1), after(1), after(1)]).toEqual([0, 10, 20, 30, 35])
  // A ring that has arrived must leave no timer running.
  expect(vi.getTimerCount()).toBe(0)
  rerender(<CircleProgress value={20} />)
  expect(after(2)).toBe(35)
  rerender(<CircleProgress value={250} />)
  expect(after(1)).toBe(45)
  // The ring is still on its way up from 45 here, so this shows that unmounting clears a running
  // timer.
  cleanup()
  expect(vi.getTimerCount()).toBe(0)

  render(<CircleProgress value={150} />)
  expect(shown()).toBe(100)
})

test.each([
  ['moves along the track as far as the content is scrolled', 500, 250, 6.6],
  ['rests where there is nothing to scroll', -40, 0, 0],
])("an indicator's thumb %s", (_name, last, scrolled, place) => {
  const indicator = createRef<{ setBarX: (x: number) => void }>()
  const { container } = render(<PositionIndicator ref={indicator} inputRange={[0, last]} />)
  // 250 of 500 is half the range and gives 6.6. In the second case the range ends below 0, and the
  // thumb must stay at 0.
  act(() => indicator.current?.setBarX(scrolled))
  expect(container.innerHTML).toContain(`translateX(${place}px)`)
})

test.each([
  [
    8,
    12,
    [
      ['', '1'],
      ['8', '9', '0', '1', '2'],
    ],
  ],
  [0, 0, [['0']]],
  [
    19,
    21,
    [
      ['1', '2'],
      ['9', '0', '1'],
    ],
  ],
])('from %i to %i, a counter passes %j', (low, high, digits) => {
  expect(digitsBetween(low, high)).toEqual(digits)
})

test('a counter passes no more than two rounds, and in order', () => {
  const [, , , ones = []] = digitsBetween(1286, 9994)
  // The distance is 8708, so the turns are 10 + 8 = 18, and the digit it begins with makes 19.
  expect(ones).toHaveLength(19)
  // The rounds left out are whole tens, so even the step from the first digit, 6, to the next one,
  // 7, has no gap.
  expect(ones.every((digit, turn) => turn === 0 || Number(digit) === (Number(ones[turn - 1]) + 1) % 10)).toBe(true)
  expect(ones.at(-1)).toBe('4')
})
