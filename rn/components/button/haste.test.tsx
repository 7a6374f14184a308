/*
 * Checks on a faked clock how three buttons deal with hasty taps: which taps count, which handler
 * is called, and what happens when the button goes away.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { beforeEach, expect, test, vi } from 'vitest'
import { DebouncedCloseButton } from '@/components/button/DebouncedCloseButton'
import { FollowToggleButton } from '@/components/button/FollowToggleButton'
import { NextStepButton } from '@/components/button/NextStepButton'

beforeEach(() => void vi.useFakeTimers())

/**
 * The pause also passes after the last tap, so four taps 200 apart leave the clock at 800, not
 * 600.
 */
const tapEvery = (pause: number, times: number) => {
  for (let tap = 0; tap < times; tap++) {
    fireEvent.click(screen.getByRole('button'))
    vi.advanceTimersByTime(pause)
  }
}

test('of hasty taps, a close button takes the first and a next step one a second', () => {
  const close = vi.fn()
  const { rerender } = render(<DebouncedCloseButton onClick={close} />)
  tapEvery(200, 4)
  expect(close).toHaveBeenCalledTimes(1)
  vi.advanceTimersByTime(250)
  // Falls at 1050, which is 450 after the last tap and 1050 after the one that counted.
  tapEvery(0, 1)
  expect(close).toHaveBeenCalledTimes(2)

  const next = vi.fn()
  rerender(<NextStepButton onPress={next} />)
  // Taps at 0, 400, 800 and 1200: the second and third fall within a second of the first, the
  // fourth does not.
  tapEvery(400, 4)
  expect(next).toHaveBeenCalledTimes(2)
  rerender(<NextStepButton disable onPress={next} />)
  // The second tap comes 1400 after the last accepted press, so only `disable` can be what stops
  // it.
  tapEvery(1000, 2)
  expect(next).toHaveBeenCalledTimes(2)
})

test('a burst of taps follows once, also when the button is drawn anew in between', () => {
  const first = vi.fn()
  const latest = vi.fn()
  const { rerender } = render(<FollowToggleButton concernStatus={0} updateConcernStatus={first} />)
  tapEvery(200, 2)
  rerender(<FollowToggleButton concernStatus={0} updateConcernStatus={latest} />)
  // The last tap falls at 600 and the clock stops at 800; the call comes in the next 100, and goes
  // to the handler of the latest render.
  tapEvery(200, 2)
  expect(latest).not.toHaveBeenCalled()
  vi.advanceTimersByTime(100)
  expect(latest).toHaveBeenCalledTimes(1)
  expect(first).not.toHaveBeenCalled()
})

test('a tap still follows when the page is left at once, and leaves no timer', () => {
  const update = vi.fn()
  const { unmount } = render(<FollowToggleButton updateConcernStatus={update} />)
  tapEvery(0, 1)
  unmount()
  expect(update).toHaveBeenCalledTimes(1)
  vi.advanceTimersByTime(1000)
  expect(update).toHaveBeenCalledTimes(1)
})
