/*
 * Lists the topics of the circle that is selected, below a panel and above a loader for further
 * pages. The data lives in topicListStore from the circle's context, so it can outlast this tab.
 * Effects load the first page when the store holds another circle and move on past pages without
 * rows; the end of the list asks for the rest. The empty component stands in for loading, failure
 * and having no topics.
 */
import { uniqBy } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useMemo } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { useBroadcast } from '@/core/events/useBroadcast'
import { mostPages } from '@/core/list/getFilledPage'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { isSameId } from '@/core/util/isSameId'
import type { ListedTopic } from '@/page/content/circle/api/circleTopicApi'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { CircleTopicPanel } from '@/page/content/circle/topic/CircleTopicPanel'
import { CircleTopicRow } from '@/page/content/circle/topic/CircleTopicRow'
import { topicCreated } from '@/page/content/topic/api/topicEvents'

/**
 * Serves as React's key and as the measure for dropping duplicates, so two rows can't share a key.
 * As text, 1 and '1' are the same topic.
 */
const keyOf = ({ id }: ListedTopic) => String(id)

/** The tab of a circle where its topics stand. */
export const CircleTopicTab = observer(function CircleTopicTab() {
  const { topicListStore: store, selectedWebcid: webcid } = useCircle()
  const load = () => store.getList({ page: 0, webcid })
  // Does nothing when no more remains or a page is on its way, so several calls in a row don't ask
  // for the same page twice.
  const loadMore = () => {
    const { remain, loadMoreStatus, page } = store
    if (remain && loadMoreStatus !== 'loading') store.loadMore({ page: page + 1, webcid })
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: for each circle once
  useEffect(() => {
    // Coming back to the tab with the same circle keeps the list that is there.
    if (store.webcid !== webcid) load()
  }, [store, webcid])
  // Nobody scrolls to the end of a list without rows.
  const isBare = store.loaderStatus === 'success' && store.list.length === 0
  // With page 0 empty and remain 1, page 1 is asked for. mostPages bounds the run, and a failed
  // page ends it until a tap. While a page loads this is false; turning true again runs the effect
  // below for the next one.
  const asksNext = isBare && Boolean(store.remain) && store.page < mostPages && store.loadMoreStatus === 'success'
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each page
  useEffect(() => {
    if (asksNext) loadMore()
  }, [store, asksNext])
  useBroadcast(topicCreated, ({ webcid: place }) => {
    if (isSameId(place, webcid)) store.seed(undefined, webcid)
  })

  // Stays the same function until the circle changes, so a redraw of the tab alone gives the list
  // no new renderItem.
  const drawTopic = useCallback(
    ({ item }: ListRenderItemInfo<ListedTopic>) => <CircleTopicRow topic={item} webcid={webcid} />,
    [webcid],
  )
  const { list, panel, auditStatus, loaderStatus, loadMoreStatus, loaderErrorMsg } = store
  // A new topic moves the last one of a page to the next.
  const topics = useMemo(() => uniqBy(list, keyOf), [list])
  // With an empty first page the state that matters is that of the next page, so the empty
  // component takes loadMoreStatus and its retry calls loadMore. Otherwise it shows the first load
  // and retries that.
  return (
    <KTFlatList
      data={topics}
      keyExtractor={keyOf}
      renderItem={drawTopic}
      scrollEnabled={false}
      onEndReached={() => {
        // What has failed waits for a tap.
        if (loadMoreStatus !== 'error') loadMore()
      }}
      ListHeaderComponent={
        loaderStatus === 'loading' || loaderStatus === 'error' ? null : (
          <CircleTopicPanel panel={panel} auditStatus={auditStatus} />
        )
      }
      ListEmptyComponent={
        <BlockLoader
          status={asksNext ? 'loading' : statusOfNone(isBare ? loadMoreStatus : loaderStatus)}
          loaderErrorTitle={loaderErrorMsg}
          onErrorClick={isBare ? loadMore : load}
          emptyText="这个圈子还没有话题"
        />
      }
      ListFooterComponent={list.length > 0 ? <FooterLoader status={loadMoreStatus} onErrorClick={loadMore} /> : null}
    />
  )
})

/**
 * Used only where there are no rows, so a success there means empty; loading and error pass
 * unchanged. It may stand below the component because it's first called when that draws.
 */
const statusOfNone = (status: LoadStatus) => (status === 'success' ? 'empty' : status)
