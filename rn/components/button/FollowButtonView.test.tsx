/*
 * Checks how the follow button moves between its states: it follows the answer of its request,
 * survives a failure, and ignores taps during a request and shortly after a change.
 */
import { passTime } from '@test/clock'
import { startHost } from '@test/startHost'
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { FollowButtonView } from '@/components/button/FollowButtonView'

const tap = () => fireEvent.click(screen.getByRole('button'))

test('the button takes the state that its request gives; a failed one is told and changes nothing', async () => {
  const { overlays } = startHost()
  // Answers in the order of the taps: followed, a failure, not followed.
  const fetchFollow = vi
    .fn()
    .mockResolvedValueOnce(1)
    .mockRejectedValueOnce({ msg: '服务繁忙' })
    .mockResolvedValueOnce(0)
  const onPress = vi.fn()
  render(<FollowButtonView followed={0} onPress={onPress} fetchFollow={fetchFollow} />)

  tap()
  await screen.findByText('已关注')
  // A tap right after a change would be ignored.
  passTime(500)
  tap()
  await vi.waitFor(() => expect(overlays.toast?.text).toBe('服务繁忙'))
  await screen.findByText('已关注')
  // Needs no pause, as the failed request left the state unchanged.
  tap()
  await screen.findByText('关注')
  // Each press reports the state that it met, so the failed one and its repeat both give `true`.
  expect(onPress.mock.calls).toEqual([[false], [true], [true]])
})

// Only `Date` is faked, so the waiting inside `findByText` still runs on real timers.
test('while it asks the button looks so; further taps count for nothing, nor does one that comes right after the answer', async () => {
  // However slow the machine is.
  vi.useFakeTimers({ toFake: ['Date'] })
  let answer = (_followed: number) => {}
  // Keeps the resolver, so that the test decides when the request ends.
  const fetchFollow = vi.fn(() => new Promise<number>(resolve => (answer = resolve)))
  render(<FollowButtonView fetchFollow={fetchFollow} />)
  tap()
  // The ring replaces the word, but the label for screen readers keeps it.
  expect(screen.getByRole('button', { busy: true, name: '关注' })).toBeTruthy()
  tap()
  answer(1)
  await screen.findByText('已关注')
  tap()
  passTime(300)
  tap()
  expect(fetchFollow).toHaveBeenCalledTimes(1)
  // 300 + 200 makes 500 ms since the change, and the next tap counts again.
  passTime(200)
  tap()
  expect(fetchFollow).toHaveBeenCalledTimes(2)
})
