import { observer } from 'mobx-react-lite'
import { type ReactElement, type ReactNode, type Ref, useCallback } from 'react'
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { SwipeRowList } from '@/components/list/SwipeRowList'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import type { CardProps } from '@/page/network/card/context/CardProps'
import { keyOfPerson, type PeopleListStore } from '@/page/network/people/PeopleListStore'
import type { RecommendedTag } from '@/page/network/people/PeopleSource'
import { usePeopleRows } from '@/page/network/people/usePeopleRows'

interface Section {
  key: string
  element: ReactElement
}

interface Props {
  /** What stands above the people. */
  sections: readonly Section[]
  /** The section that stays in sight. */
  stickyKey: string
  people: PeopleListStore
  /** What the page wants of every card. */
  look?: Partial<CardProps>
  renderTags?: (tags: readonly RecommendedTag[]) => ReactNode
  /** Of the page: a short list is filled up to it, so that the tabs can reach the top. */
  height: number
  refreshing: boolean
  onRefresh: () => void
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void
  listRef?: Ref<FlatList<string>>
}

/** A page of blocks that ends in a list of people: one list, which draws only what is near the screen. */
export const PeoplePageList = observer(function PeoplePageList({
  sections,
  stickyKey,
  people: store,
  look,
  renderTags,
  height,
  ...list
}: Props) {
  const { people, renderPerson, footer, loadMore } = usePeopleRows(store, { look, renderTags, height })
  const keys = [...sections.map(({ key }) => key), ...people.map(keyOfPerson)]
  const keyOf = useCallback((key: string) => key, [])
  return (
    <ExposureContainer exposureMode="virtualList">
      <SwipeRowList
        {...list}
        isMainScrollView
        keepsOpen={store.source.tab === 'recommend'}
        data={keys}
        // Sections draw themselves anew with the page.
        extraData={sections}
        keyExtractor={keyOf}
        renderItem={({ index }) => sections[index]?.element ?? renderPerson(index - sections.length)}
        stickyHeaderIndices={[sections.findIndex(({ key }) => key === stickyKey)]}
        onEndReachedThreshold={0.2}
        onEndReached={loadMore}
        ListFooterComponent={footer}
      />
    </ExposureContainer>
  )
})
