import { useEffect } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type HistoryPart, useActivityDelete } from '@/page/search/history/useActivityDelete'
import { useSearchHistoryAbtest } from '@/page/search/history/useSearchHistoryAbtest'

/** Whether entries of a history show the mark that takes them out: always, or after a long press on one of them. */
export function useDeleteMarks(part: HistoryPart) {
  const { activity, changeActivity } = useActivityDelete()
  const { search_history_abtest } = useSearchHistoryAbtest()
  const isAsked = String(search_history_abtest) === '1'
  const isActive = activity === part

  const end = useEffectEvent(() => {
    if (isActive) changeActivity('')
  })
  useEffect(() => end, [])

  return {
    areMarksShown: !isAsked || isActive,
    onLongPress: isAsked ? () => changeActivity(part) : undefined,
    /** A tap on an entry first puts the marks away. */
    beforePress: (press: () => void) => () => (isAsked && isActive ? end() : press()),
  }
}
