import { useCallback, useEffect, useSyncExternalStore } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { CachedValue } from '@/core/storage/CachedValue'
import { forRun } from '@/core/storage/runMemory'

interface Options {
  cacheLevel?: 'app' | 'page'
  /** After a failed fetch the last good value stays. Else the default takes its place. */
  keepsLast?: boolean
}

const cachedValues = forRun(() => new Map<string, CachedValue<unknown>>())

/** The value that the hook shows. Whoever fetches it does so for all pages. */
export function cachedValue<Value>(u: string, key: string) {
  const storeKey = `USE_CACHE:${u}/${key}`
  const value = cachedValues().get(storeKey) ?? new CachedValue(storeKey)
  cachedValues().set(storeKey, value)
  return value as CachedValue<Value>
}

/**
 * A remote value that all pages share under its key: fetched once, or once for each page that opens. Until it comes, the
 * member's copy from an earlier run is shown. `ready` tells that the value is known, `settled` also that it could not be
 * had: whoever waits for it goes on with the default.
 */
export function useCachedFetch<Value>(
  key: string,
  fetcher: () => Promise<Value>,
  defaultValue: Value,
  { cacheLevel = 'app', keepsLast }: Options = {},
) {
  const { auth_info, react_id } = usePageContext()
  const value = cachedValue<Value>(auth_info.u, key)
  useSyncExternalStore(value.subscribe, value.countChanges)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for what is fetched
  const refresh = useCallback(() => value.fetch(fetcher, defaultValue, keepsLast), [value])

  useEffect(() => {
    const isNewPage = cacheLevel === 'page' && value.isNewTo(react_id)
    if (isNewPage || value.isMissing) refresh()
  }, [value, refresh, cacheLevel, react_id])

  return {
    data: value.current?.value ?? defaultValue,
    ready: value.current !== undefined,
    settled: value.countChanges() > 0,
    refresh,
  }
}
