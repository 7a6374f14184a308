/*
 * Drives the paged list through a rendered hook: pages are loaded, shortened by deletions and
 * overtaken by one another, and the visible state is compared after each step. The first test
 * reads the test host's positions; the others queue pages on a spied getJobList, so that the ids
 * are known. The hook's `page` is the one to ask for next, counted from 0, and a deletion can set
 * it back.
 */
import { startHost } from '@test/startHost'
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import * as requests from '@/core/member/getJobList'
import { useShowcaseJobList } from '@/core/member/useShowcaseJobList'

type Reply = Awaited<ReturnType<typeof requests.getJobList>>

const page = (ids: number[], fields: Partial<Reply> = {}): Reply => ({
  result: 'ok',
  submits: ids.map(id => ({ id, status: 1, judge: 1 })),
  remain: 1,
  ...fields,
})

/**
 * `shown` reads result.current at each call, because a render replaces that object; a copy taken
 * earlier would go stale.
 */
function showcase(openOnly = false) {
  const { result } = renderHook(() => useShowcaseJobList(openOnly, 1003))
  const shown = () => {
    const { list, page, remain, page_loader, load_more_status } = result.current
    return { ids: list.map(({ id }) => id), page, remain: Boolean(remain), page_loader, load_more_status }
  }
  return { result, shown }
}

/**
 * Each load is awaited inside act, so `page` and `remain` are up to date before the loop looks at
 * them again.
 */
async function loadRest({ result }: ReturnType<typeof showcase>) {
  while (result.current.remain) await act(() => result.current.loadList(result.current.page))
}

test('a visitor sees the open positions of all pages, the owner all', async () => {
  const visited = showcase(true)
  expect(visited.shown()).toEqual({ ids: [], page: 0, remain: true, page_loader: 'loading' })
  await act(() => visited.result.current.loadList())
  expect(visited.shown()).toMatchObject({ page: 1, remain: true, page_loader: 'success', load_more_status: 'success' })
  await loadRest(visited)
  expect(visited.shown()).toMatchObject({ remain: false, load_more_status: 'empty' })

  const own = showcase()
  await act(() => own.result.current.loadList())
  await loadRest(own)
  const hidden = own.result.current.list.filter(({ status, judge }) => status !== 1 || judge === 3)
  // Without a hidden position among the host's data, the comparison below would pass even if
  // nothing were filtered.
  expect(hidden).not.toEqual([])
  expect(visited.shown().ids).toEqual(own.shown().ids.filter(id => !hidden.some(job => job.id === id)))
})

test('the first page begins the list anew; two pages at once both come', async () => {
  const ask = vi.spyOn(requests, 'getJobList')
  const { result, shown } = showcase()
  for (const ids of [[1], [2], [3]]) ask.mockResolvedValueOnce(page(ids))
  // All three calls start before any answer is in, so a later page must not cancel an earlier one.
  await act(() => Promise.all([result.current.loadList(), result.current.loadList(1), result.current.loadList(2)]))
  expect(shown().ids).toEqual([1, 2, 3])

  let late = (_reply: Reply) => {}
  ask.mockReturnValueOnce(new Promise(resolve => (late = resolve)))
  ask.mockResolvedValueOnce(page([4]))
  // Page 3 is asked for first but answers last. The list has begun anew by then, so 9 is dropped
  // and the next page is 1.
  await act(async () => {
    const next = result.current.loadList(3)
    await result.current.loadList()
    late(page([9]))
    await next
  })
  expect(shown()).toMatchObject({ ids: [4], page: 1 })
})

test('a deleted position leaves the list, and the one that moves up to its page is asked for', async () => {
  vi.spyOn(requests, 'getJobList').mockResolvedValueOnce(page([1, 2]))
  const { result, shown } = showcase()
  await act(() => result.current.loadList())
  act(() => result.current.deleteById(7))
  expect(shown()).toMatchObject({ ids: [1, 2], page: 1 })
  // With 1 gone, the first position of page 1 moves up to the end of page 0. Page 0 is therefore
  // due again, or that position would be skipped.
  act(() => result.current.deleteById(1))
  expect(shown()).toMatchObject({ ids: [2], page: 0 })
})

test('after a deletion on a later page, nothing stands there twice', async () => {
  const ask = vi.spyOn(requests, 'getJobList')
  for (const ids of [
    [1, 2],
    [3, 4],
    [4, 5],
  ])
    ask.mockResolvedValueOnce(page(ids))
  const { result, shown } = showcase()
  for (const page of [0, 1]) await act(() => result.current.loadList(page))
  act(() => result.current.deleteById(1))
  // The deletion set the next page from 2 back to 1, which now holds 4 and 5. As 4 is already in
  // the list, only 5 is added.
  await act(() => result.current.loadList(result.current.page))
  expect(shown()).toMatchObject({ ids: [2, 3, 4, 5], page: 2 })
})

// Page 0 still brings 1, which has to stay out. Page 1 adds 3 and 4, but `page` stays at 1 instead
// of going to 2, since its content has shifted.
test.each([
  [0, [1, 2], [2]],
  [1, [3, 4], [2, 3, 4]],
])(
  'page %i, asked for before a deletion, does not bring back what is gone, and is asked for again',
  async (asked, ids, left) => {
    const ask = vi.spyOn(requests, 'getJobList').mockResolvedValueOnce(page([1, 2]))
    const { result, shown } = showcase()
    await act(() => result.current.loadList())
    let late = (_reply: Reply) => {}
    ask.mockReturnValueOnce(new Promise(resolve => (late = resolve)))
    await act(async () => {
      const loading = result.current.loadList(asked)
      result.current.deleteById(1)
      late(page(ids))
      await loading
    })
    expect(shown()).toMatchObject({ ids: left, page: asked })
  },
)

test.each(['failing', 'offline'] as const)(
  'when the service is %s, the list says so and keeps what it has',
  async mood => {
    // Only one reply is queued: the next call goes through the spy to the real getJobList, and so
    // meets the host's new mood.
    vi.spyOn(requests, 'getJobList').mockResolvedValueOnce(page([1]))
    const { result, shown } = showcase()
    await act(() => result.current.loadList())

    startHost({ mood })
    const end = vi.fn()
    await act(() =>
      result.current.loadList(1).then(
        ({ result }) => end(result),
        () => end('rejected'),
      ),
    )
    // A failing service still resolves, with a result of 'error', while being offline rejects. The
    // list ends in the same state either way.
    expect(end).toHaveBeenCalledExactlyOnceWith(mood === 'offline' ? 'rejected' : 'error')
    expect(shown()).toEqual({ ids: [1], page: 1, remain: true, page_loader: 'success', load_more_status: 'error' })
  },
)
