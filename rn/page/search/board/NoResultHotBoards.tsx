/*
 * Shows the hot lists, with a margin at the sides, in place of an empty search result.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { SearchBoardBlock } from '@/page/search/board/SearchBoardBlock'
import { useHotList } from '@/page/search/board/useHotList'

const { Block } = makeParts(() => ({ Block: view({ marginHorizontal: 13 }) }))

/** The boards where a search has found nothing. */
export function NoResultHotBoards({ sid }: { sid?: string }) {
  // While the list is empty nothing is drawn, not even the tracker, so no exposure is recorded
  // without a board.
  const boards = useHotList()
  return boards.length > 0 ? (
    <ExposureTracker event="search_result_list.no_result_rec">
      <Block>
        <SearchBoardBlock sid={sid} rankList={boards} />
      </Block>
    </ExposureTracker>
  ) : null
}
