/*
 * Draws the list of community posts that a store holds, and redraws when the observed fields of
 * the store change. The store goes to the loader list as its data source, while two contexts carry
 * the search and the marked texts down to the rows, which read them without props. Rows are drawn
 * by `drawContent`. An empty list offers to widen the search, but only while the store is
 * narrowed; otherwise there is no such offer.
 */
import { observer } from 'mobx-react-lite'
import { type ReactElement, useMemo } from 'react'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { FeedListWithLoader } from '@/page/content/feed/list/FeedListWithLoader'
import { MarkedTextsContext } from '@/page/post/blocks/text/MarkedTexts'
import { drawContent } from '@/page/search/community/ContentRow'
import { NothingFound } from '@/page/search/list/NothingFound'
import { ResultListContext } from '@/page/search/list/ResultListContext'
import type { SearchResultEntry } from '@/page/search/list/SearchResultEntry'
import type { SearchResultListStore } from '@/page/search/list/SearchResultListStore'

interface Props {
  store: SearchResultListStore
  /** Stands above the first post. */
  header?: ReactElement
}

const { Between } = makeParts(tokens => ({
  Between: view({ paddingHorizontal: 12, backgroundColor: tokens['bg-card'] }),
}))

/** Posts of both kinds that were found. */
export const CommunityResultList = observer(function CommunityResultList({ store, header }: Props) {
  const { sid, searchText: word, marked } = store
  // Keeps its identity until `sid` or the word changes, so that other redraws of the list do not
  // redraw each row that reads the context.
  const search = useMemo(() => ({ sid, word, ptype: 'community' }), [sid, word])
  return (
    <ResultListContext value={search}>
      <MarkedTextsContext value={marked}>
        <ExposureContainer exposureMode="scrollView">
          <FeedListWithLoader
            dataStore={store}
            renderItem={drawContent}
            listProps={listProps}
            loadMoreNoTimeout
            ListHeaderComponent={header}
            ItemSeparatorComponent={ContentLine}
            listEmptyView={() => (
              <NothingFound sid={sid} onWiden={store.isNarrowed ? () => store.widen() : undefined} />
            )}
          />
        </ExposureContainer>
      </MarkedTextsContext>
    </ResultListContext>
  )
})

/**
 * With 'handled', a tap on something that takes taps reaches it while the keyboard is open; a drag
 * puts the keyboard away.
 */
const listProps = { keyboardShouldPersistTaps: 'handled', keyboardDismissMode: 'on-drag' } as const

/**
 * The entry above the gap decides: its flag leaves the line out, and without a leading entry the
 * line is drawn.
 */
const ContentLine = ({ leadingItem }: { leadingItem?: SearchResultEntry }) =>
  leadingItem?.data.hide_flat_list_separator_line ? null : (
    <Between>
      <SeparatorLine1 />
    </Between>
  )
