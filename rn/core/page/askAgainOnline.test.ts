/*
 * Checks askAgainOnline with a hand-driven network: caches are told to ask again only when a
 * connection follows a loss, and the listener is given up after that or when the page owning the
 * cache closes.
 */
import { renderHook } from '@testing-library/react'
import { createElement, type PropsWithChildren } from 'react'
import { type mutate, SWRConfig, useSWRConfig } from 'swr'
import { expect, test, vi } from 'vitest'
import { askAgainOnline, useOwnCache } from '@/core/page/askAgainOnline'

test('what has failed without a network is asked for again, once, when that is back', () => {
  let tell = (_type: string) => {}
  const stop = vi.fn()
  const hear = vi.fn((handler: typeof tell) => {
    tell = handler
    return stop
  })
  const [shared, own] = [vi.fn(async () => {}), vi.fn(async () => {})]
  // The second cache is handed over twice, yet must be asked again only once, and all share one
  // listener.
  for (const cache of [shared, own, own]) askAgainOnline(cache as unknown as typeof mutate, hear)
  expect(hear).toHaveBeenCalledOnce()

  // The first 'wifi' follows no loss, so it must trigger nothing.
  for (const type of ['wifi', 'none', 'none']) tell(type)
  expect([shared, own].map(({ mock }) => mock.calls.length)).toEqual([0, 0])
  tell('cellular')
  expect([shared, own].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
  expect(stop).toHaveBeenCalledOnce()
})

function useCache() {
  useOwnCache()
  return useSWRConfig().mutate
}

test('a closed page leaves neither its cache behind nor an ear for the network', () => {
  const own = { provider: () => new Map() }
  const wrapper = ({ children }: PropsWithChildren) => createElement(SWRConfig, { value: own }, children)
  // The second visit gets its own stop called only if the first left no listener behind.
  for (const _visit of [1, 2]) {
    const stop = vi.fn()
    const page = renderHook(useCache, { wrapper })
    askAgainOnline(page.result.current, () => stop)
    expect(stop).not.toHaveBeenCalled()
    page.unmount()
    expect(stop).toHaveBeenCalledOnce()
  }
})
