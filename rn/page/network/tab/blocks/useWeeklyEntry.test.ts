/*
 * Two overlapping requests for the weekly report are answered in reverse order, and the newer one
 * must decide.
 */
import { hostAnswers } from '@test/hostAnswers'
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { act, renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { useWeeklyEntry } from '@/page/network/tab/blocks/useWeeklyEntry'

test('a report that is gone by now does not come back with an answer that is late', async () => {
  // Holds the resolvers in the order of the requests: 0 from mounting, 1 from `reload`.
  const send: ((reply: object) => void)[] = []
  startHost({ answer: () => new Promise(resolve => send.push(resolve)) })
  const { result } = renderHook(() => useWeeklyEntry(true), { wrapper: inPage() })
  await expect.poll(() => send).toHaveLength(1)
  const [, , reload] = result.current
  const second = reload()
  await expect.poll(() => send).toHaveLength(2)
  send[1]?.({ result: 'ok', show: 0 })
  await act(() => second)
  // Were this older answer taken, the entry would turn from null into a report again.
  send[0]?.({ result: 'ok', show: 1, text: '你的8位好友这周有新变化' })
  await hostAnswers()
  expect(result.current.slice(0, 2)).toEqual([false, null])
})
