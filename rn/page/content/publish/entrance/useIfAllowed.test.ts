/*
 * With fake timers, checks that a second press 200 ms after the first opens no further editor, and
 * that a later press opens one again.
 */
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { renderHook } from '@testing-library/react'
import { expect, onTestFinished, test, vi } from 'vitest'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'

test('the second tap of a double tap opens no other editor, also when the first one is open by then', async () => {
  startHost()
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const open = vi.fn()
  const { result } = renderHook(useIfAllowed, { wrapper: inPage() })
  const tap = async () => {
    result.current(open)()
    await vi.advanceTimersByTimeAsync(200)
  }
  await tap()
  expect(open).toHaveBeenCalledTimes(1)
  await tap()
  expect(open).toHaveBeenCalledTimes(1)
  // The third tap falls 500 ms after the second and 700 ms after the first.
  await vi.advanceTimersByTimeAsync(300)
  await tap()
  expect(open).toHaveBeenCalledTimes(2)
})
