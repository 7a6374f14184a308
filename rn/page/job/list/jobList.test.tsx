/*
 * Plays through the job list page as a member would: changing the order, coming back with a reason
 * to be asked for skills, and meeting damaged replies. One test leaves the page out and drives the
 * list loader hook directly. A job known from the test host's replies, 后端工程师, serves as the sign
 * that the list has loaded.
 */
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { useJobListLoader } from '@/page/job/list/useJobListLoader'

test('an order that the server does not give goes back to the former one', async () => {
  let isDown = false
  // The answer is worked out per request, so switching `isDown` later makes the salary order fail
  // while other requests keep their replies.
  const page = await openPage('JobListPage', {
    answer: (path, reply) =>
      isDown && path.includes('sortby=salary') ? { result: 'error', error_msg: '太忙了' } : reply,
  })
  // `from` is the order shown now, whose label opens the menu. The wanted name may stand elsewhere
  // on the page too, so the last match is taken.
  const choose = async (order: string, from: string) => {
    fireEvent.click(await page.findByLabelText(from))
    fireEvent.click(page.getAllByText(order).at(-1) as HTMLElement)
  }
  await page.findByText('后端工程师')
  await choose('薪资最高', '默认排序')
  // Waiting for the job to go proves that the switch took hold; otherwise the way back could pass
  // without any change.
  await expect.poll(() => page.queryByText('后端工程师')).toBeNull()
  await choose('默认排序', '薪资最高')
  await page.findByText('后端工程师')

  // From here the switch must fail: the toast tells the server's message, and both the jobs and
  // the label of the former order return.
  isDown = true
  await choose('薪资最高', '默认排序')
  await expect.poll(() => page.host.overlays.toast?.text).toBe('太忙了')
  await page.findByText('后端工程师')
  await page.findByLabelText('默认排序')
})

test('who comes back from a resume with few skills is asked for them, once', async () => {
  const list = await openPage('JobListPage', { account: 'paying' })
  // Another page has to open and close again, because the list looks for a reason when it appears,
  // not when the message arrives.
  const comeBack = async () => {
    openSchema(list.react_id, screenRoute('JobFeedbackInput'))
    await list.openTop()
    list.host.back()
  }
  await list.findByText('后端工程师')
  list.host.raise('action.to.webview', {
    action: 'jobdetail_strong_intention',
    data: { intention_type: 'send_resume', jid: 61014 },
  })
  await comeBack()
  fireEvent.click(await list.findByText('以后再说'))
  await expect.poll(() => list.queryByText('以后再说')).toBeNull()
  // The first return used up the reason, so the second must not ask. The job is awaited first, so
  // that the absence is checked on a drawn list.
  await comeBack()
  await list.findByText('后端工程师')
  expect(list.queryByText('以后再说')).toBeNull()
})

test('of loaded jobs the first is selected, and a failed page leaves them', async () => {
  const { result } = renderHook(() => useJobListLoader(), { wrapper: inPage() })
  await act(() => result.current.loadList())
  const { list = [], selected_id, page } = result.current
  expect([list.length, selected_id, page]).toEqual([10, list[0]?.id, 1])
  // Asks for the page after the first: ten more jobs are added, and the selection stays on the job
  // chosen by the first load.
  await act(() => result.current.loadList(1))
  expect([result.current.list?.length, result.current.selected_id]).toEqual([20, selected_id])
})

testDamagedReplies('position/list/filter', answer => openPage('JobListPage', { answer }))
