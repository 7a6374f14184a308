import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { useUserIntention } from '@/page/member/useUserIntention'
import { contactBoard } from '@/page/search/board/contactBoard'
import { SearchBoardBlock } from '@/page/search/board/SearchBoardBlock'
import { useHotList } from '@/page/search/board/useHotList'

/** The boards, and people whom the member could know, where a search has found nobody. */
export function NoResultContactRecBoards({ sid }: { sid?: string }) {
  const boards = useHotList()
  // The tabs take their first one once.
  const { is_extrovert, isKnown } = useUserIntention()
  if (boards.length === 0 || !isKnown) return null
  const tabs = [...boards, { title: '人脉推荐', custom_view: 'contact_rec', boards: [] }]
  return (
    <ExposureTracker event="search_result_list.no_result_contact_rec">
      <SearchBoardBlock
        sid={sid}
        rankList={tabs}
        customViews={contactBoard}
        initialPage={is_extrovert ? tabs.length - 1 : 0}
      />
    </ExposureTracker>
  )
}
