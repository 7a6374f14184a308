/*
 * Switches the isLoading flags of blocks that draw nothing and looks for the placeholder, whose
 * absence means that the children are shown.
 */
import { act, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { ArriveTogether, useArrival } from '@/page/network/module/ArriveTogether'

function Block({ isLoading }: { isLoading: boolean }) {
  useArrival(isLoading)
  return null
}

const blocks = (...loading: boolean[]) => (
  <ArriveTogether placeholder="稍等">
    {loading.map((isLoading, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they stay where they are
      <Block key={place} isLoading={isLoading} />
    ))}
  </ArriveTogether>
)
const isWaiting = () => screen.queryByText('稍等') !== null

test('blocks are shown once the last of them knows what it shows, and stay', async () => {
  const { rerender } = render(blocks(true, true))
  // The blocks are shown from a queued microtask, so the asynchronous act lets it run before the
  // check.
  await act(async () => rerender(blocks(false, true)))
  expect(isWaiting()).toBe(true)
  await act(async () => rerender(blocks(false, false)))
  expect(isWaiting()).toBe(false)
  // Loading again must not bring the placeholder back, as isShown is never reset.
  await act(async () => rerender(blocks(true, false)))
  expect(isWaiting()).toBe(false)
})

test('one that never knows keeps the others for three seconds', async () => {
  // The fake clock has to be in place before the drawing, whose effect starts the timer.
  vi.useFakeTimers()
  render(blocks(false, true))
  // 2999 is one millisecond short of the limit of 3000, and the next step reaches it.
  await act(async () => vi.advanceTimersByTime(2999))
  expect(isWaiting()).toBe(true)
  await act(async () => vi.advanceTimersByTime(1))
  expect(isWaiting()).toBe(false)
  vi.useRealTimers()
})
