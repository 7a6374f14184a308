/*
 * Feeds useLoadedList with a member's positions, ten to a page. Closed ones are filtered out after
 * each reply, so a page may add fewer than ten, or none, while `remain` still promises more.
 */
import { useCallback } from 'react'
import { useLoadedList } from '@/core/list/useLoadedList'
import { getJobList, type ShowcaseJob } from '@/core/member/getJobList'

const shownJudges: unknown[] = [0, 1, 2, 5]
const isOpen = ({ status, judge }: ShowcaseJob) => status === 1 && shownJudges.includes(judge)

/** The positions that a member shows on the profile, page by page. */
export function useShowcaseJobList(openOnly: boolean, u2: number | string) {
  const ask = useCallback(
    async (page: number) => {
      const query = { page, count: 10, data_version: '4.1', client: 'app', shop_window_flag: 1, u2 }
      const reply = await getJobList(query)
      const { result, submits = [], remain } = reply
      // Undefined items mark a failed reply; an empty list is a page with nothing to show.
      return { reply, remain, items: result === 'ok' ? submits.filter(job => !openOnly || isOpen(job)) : undefined }
    },
    [openOnly, u2],
  )
  return useLoadedList(ask)
}
