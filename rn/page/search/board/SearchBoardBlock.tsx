/*
 * Connects the ranked boards to the page they stand in. It supplies the page context, the way to
 * search and the fields for the records, and passes the remaining properties on to RankBoardTabs.
 * A press ends in the usual search unless the caller gives its own doSearch; both count as clicks
 * from the rank source.
 */
import { type ComponentType, useMemo } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { RankBoardTabs } from '@/page/search/board/RankBoardTabs'
import { noteClickSource, SearchClickSource } from '@/page/search/clickSources'
import type { RankList } from '@/page/search/request/homeRecords'
import { useSearch } from '@/page/search/useSearch'

interface SearchBoardBlockProps {
  rankList?: readonly RankList[]
  sid?: string
  /** What stands in the place of words, by the name that a list gives. */
  customViews?: Record<string, ComponentType>
  initialPage?: number
  /** In the place of the usual way to search. */
  doSearch?: (word: string, ptype?: string) => void
  tabTitleStyle?: StyleProp<TextStyle>
  tabContainerStyle?: StyleProp<ViewStyle>
}

const route = record({ frm_tab: text })
/**
 * Goes into the records of single words, while the exposure of the block takes its fr from the
 * route.
 */
const records = { fr: 'everything' }

/** What others search for, in ranked lists. */
export function SearchBoardBlock({ rankList, doSearch, ...tabs }: SearchBoardBlockProps) {
  const context = usePageContext()
  const { frm_tab: fr } = useRoute(route)
  // Stays the same object until fr changes, so a new render alone does not hand the tracker new
  // fields.
  const extra = useMemo(() => ({ search_history: 0, search_rec: 0, search_board: 1, fr }), [fr])
  // Called even when doSearch replaces it, because a hook may not depend on a condition.
  const search = useSearch(SearchClickSource.rank)
  // A search of the caller's knows nothing of the source, so it is noted here before the words are
  // handed over.
  const searchElsewhere = (word: string, ptype?: string) => {
    noteClickSource(SearchClickSource.rank)
    doSearch?.(word, ptype)
  }
  return (
    <ExposureTracker event="search_mainpage_show" click={false} extra={extra}>
      <RankBoardTabs
        {...tabs}
        context={context}
        rank_list={rankList}
        ping_params={records}
        doSearch={doSearch ? searchElsewhere : search}
      />
    </ExposureTracker>
  )
}
