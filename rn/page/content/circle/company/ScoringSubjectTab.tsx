/*
 * Lists the scoring subjects of the selected circle from a store that belongs to the circle, not
 * to this component. Opening the tab records a show and loads the first page if needed; reaching
 * the end asks the store for more.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ScoringListFooter } from '@/page/content/anonymous/scoring/ScoringListFooter'
import { ScoringSubjectCard } from '@/page/content/anonymous/scoring/ScoringSubjectCard'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { useTabShowRecord } from '@/page/content/circle/company/useTabShowRecord'
import type { Gossip } from '@/page/record/gossip/Gossip'

const { Gap } = makeParts(() => ({ Gap: view({ height: 8 }) }))

const keyOf = ({ id }: Gossip) => String(id)

/** The tab of a circle where its members score things. */
export const ScoringSubjectTab = observer(function ScoringSubjectTab() {
  const { scoringSubjectListStore: store, selectedWebcid } = useCircle()

  useTabShowRecord('company_circle_scoring_subject_list_page_show')
  // The store outlives the tab, so coming back to the same circle keeps its rows. Only another
  // `webcid` starts the list afresh.
  useEffect(() => {
    if (store.webcid !== selectedWebcid) store.initPage(selectedWebcid)
  }, [store, selectedWebcid])

  const drawCard = useCallback(
    ({ item }: ListRenderItemInfo<Gossip>) => <ScoringSubjectCard subject={item} store={store} />,
    [store],
  )
  // Scrolling is switched off here, so the surroundings must do it.
  return (
    <KTFlatList
      data={store.list}
      keyExtractor={keyOf}
      renderItem={drawCard}
      scrollEnabled={false}
      ItemSeparatorComponent={Gap}
      onEndReached={store.loadMore}
      ListFooterComponent={<ScoringListFooter store={store} />}
    />
  )
})
