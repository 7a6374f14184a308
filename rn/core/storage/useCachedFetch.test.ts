/*
 * Follows one remote value, stored under the key 'card', through the hook, the value that pages
 * share and the phone's storage. The tests mount the hook in several pages and decide when and how
 * fetches end. They then look at what is shown, at `ready`, and in some cases at the stored copy.
 * Since the key stays the same, hooks mounted within a test work on the same value until
 * `startHost` begins a new run.
 */
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { act, renderHook, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { useCachedFetch } from '@/core/storage/useCachedFetch'

type Fetcher = () => Promise<string>

const use = (fetcher: Fetcher, react_id = '1', options?: Parameters<typeof useCachedFetch>[3]) =>
  renderHook(() => useCachedFetch('card', fetcher, 'default', options), { wrapper: inPage({ react_id }) })

/**
 * Each call takes the next text. A call beyond the list would yield undefined, which counts as a
 * failed fetch.
 */
const answers = (...texts: string[]) => {
  const fetcher = vi.fn<Fetcher>()
  for (const text of texts) fetcher.mockResolvedValueOnce(text)
  return fetcher
}

/** A fetcher whose answers come when the test says so. */
function onDemand() {
  const fetches: { resolve: (text: string) => void; reject: (error: Error) => void }[] = []
  const fetcher: Fetcher = () => new Promise((resolve, reject) => fetches.push({ resolve, reject }))
  return { fetcher, fetches }
}

// At 'app' page 2 finds the value fetched and asks for nothing. At 'page' its first hook fetches
// again and its second does not, so four hooks make two fetches, and page 1 shows the second
// answer too.
test.each([
  ['app', 1, 'first'],
  ['page', 2, 'second'],
] as const)('at the level "%s" two pages fetch %i times', async (cacheLevel, times, last) => {
  const level = { cacheLevel }
  const fetcher = answers('first', 'second', 'third')
  const shown = use(fetcher, '1', level)
  use(fetcher, '1', level)
  await waitFor(() => expect(shown.result.current).toMatchObject({ data: 'first', ready: true }))

  use(fetcher, '2', level)
  use(fetcher, '2', level)
  await waitFor(() => expect(shown.result.current.data).toBe(last))
  expect(fetcher).toHaveBeenCalledTimes(times)
})

// The last two columns are what shows after the first fetch fails, and after a later refresh fails
// once 'new' has come.
test.each([
  ['the default', false, 'default', 'default'],
  ['where it is wanted the last good one', true, 'old', 'new'],
])('after a restart the stored value shows, after a failure %s', async (_, keepsLast, afterFirst, afterNext) => {
  const before = use(answers('old'))
  await waitFor(() => expect(before.result.current.data).toBe('old'))

  startHost()
  const { fetcher, fetches } = onDemand()
  const { result } = use(fetcher, '1', { keepsLast })
  expect(result.current).toMatchObject({ data: 'default', ready: false })
  await waitFor(() => expect(result.current).toMatchObject({ data: 'old', ready: true }))

  // Without `keepsLast` the default is set as the fetched value and covers the stored 'old'; with
  // it, 'old' stays.
  await act(async () => fetches[0]?.reject(new Error('offline')))
  expect(result.current).toMatchObject({ data: afterFirst, ready: true })

  // Whoever comes next tries again.
  use(fetcher)
  await act(async () => fetches[1]?.resolve('new'))
  expect(result.current.data).toBe('new')

  // This `refresh` belongs to the first hook, so that hook's `keepsLast` decides, although the one
  // mounted later has none.
  const { refresh } = result.current
  const refreshed = refresh()
  await act(async () => fetches[2]?.reject(new Error('offline')))
  expect([await refreshed, result.current.data]).toEqual([afterNext, afterNext])
})

// When the default counts as the value, `ready` becomes true. With `keepsLast` nothing is set, so
// the default is shown while `ready` stays false.
test.each([
  ['which counts', false],
  ['which is no good one to keep', true],
])('without a good value a failure leaves the default, %s', async (_, keepsLast) => {
  const { result } = use(() => Promise.reject(new Error('offline')), '1', { keepsLast })
  await act(() => result.current.refresh())
  expect(result.current).toMatchObject({ data: 'default', ready: !keepsLast })
})

test('an answer after six seconds is stored, and shows when the page is drawn again', async () => {
  vi.useFakeTimers()
  const { fetcher, fetches } = onDemand()
  const { result, rerender } = use(fetcher)
  await act(() => vi.advanceTimersByTimeAsync(5999))
  expect(result.current.ready).toBe(false)
  // The millisecond that completes 6000 ends the wait: the default takes the value's place and the
  // hooks are told.
  await act(() => vi.advanceTimersByTimeAsync(1))
  expect(result.current).toMatchObject({ data: 'default', ready: true })

  await act(async () => fetches[0]?.resolve('late'))
  // The late answer is already in the shared value, but listeners were told at the timeout and are
  // not told again, so it takes a new drawing to show it.
  expect(result.current.data).toBe('default')
  rerender()
  expect(result.current.data).toBe('late')
  expect(localStorage.getItem('USE_CACHE:1001/card')).toBe('"late"')
})

// `refresh` starts fetch 1 while fetch 0 is still open, which makes 1 the latest. Whether 0 then
// brings a value or fails, it may neither replace 'bought' nor mark the value as missing.
test.each(['resolve', 'reject'] as const)('an older fetch that ends last changes nothing (%s)', async end => {
  const { fetcher, fetches } = onDemand()
  const { result } = use(fetcher)
  const { refresh } = result.current
  const refreshed = refresh()
  await act(async () => fetches[1]?.resolve('bought'))
  await act(async () => fetches[0]?.[end](new Error('older') as Error & string))

  expect(await refreshed).toBe('bought')
  expect(result.current).toMatchObject({ data: 'bought', ready: true })
  expect(localStorage.getItem('USE_CACHE:1001/card')).toBe('"bought"')
})
