/*
 * Tests the completion block at three depths: the check that decides whether it stands, the
 * counting hook alone, and the whole profile page with changed answers. The page cases replace
 * fields of the basic answer and let other requests through. They run in real time, so the hook's
 * case puts the real timers back when it is done.
 */
import { openPage } from '@test/openPage'
import { act, fireEvent, renderHook, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { isGuideUpdateShowProgressBlock } from '@/page/profile/progress/completionGrade'
import { useRisingRate } from '@/page/profile/progress/useRisingRate'

const own = (id: number) => `ContactDetail?uid=${id}&dstu=${id}`
const counted = { completion_rate: 100, base_info_complete: true }

// The first row lacks `base_info_complete` and yields no grade, so not even `showComplete` brings
// the block up. The last lacks a rate and still counts as below 100.
test.each([
  [{ completion_rate: 40 }, true, false],
  [counted, undefined, false],
  [counted, true, true],
  [{ base_info_complete: false }, undefined, true],
])(
  'the completion %j, to be shown at its end too: %s. It stands there: %s',
  (profile_completion, showComplete, isShown) => {
    expect(isGuideUpdateShowProgressBlock({ profile_completion, showComplete })).toBe(isShown)
  },
)

test('the number counts up, goes on from where it is, and never down', () => {
  vi.useFakeTimers()
  const { result, unmount } = renderHook(useRisingRate)
  // Gives the gap as set by the call and the number after 3 seconds, which is longer than the
  // longest climb here, 1200 ms.
  const rise = (target: number, restart?: boolean) => {
    act(() => result.current.addRate(target, restart))
    const { curIncreaseRateGap } = result.current
    act(() => void vi.advanceTimersByTime(3000))
    return [curIncreaseRateGap, result.current.completion_rate_dynamic]
  }
  // 100 from a standing 0 is ignored, so neither value moves.
  expect(rise(100)).toEqual([0, 0])
  expect(rise(60)).toEqual([1200, 60])
  expect(rise(80, false)).toEqual([400, 80])
  // (70 - 80) * 20 gives -200, and the interval ends at its first tick because 80 is already past
  // the target.
  expect(rise(70, false)).toEqual([-200, 80])
  unmount()
  expect(vi.getTimerCount()).toBe(0)
  vi.useRealTimers()
})

test('owners see what is missing; once it is added, the task is gone and the number has grown', async () => {
  // The answer below reads `rate` and `tasks` at each request, so changing them changes the next
  // reply.
  let rate = '60'
  let tasks = [
    { guide_type: 'profile_completion_for_avatar', button: '去设置', title: '上传真实头像' },
    { guide_type: 'profile_completion_for_voice', title: '录一段声音' },
  ]
  const page = await openPage(own(1001), {
    answer(path, reply) {
      const { data } = reply as { data?: object }
      if (!path.includes('/profile/basic')) return reply
      const profile_completion = { completion_rate: rate, base_info_complete: 1 }
      return { result: 'ok', data: { ...data, profile_completion, profile_completion_context: tasks } }
    },
  })
  await page.findByText('60%', {}, { timeout: 5000 })
  // This entry gives no card, yet its type is expected among the reports below, since those follow
  // the answer's list and not the cards.
  expect(page.queryByText('录一段声音')).toBeNull()
  const told = () =>
    page.host.log.entries.flatMap(({ detail }) => JSON.stringify(detail).match(/profile_completion_for_\w+/g) ?? [])
  // The set drops repeats, so this checks which types were told and not how often.
  await waitFor(() => expect(new Set(told())).toEqual(new Set(tasks.map(({ guide_type }) => guide_type))))

  fireEvent.click(page.getByText('去设置'))
  await expect.poll(() => page.host.pages.front?.target).toBe('EditSelfAvatar')
  rate = '100'
  tasks = []
  act(() => userInfoChanged.send({ id: 1001 }))
  // The block is still there at 100 because it was incomplete before; the number climbs from 60 in
  // 800 ms.
  await page.findByText('100%', {}, { timeout: 5000 })
  expect(page.queryByText('上传真实头像')).toBeNull()
})

test.each([
  ['a complete profile', own(1001), { profile_completion: counted }],
  ['what others see', `${own(1001)}&isPreviewingMyPublicProfile=true`, {}],
])('%s asks for nothing', async (_name, target, change) => {
  const page = await openPage(target, {
    answer: (path, reply) => {
      const { data } = reply as { data?: object }
      return path.includes('/profile/basic') ? { result: 'ok', data: { ...data, ...change } } : reply
    },
  })
  // Waits for another part of the page first; otherwise the title could be absent merely because
  // nothing has loaded.
  await page.findByText(/次认可/)
  expect(page.queryByText('资料完善度')).toBeNull()
})
