/*
 * Loads one written topic by its id and reports it with a load status. The load runs on mount and
 * again for a new id, and the returned `fetchInfo` repeats it, for instance after an error. A
 * failed load leaves earlier `data` in place.
 */
import { useCallback, useEffect, useRef, useState } from 'react'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { fetchTopicCreateInfoApi, type WrittenTopic } from '@/page/content/topic/api/globalTopicApi'

/** A topic as its author has written it. Without an `id` there is nothing to load. */
export function useFetchTopicCreate(id?: number | string) {
  const [pageStatus, setPageStatus] = useState<LoadStatus>(id ? 'loading' : 'success')
  const [data, setData] = useState<WrittenTopic>()
  const latest = useRef<object>(undefined)

  const fetchInfo = useCallback(async () => {
    if (!id) return
    // A fresh object marks each request. If another starts before this one is answered, `latest`
    // no longer matches and the older reply is dropped, so it cannot overwrite the newer one.
    const asked = {}
    latest.current = asked
    setPageStatus('loading')
    const written = await fetchTopicCreateInfoApi(id).catch(() => undefined)
    if (latest.current !== asked) return
    if (written) setData(written)
    setPageStatus(written ? 'success' : 'error')
  }, [id])

  useEffect(() => {
    fetchInfo()
  }, [fetchInfo])
  return { data, pageStatus, fetchInfo }
}
