/*
 * Checks, through the projects hook, when the fallback of a profile request may appear. Fake
 * timers let the retries run without waiting.
 */
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { ContactDetailCache } from '@/page/profile/data/ContactDetailCache'
import { useFetchProjects } from '@/page/profile/data/useFetchProjects'

test('a request is made once more before something stands for its answer, and never in the place of one', async () => {
  vi.useFakeTimers()
  // Answers are taken from the front; once none are left, each request for projects fails.
  const replies: object[] = []
  const failure = { result: 'error', error_msg: '系统繁忙' }
  startHost({ answer: (path, reply) => (path.includes('get_user_project') ? (replies.shift() ?? failure) : reply) })
  const Page = inPage()
  const open = () =>
    renderHook(
      () => {
        const { data, mutate } = useFetchProjects()
        return { data, mutate }
      },
      {
        wrapper: ({ children }) => (
          <Page>
            <ContactDetailCache>{children}</ContactDetailCache>
          </Page>
        ),
      },
    ).result
  // The async form lets promises settle between the timers.
  const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms))

  const failing = open()
  await pass(1000)
  // The first failure alone must not show the empty list, as the retry is still to come.
  expect(failing.current.data).toBeUndefined()
  await pass(20_000)
  expect(failing.current.data).toEqual([])

  // One failure, then project 7: the retry's answer must win over the fallback.
  replies.push(failure, { result: 'ok', data: [{ id: 7 }] })
  const page = open()
  await pass(20_000)
  expect(page.current.data).toEqual([{ id: 7 }])
  // The refresh fails for good.
  act(() => void page.current.mutate().catch(() => {}))
  // The queue is empty, so the refresh and its retry fail, and the earlier answer has to stay.
  await pass(20_000)
  expect(page.current.data).toEqual([{ id: 7 }])
})
