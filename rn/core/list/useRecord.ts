import { useEffect, useState, useSyncExternalStore } from 'react'
import { askAndFollow, type Follow } from '@/core/list/Follow'
import { LoadedRecord } from '@/core/list/LoadedRecord'
import { useDeepCompareMemo } from '@/core/util/useDeepCompareMemo'

interface Options<Data, Filter> {
  fetcher: (filter: Filter) => Promise<Data>
  /** All that the answer depends on. With another one, the page begins anew. */
  filter?: Filter
  /** What other pages change in it. */
  follow?: Follow<Data>
}

/** What a page shows of one request, made at once. `RecordLoader` draws it; `retry` also loads it anew. */
export function useRecord<Data, Filter>({ fetcher, filter, follow }: Options<Data, Filter>) {
  const load = () =>
    askAndFollow(
      () => fetcher(filter as Filter),
      data => [data],
      follow,
    )
  const record = useDeepCompareMemo(() => new LoadedRecord(load), filter)
  const state = useSyncExternalStore(record.subscribe, record.getState)
  const [followFirst] = useState(() => follow)

  useEffect(() => {
    record.load()
    const stop = followFirst?.(apply => {
      const { data } = record.getState()
      if (data !== undefined) apply([data])
    })
    return () => {
      stop?.()
      record.close()
    }
  }, [record, followFirst])
  return { ...state, retry: record.load }
}

/** What `useRecord` answers. */
export type RecordStatus<Data> = ReturnType<typeof useRecord<Data, unknown>>
