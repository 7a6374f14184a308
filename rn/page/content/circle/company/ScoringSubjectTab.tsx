import { observer } from 'mobx-react-lite'
import { useCallback, useEffect } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { ScoringListFooter } from '@/page/content/anonymous/scoring/ScoringListFooter'
import { ScoringSubjectCard } from '@/page/content/anonymous/scoring/ScoringSubjectCard'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import type { Gossip } from '@/page/content/record/gossip/Gossip'

const { Gap } = makeParts(() => ({ Gap: view({ height: 8 }) }))

const keyOf = ({ id }: Gossip) => String(id)

/** The tab of a circle where its members score things. */
export const ScoringSubjectTab = observer(function ScoringSubjectTab() {
  const context = usePageContext()
  const { scoringSubjectListStore: store, selectedWebcid } = useCircle()

  useEffect(() => {
    logV2(context, 'company_circle_scoring_subject_list_page_show', { webcid: selectedWebcid })
    if (store.webcid !== selectedWebcid) store.initPage(selectedWebcid)
    return store.listen()
  }, [context, store, selectedWebcid])

  const drawCard = useCallback(
    ({ item }: ListRenderItemInfo<Gossip>) => <ScoringSubjectCard subject={item} store={store} />,
    [store],
  )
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
