/*
 * Runs the progress helpers on a started test host and reads from its log which native calls were
 * made, and in what order. The cases hold functions, not promises, so that a promise and its
 * timers begin only once the host is there.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { loading, showProgressUntil, showProgressWithDefaultTips } from '@/core/message/progress'

const after = (ms: number, settle = () => 'done') => new Promise(resolve => setTimeout(resolve, ms)).then(settle)
const fail = () => {
  throw new Error('refused')
}

const shows = 'show_progress_dialog'
const dismisses = 'dismiss_progress_dialog'

test.each([
  ['loading', () => loading('请求中', after(0)), [shows, dismisses]],
  ['loading what fails', () => loading('请求中', after(0, fail)), [shows, dismisses]],
  ['until', () => showProgressUntil('请求中', after(0)), [dismisses, shows, dismisses]],
  ['with the usual text', () => showProgressWithDefaultTips(after(0, fail)), [dismisses, shows, dismisses]],
  ['ended before the delay', () => showProgressUntil('请求中', after(0, fail), 30), [dismisses]],
  ['ended after the delay', () => showProgressUntil('请求中', after(60), 20), [dismisses, shows, dismisses]],
])('%s: the progress view closes once, and the outcome passes', async (name, run, calls) => {
  const { log } = startHost()
  const outcome = await run().catch(error => error.message)
  // This wait outlasts the 30 ms delay of the case that fails at once. A timer that
  // `showProgressUntil` had left running would log a late show here.
  await after(50)
  expect(log.entries.map(({ title }) => title)).toEqual(calls)
  // The name of a case picks its expected outcome, so renaming one can turn "refused" into "done".
  expect(outcome).toBe(/fails|usual|before/.test(name) ? 'refused' : 'done')
})

test('loading nothing shows the view and closes it', async () => {
  const { log } = startHost()
  expect(await loading()).toBeUndefined()
  expect(log.entries.map(({ title }) => title)).toEqual([shows, dismisses])
})
