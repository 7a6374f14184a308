import { useEffect, useSyncExternalStore } from 'react'
import { LoadedRecord } from '@/core/list/LoadedRecord'
import { useDeepCompareMemo } from '@/core/util/useDeepCompareMemo'

interface Options<Data, Filter> {
  fetcher: (filter: Filter) => Promise<Data>
  /** All that the answer depends on. With another one, the page begins anew. */
  filter?: Filter
}

/** What a page shows of one request, made at once. `RecordLoader` draws it; `retry` also loads it anew. */
export function useRecord<Data, Filter>({ fetcher, filter }: Options<Data, Filter>) {
  const record = useDeepCompareMemo(() => new LoadedRecord(() => fetcher(filter as Filter)), filter)
  const state = useSyncExternalStore(record.subscribe, record.getState)

  useEffect(() => {
    record.load()
    return record.close
  }, [record])
  return { ...state, retry: record.load }
}

/** What `useRecord` answers. */
export type RecordStatus<Data> = ReturnType<typeof useRecord<Data, unknown>>
