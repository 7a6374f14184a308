import { observer } from 'mobx-react-lite'
import type { ReactElement, ReactNode, Ref } from 'react'
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { SwipeRowList } from '@/components/list/SwipeRowList'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { keyOfPerson, type PeopleListStore } from '@/page/network/people/PeopleListStore'
import type { RecommendedTag } from '@/page/network/people/PeopleSource'
import { usePeopleRows } from '@/page/network/people/usePeopleRows'

interface Section {
  key: string
  element: ReactElement
}

interface Props {
  people: PeopleListStore
  /** What stands above the people. */
  sections?: readonly Section[]
  /** The section that stays in sight. */
  stickyKey?: string
  renderTags?: (tags: readonly RecommendedTag[]) => ReactNode
  /** Of the page: a short list is filled up to it, so that the tabs can reach the top. */
  height?: number
  /** In the place of the list's own, for a page with more to load. */
  refreshing?: boolean
  onRefresh?: () => void
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void
  listRef?: Ref<FlatList<string>>
}

const keyOf = (key: string) => key
const noSections: readonly Section[] = []

/** A page of blocks that ends in a list of people: one list, which draws only what is near the screen. */
export const PeoplePageList = observer(function PeoplePageList({
  people: store,
  sections = noSections,
  stickyKey,
  renderTags,
  height,
  refreshing = store.pages.refreshing,
  onRefresh = store.pages.refresh,
  ...list
}: Props) {
  const { people, renderPerson, footer, loadMore } = usePeopleRows(store, { renderTags, height })
  const keys = [...sections.map(({ key }) => key), ...people.map(keyOfPerson)]
  // What they read may have changed with the page.
  const drawRow = ({ index }: { index: number }) => sections[index]?.element ?? renderPerson(index - sections.length)
  const sticky = sections.findIndex(({ key }) => key === stickyKey)
  return (
    <ExposureContainer exposureMode="virtualList">
      <SwipeRowList
        {...list}
        refreshing={refreshing}
        onRefresh={onRefresh}
        isMainScrollView
        nestedScrollEnabled
        keepsOpen={store.source.tab === 'recommend'}
        data={keys}
        // Sections draw themselves anew with the page.
        extraData={sections}
        keyExtractor={keyOf}
        renderItem={drawRow}
        stickyHeaderIndices={sticky < 0 ? undefined : [sticky]}
        onEndReachedThreshold={0.2}
        onEndReached={loadMore}
        ListFooterComponent={footer}
      />
    </ExposureContainer>
  )
})
