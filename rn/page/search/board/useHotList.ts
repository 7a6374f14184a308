import { useEffect, useState } from 'react'
import { fetchHotList } from '@/page/search/board/fetchHotList'
import type { RankList } from '@/page/search/request/homeRecords'

/** The first board of the search home. Where a search has found nothing it is a help; without it nothing is missing. */
export function useHotList() {
  const [boards, setBoards] = useState<readonly RankList[]>([])
  useEffect(() => {
    fetchHotList().then(setBoards, () => {})
  }, [])
  return boards
}
