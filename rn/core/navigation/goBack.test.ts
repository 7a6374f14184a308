/*
 * Opens a stack of pages on a test host, closes some through `goBack`, and compares what is left.
 * Fake timers drive both the delays and the clock, which matters because `goBack` also uses the
 * time to drop a repeated close.
 */
import { startHost } from '@test/startHost'
import { beforeEach, expect, test, vi } from 'vitest'
import { goBack } from '@/core/navigation/goBack'
import { closePageTrack, openPageTrack } from '@/core/page/PageTrack'

beforeEach(() => {
  vi.useFakeTimers()
})

test.each<[Parameters<typeof goBack>, string | undefined, number]>([
  [['2'], undefined, 0],
  [['2', 800, '已打开'], '已打开', 800],
  [[{ react_id: '2', err_msg: '动态删除成功' }], '动态删除成功', 0],
  [[{ react_id: '2', err_msg: '帖子删除成功', isTimeout: true }], '帖子删除成功', 1000],
  [[{ react_id: '2', isTimeout: true, second: 300 }], undefined, 300],
])('goBack(...%j) says %s and closes the page after %i ms', (args, message, delay) => {
  const { pages, overlays, open } = startHost()
  for (const name of ['First', 'Second', 'Third']) open(name)
  const opened = () => pages.pages.map(({ target }) => target)

  goBack(...args)
  // Stops one millisecond short, at 799 for a delay of 800, where the page must still be open. The
  // two milliseconds below lead past the delay.
  if (delay) vi.advanceTimersByTime(delay - 1)
  expect(opened()).toEqual(['First', 'Second', 'Third'])
  // The host works its calls off after the current task.
  vi.advanceTimersByTime(2)
  expect(opened()).toEqual(['First', 'Third'])
  expect(overlays.toast?.text).toBe(message)
})

test('the oldest hosts close one page, also when it was left before its time, or told twice', () => {
  const { pages, open } = startHost({ without: ['closePage', 'close_self'] })
  for (const name of ['First', 'Second', 'Third', 'Fourth']) open(name)
  const opened = () => pages.pages.map(({ target }) => target)

  // The delayed close keeps this track and compares it when its timer fires. Once the track has
  // closed, the timer of the first call must do nothing, or it would take Third, which is then in
  // front.
  openPageTrack({ react_id: '4', req: { component: 'Fourth' } } as never)
  goBack('4', 1000)
  vi.advanceTimersByTime(500)
  goBack('4')
  closePageTrack('4')
  vi.advanceTimersByTime(1000)
  expect(opened()).toEqual(['First', 'Second', 'Third'])

  goBack('3')
  // This comes in the same instant as the call before, so it is dropped. Otherwise Second would
  // close too.
  goBack('3')
  vi.advanceTimersByTime(1000)
  expect(opened()).toEqual(['First', 'Second'])
})
