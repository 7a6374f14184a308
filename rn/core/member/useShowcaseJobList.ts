import { useCallback, useRef, useState } from 'react'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { getJobList, type ShowcaseJob } from '@/core/member/getJobList'
import { isSameId } from '@/core/util/isSameId'

interface ShowcaseState {
  list: readonly ShowcaseJob[]
  /** Whether more pages exist. */
  remain: unknown
  /** The next page to ask for. */
  page: number
  /** The first load. */
  page_loader: LoadStatus
  load_more_status?: LoadStatus
}

const shownJudges: unknown[] = [0, 1, 2, 5]
const isOpen = ({ status, judge }: ShowcaseJob) => status === 1 && shownJudges.includes(judge)

/** The positions that a member shows on the profile, page by page. */
export function useShowcaseJobList(openOnly: boolean, u2: number | string) {
  const [state, setState] = useState<ShowcaseState>({ list: [], remain: true, page: 0, page_loader: 'loading' })
  const starts = useRef(0)

  const loadList = useCallback(
    async (page = 0) => {
      if (page === 0) starts.current += 1
      const start = starts.current
      const change = (next: (state: ShowcaseState) => Partial<ShowcaseState>) => {
        // A page that was asked for before the list began anew does not belong to it.
        if (start === starts.current) setState(state => ({ ...state, ...next(state) }))
      }
      const fail = () => change(() => ({ page_loader: 'success', load_more_status: 'error' }))

      change(() => ({ load_more_status: 'loading' }))
      const query = { page, count: 10, data_version: '4.1', client: 'app', shop_window_flag: 1, u2 }
      const reply = await getJobList(query).catch(error => {
        fail()
        throw error
      })
      if (reply.result !== 'ok') {
        fail()
        return reply
      }

      const { submits, remain } = reply
      const shown = (submits ?? []).filter(job => !openOnly || isOpen(job))
      change(({ list }) => ({
        list: page === 0 ? shown : [...list, ...shown],
        remain,
        page: page + 1,
        page_loader: 'success',
        load_more_status: remain ? 'success' : 'empty',
      }))
      return reply
    },
    [openOnly, u2],
  )

  const deleteById = useCallback((id: ShowcaseJob['id']) => {
    setState(state => ({ ...state, list: state.list.filter(job => !isSameId(job.id, id)) }))
  }, [])
  const setPageLoader = useCallback((page_loader: LoadStatus) => setState(state => ({ ...state, page_loader })), [])

  return { ...state, loadList, deleteById, setPageLoader }
}
