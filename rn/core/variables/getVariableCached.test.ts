/*
 * Tests the shared store of remote variables and the hooks over it, along with the hooks that call
 * the request directly. Most sharing is proved by spying on the global fetch and counting its
 * calls or reading their URLs, so the counts hold only when a test starts with nothing stored.
 * Hooks run inside a page wrapper, and their first result is compared before the answer arrives,
 * then again once it has.
 */
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { renderHook, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { setCurrentPage } from '@/core/page/currentPage'
import { getVariableCached, getVariableCachedUnsafe } from '@/core/variables/getVariableCached'
import { useFetchVariables } from '@/core/variables/useFetchVariables'
import { useGetVariables } from '@/core/variables/useGetVariables'
import { useGetVariablesForUser } from '@/core/variables/useGetVariablesForUser'
import { useHasUserHierarchy } from '@/core/variables/useHasUserHierarchy'
import { useProfileTitleExp } from '@/core/variables/useProfileTitleExp'
import { useVersionGate } from '@/core/variables/useVersionGate'

const name = 'business_card_tag'

test('many who ask at once share one request, and it serves for ten minutes from its start', async () => {
  const fetched = vi.spyOn(globalThis, 'fetch')
  expect(getVariableCachedUnsafe(name)).toBeUndefined()
  expect(await Promise.all(Array.from({ length: 20 }, () => getVariableCached(name)))).toEqual(Array(20).fill('1'))
  const start = Date.now()
  // One second short of the ten minutes. The start is read after the request has finished, so that
  // second also covers the time the request itself took.
  vi.setSystemTime(start + 599_000)
  await getVariableCached(name)
  expect(fetched).toHaveBeenCalledTimes(1)

  vi.setSystemTime(start + 600_000)
  // The unsafe read ignores the expiry and still gives the old value, while the next normal read
  // sends a second request.
  expect(getVariableCachedUnsafe(name)).toBe('1')
  await getVariableCached(name)
  expect(fetched).toHaveBeenCalledTimes(2)
})

test('a failure is kept as an empty text; before the login the route says who asks', async () => {
  startHost({ mood: 'failing' })
  // With an empty member id, the uid of the route is sent as u. It replaces the empty one because
  // extras are spread last into the query.
  setCurrentPage({ auth_info: { u: '' }, req: { component: 'A', query: { uid: '1007' } }, react_id: '1' })
  const fetched = vi.spyOn(globalThis, 'fetch')
  // The calls run one after the other, so the second is answered from the stored empty text and
  // not from a pending request.
  expect([await getVariableCached(name), await getVariableCached(name)]).toEqual(['', ''])
  expect(fetched).toHaveBeenCalledTimes(1)
  expect(fetched.mock.calls[0]?.[0]).toContain('u=1007')
})

test('a gate opens from its version on', async () => {
  const use = (minVersion?: string) =>
    renderHook(() => useVersionGate(name, '0', { minVersion }), { wrapper: inPage() }).result
  const closed = use('6.8.1')
  const open = use('6.8.0')
  expect(open.current).toMatchObject({ value: '0', loading: true, init: false })
  await waitFor(() => expect(open.current).toEqual({ value: '1', [name]: '1', loading: false, init: true }))
  // Checked after the open gate has settled. A closed gate is not loading and never becomes init,
  // because its effect returns before asking.
  expect(closed.current).toEqual({ value: '0', [name]: '0', loading: false, init: false })
})

test('a gate that is asked for another variable forgets the first', async () => {
  const { result, rerender } = renderHook(({ name }) => useVersionGate(name, '0'), {
    initialProps: { name },
    wrapper: inPage(),
  })
  await waitFor(() => expect(result.current.value).toBe('1'))
  rerender({ name: 'unknown' })
  // The state still holds the first answer in this render. Comparing its name with the new one
  // discards it at once, before the effect runs.
  expect(result.current).toEqual({ value: '0', unknown: '0', loading: true, init: false })
  // The empty answer falls back to the default but still counts as an answer, so init turns true.
  await waitFor(() => expect(result.current).toEqual({ value: '0', unknown: '0', loading: false, init: true }))
})

test('a variable that the server does not know leaves the default', async () => {
  const { result } = renderHook(() => useVersionGate('unknown', '3'), { wrapper: inPage() })
  await waitFor(() => expect(result.current).toMatchObject({ value: '3', init: true }))
})

test('the profile’s title and the hierarchy of users', async () => {
  const { result } = renderHook(() => [useProfileTitleExp(), useHasUserHierarchy()], { wrapper: inPage() })
  expect(result.current).toEqual([{ enabled: false, exp2: false, ready: false }, false])
  await waitFor(() => expect(result.current).toEqual([{ enabled: true, exp2: false, ready: true }, true]))
})

test('the hooks that ask for several share one answer by their names, and ask for nothing while told so', async () => {
  const fetched = vi.spyOn(globalThis, 'fetch')
  const defaults = { [name]: '0', unknown: '3' }
  const answer = { [name]: '1', unknown: '3' }
  const use = (options?: Parameters<typeof useGetVariables>[1]) =>
    renderHook(() => useGetVariables(defaults, options), { wrapper: inPage() }).result

  // A check that says no gives a null key, for which SWR fetches nothing.
  const checked = use({ preCheckFn: () => false })
  const first = use({ preCheckFn: () => true, from: 'search' })
  expect(first.current.data).toBeUndefined()
  await waitFor(() => expect(first.current.data).toEqual(answer))
  // The key is built from the names alone, so this caller, without the extra field, finds the
  // answer in its first render.
  expect(use().current.data).toEqual(answer)
  expect(checked.current.data).toBeUndefined()

  const fetchIf = (enabled?: boolean, names?: typeof defaults) =>
    renderHook(() => useFetchVariables(names, enabled), { wrapper: inPage() }).result.current.data
  expect([fetchIf(), fetchIf(false, defaults), fetchIf(true, defaults)]).toEqual([undefined, undefined, answer])
  // Cutting the first four parts drops the address with u, then appid, version and channel. One
  // request is left, with the extra field of the caller that started it.
  expect(fetched.mock.calls.map(([url]) => String(url).split('&').slice(4))).toEqual([
    [`variables=${name}%2Cunknown`, 'from=search'],
  ])

  // This hook goes past both stores and sends the u of its page context as an extra, so a new
  // request goes out.
  const page = inPage({ auth_info: { u: '1004' } })
  const { result } = renderHook(() => useGetVariablesForUser(defaults), { wrapper: page })
  expect(result.current).toEqual({})
  await waitFor(() => expect(result.current).toEqual(answer))
  expect(fetched.mock.lastCall?.[0]).toContain('u=1004')
})
