/*
 * Keeps a growing list of job cards in React state, fetched one page at a time, along with the id
 * of the selected job. A caller runs `loadList` with the stored `page`; the reply is appended and
 * `page` moves on by one. Nothing here starts the first load.
 */
import { useState } from 'react'
import type { LoadStatus } from '@/core/list/LoadStatus'
import type { RequestError } from '@/core/request/RequestError'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { fetchJobList } from '@/page/job/list/fetchJobList'

interface Loaded {
  list?: readonly JobCardRecord[]
  /** More pages follow. */
  remain: boolean
  /** The next one. */
  page: number
  load_more_status?: LoadStatus
}

/** Jobs in pages, of which one is selected: at first the first one. */
export function useJobListLoader(selected?: number) {
  const [loaded, setLoaded] = useState<Loaded>({ remain: true, page: 0 })
  const [page_loader, setPageLoader] = useState<LoadStatus>('loading')
  const [selected_id, setSelectedID] = useState(selected)

  const loadList = useEffectEvent(async (page: number = 0) => {
    setLoaded(now => ({ ...now, load_more_status: 'loading' }))
    try {
      const reply = await fetchJobList({ page })
      const { job_list = [], remain = false } = reply
      // Builds on the state at hand, not on the one of the call's start. Page 2 with `remain` true
      // leaves `page` at 3 and the status at 'success'.
      setLoaded(({ list = [] }) => ({
        list: [...list, ...job_list],
        remain: Boolean(remain),
        page: page + 1,
        load_more_status: remain ? 'success' : 'empty',
      }))
      // An id that is already set wins over the first job.
      if (page === 0) setSelectedID(id => id ?? job_list[0]?.id)
      return reply
    } catch (error) {
      setLoaded(now => ({ ...now, load_more_status: 'error' }))
      // What the server has refused is an answer too.
      const { err_body } = error as RequestError
      // A refusal resolves with its body, so the caller must look into the reply; other failures
      // reject.
      if (err_body) return err_body as Partial<Awaited<ReturnType<typeof fetchJobList>>>
      throw error
    } finally {
      setPageLoader('success')
    }
  })
  return { ...loaded, loadList, page_loader, setPageLoader, selected_id, setSelectedID }
}
