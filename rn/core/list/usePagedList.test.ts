/*
 * Checks how the hook's list, statuses and requests behave from the first load on: paging,
 * failures, refreshes, a new filter and edits of rows. Mounting already sends the first request,
 * so a test begins by settling that one. Where the order of answers matters, the fetcher stores
 * its resolvers in `answers` and the test releases them by hand, late ones included. Steps that
 * change state run inside `act`, so `result.current` is the rendered outcome when it is read.
 */
import { inPage } from '@test/inPage'
import { act, renderHook, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { usePagedList } from '@/core/list/usePagedList'
import { closePageTrack, openPageTrack, pageTrackOf } from '@/core/page/PageTrack'

const rows = (...ids: number[]) => ids.map(id => ({ id, name: '' }))

test('a list grows page by page to its end', async () => {
  const fetcher = vi.fn(async (cursor: number, _filter: object) => {
    const hasMore = cursor < 40
    // Cursors 0 and 20 promise more and 40 ends the list. That last page has no `extra`, which
    // lets the test see that the 20 of the page before is kept.
    return [{ list: rows(cursor), remain: hasMore, extra: hasMore ? cursor : undefined }, cursor + 20] as const
  })
  const { result } = renderHook(() => usePagedList({ fetcher, filter: { st: 1 } }))
  expect(result.current).toMatchObject({ list: [], loaderStatus: 'loading' })
  await waitFor(() => expect(result.current).toMatchObject({ list: rows(0), loaderStatus: '', extra: 0 }))

  // Two calls in the same tick must share one request. If each sent its own, cursor 20 would be
  // fetched twice and the calls counted below would not be 0, 20, 40.
  await act(() => Promise.all([result.current.fetchMore(), result.current.fetchMore()]))
  await act(() => result.current.fetchMore())
  expect(result.current).toMatchObject({ list: rows(0, 20, 40), loaderStatus: 'full', extra: 20 })

  // A full list asks for nothing more, so this call leaves no trace in the fetcher.
  await act(() => result.current.fetchMore())
  expect(fetcher.mock.calls).toEqual([0, 20, 40].map(cursor => [cursor, { st: 1 }]))
})

test('a page that fails leaves the rows, and is asked for again', async () => {
  const fetcher = vi.fn(async (cursor: number) => [{ list: rows(cursor), remain: 1 }, cursor + 1] as const)
  fetcher.mockRejectedValueOnce({ msg: '网络错误' })
  const { result } = renderHook(() => usePagedList({ fetcher }))
  await waitFor(() => expect(result.current).toMatchObject({ list: [], loaderStatus: 'error' }))

  // After a failed first page, `fetchMore` asks for cursor 0 again. The same holds for cursor 1
  // below: a failure does not move the cursor on.
  await act(() => result.current.fetchMore())
  fetcher.mockRejectedValueOnce({ msg: '网络错误' })
  await act(() => result.current.fetchMore())
  expect(result.current).toMatchObject({ list: rows(0), loaderStatus: 'error' })
  await act(() => result.current.fetchMore())
  expect(result.current).toMatchObject({ list: rows(0, 1), loaderStatus: '' })
})

test('another filter begins the list anew, whatever still comes for the one before', async () => {
  const answers: Record<string, () => void> = {}
  const fetcher = (_cursor: number, { word }: { word: string }) =>
    new Promise<readonly [{ list: string[] }, number]>(resolve => {
      // Keyed by word, so that the request for "a" can be answered after the one for "ab". Without
      // `remain` a page counts as the last, hence "full".
      answers[word] = () => resolve([{ list: word ? [word] : [] }, 1])
    })
  const { result, rerender } = renderHook(({ word }) => usePagedList({ fetcher, filter: { word } }), {
    initialProps: { word: 'a' },
  })
  rerender({ word: 'ab' })
  await act(async () => answers.ab?.())
  // This answer belongs to the list that the new filter replaced, so its row must not show up.
  await act(async () => answers.a?.())
  expect(result.current).toMatchObject({ list: ['ab'], loaderStatus: 'full' })

  rerender({ word: '' })
  expect(result.current).toMatchObject({ list: [], loaderStatus: 'loading' })
  await act(async () => answers['']?.())
  expect(result.current).toMatchObject({ list: [], loaderStatus: 'empty' })
})

test('a refresh keeps the rows until its answer is here, and what was asked for before it no longer counts', async () => {
  const answers: ((list: string[]) => void)[] = []
  const fetcher = (cursor: number) =>
    new Promise<readonly [{ list: string[]; remain: number }, number]>(resolve =>
      answers.push(list => resolve([{ list, remain: 1 }, cursor + 1])),
    )
  const { result } = renderHook(() => usePagedList({ fetcher }))
  // The index counts requests in the order in which they were sent, whichever method sent them.
  const answer = (index: number, ...list: string[]) => act(async () => answers[index]?.(list))
  await answer(0, 'old')

  // `void` keeps the promise from `act`, which would otherwise wait for an answer that the test
  // has yet to give.
  act(() => void result.current.fetchMore())
  act(() => void result.current.refresh())
  expect(result.current).toMatchObject({ list: ['old'], status: 'success', moreStatus: 'loading', refreshing: true })
  await answer(2, 'new')
  expect(result.current).toMatchObject({ list: ['new'], moreStatus: 'success', refreshing: false })
  // Request 1 was to continue the old rows. Appended now, it would put "older" behind "new".
  await answer(1, 'older')
  expect(result.current.list).toEqual(['new'])

  act(() => void result.current.fetchMore())
  act(() => void result.current.refresh())
  // Both answers arrive in one `act`, the outdated page first, so no render between them can hide
  // a mix-up.
  await act(async () => {
    answers[3]?.(['next'])
    answers[4]?.(['newest'])
  })
  expect(result.current.list).toEqual(['newest'])
})

test('a row that is taken out while an answer is on its way does not come back with it', async () => {
  const answers: (() => void)[] = []
  const fetcher = (page: number) =>
    new Promise<readonly [{ list: string[]; remain: number }, number]>(resolve =>
      answers.push(() => resolve([{ list: ['a', 'b'], remain: 1 }, page + 1])),
    )
  const { result } = renderHook(() => usePagedList({ fetcher }))
  await act(async () => answers[0]?.())
  act(() => void result.current.refresh())
  // The answer under way still holds "a" and "b". The change has to be applied to it as well, or
  // "a" would return when the refresh replaces the rows.
  act(() => result.current.changeList(list => list.filter(row => row !== 'a')))
  await act(async () => answers[1]?.())
  expect(result.current.list).toEqual(['b'])
})

test('pages without a row are passed over, but not for ever', async () => {
  const fetcher = vi.fn(async (page: number) => {
    // The server numbers its pages in text.
    const next = String(page + 1) as unknown as number
    // `remain` promises more on every page, so only a limit on empty pages can end the search. The
    // cursor must become a number before it is used, since "1" + 1 would give "11".
    return [{ list: page === 2 ? ['row'] : null, remain: '9' }, next] as const
  })
  const { result } = renderHook(() => usePagedList({ fetcher }))
  await waitFor(() => expect(result.current).toMatchObject({ list: ['row'], moreStatus: 'success' }))
  await act(() => result.current.fetchMore())
  expect(result.current).toMatchObject({ list: ['row'], moreStatus: 'empty' })
  // The first load takes pages 0, 1 and 2, where the row is. `fetchMore` then tries ten empty
  // pages, 3 to 12, and gives up: 13 calls in all.
  expect(fetcher.mock.calls.flat()).toEqual(Array.from({ length: 13 }, (_, page) => [page, undefined]).flat())
})

test('rows that a predicate finds are replaced, and the page knows when its first answer was made', async () => {
  // The hook fills in a track that exists but opens none, and finds it by the `react_id` that the
  // wrapper provides.
  openPageTrack({ auth_info: { u: '1' }, req: { component: 'Search' }, react_id: 'search' })
  const fetcher = async (cursor: number) =>
    [{ list: rows(cursor), remain: true, node_request_start: cursor + 5, node_request_end: cursor + 9 }, 1] as const
  const { result } = renderHook(() => usePagedList({ fetcher }), { wrapper: inPage({ react_id: 'search' }) })
  await waitFor(() => expect(result.current.list).toHaveLength(1))
  await act(() => result.current.fetchMore())

  act(() =>
    result.current.findAndUpdate(
      ({ id }) => id === 1,
      (row, name) => ({ ...row, name }),
      '李雷',
    ),
  )
  expect(result.current.list).toEqual([
    { id: 0, name: '' },
    { id: 1, name: '李雷' },
  ])
  // The second page reported 6 and 10. The times of the first stay, because a start that is
  // already set is not overwritten.
  expect(pageTrackOf('search')).toMatchObject({ track_node_request_start: 5, track_node_request_end: 9 })
  closePageTrack('search')
})
