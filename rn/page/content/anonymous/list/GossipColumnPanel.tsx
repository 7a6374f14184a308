import { type ReactElement, type ReactNode, type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { PinnedTabs, type PinnedTabsHandle } from '@/components/tab/PinnedTabs'
import { ScrollableTabBar } from '@/components/tab/ScrollableTabBar'
import type { TabBarProps } from '@/components/tab/TabBarProps'
import { hostRefresh } from '@/core/events/hostRefresh'
import { useBroadcast } from '@/core/events/useBroadcast'
import { trackEvent } from '@/core/tracking/trackEvent'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { columnResetAsked } from '@/page/content/anonymous/list/columnEvents'
import { type ColumnPingData, recordColumn } from '@/page/content/anonymous/list/columnRecords'
import { type GossipListHandle, GossipListView } from '@/page/content/anonymous/list/GossipListView'
import TabSort, { type SortOrder } from '@/page/content/anonymous/list/TabSort'
import type { ColumnPage } from '@/page/content/anonymous/list/TopicTabFeedListStore'
import type { ExtraFeedInfo } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

type Id = number | string

export interface GossipColumn {
  id?: Id
  name?: string
  label?: Id
  /** Only "gossip" has posts. */
  type?: string
  /** The orders that the column offers. */
  sorts?: readonly SortOrder[]
}

interface Circle {
  circle_type?: Id
  circle_id?: Id
}

interface GossipColumnPanelHandle {
  /** Loads the open column anew, as a pull does. */
  reset: (circle?: Circle) => Promise<void>
}

interface Props {
  ref?: Ref<GossipColumnPanelHandle>
  /** At least one. */
  tabs: readonly GossipColumn[]
  /** Scrolls away above the tabs. */
  header?: ReactNode
  /** The column with which the panel opens. */
  initialTabIndex?: number
  /** Its first page, where that came with the circle. */
  initial_data?: ColumnPage
  /** Answers a page of a column, in the order that the member has chosen. */
  getList: (page: number, tabIndex: number, order?: string) => Promise<ColumnPage>
  /**
   * Loads the circle anew, and answers the first page of that column. Where it rejects, it has told the host why.
   */
  refresh: (tabIndex: number, order?: string) => Promise<(ColumnPage & { pop_text?: string }) | undefined> | undefined
  /** A refresh has worked: what the circle's badge has counted was seen. */
  onRefreshed?: (circle: Circle) => void
  /** The circle's number, as `columnResetAsked` names it. */
  circleId?: Id
  /** The page stands in no tab of the host, and is pulled by itself. */
  canPull?: boolean
  /** Draws a column in the place of its list. */
  renderTabContent?: (column: GossipColumn, index: number) => ReactNode
  /** Draws the cards between the posts. */
  renderCustomItem?: (item: FeedItem) => ReactElement | null | undefined
  extraFeedInfo?: ExtraFeedInfo
  /** Without it, the page records by itself what the member chooses. */
  pingData?: ColumnPingData
  onTabChange?: (tabIndex: number) => void
  /** Also for the order that is chosen already. */
  onOrderChange?: (sort: SortOrder) => void
  onFreshGossipAdded?: (post: FeedItem) => void
  /** The topic whose posts these are, where the panel is not that of a whole circle. */
  topic_id?: Id
}

/** The tab of the host in which circles stand. */
const circleTab = 700

const { Bar, Tabs, Ground } = makeParts(tokens => ({
  Bar: view({ flexDirection: 'row', alignItems: 'center', backgroundColor: tokens['bg-page'] }),
  Tabs: view({ flex: 1 }),
  Ground: view({ backgroundColor: tokens['bg-page'] }),
}))

const onGround = { backgroundColor: 'transparent' }
const keyOf = ({ id }: GossipColumn, index: number) => String(id ?? index)

/** The posts of a circle in columns, under its header. The order that the member chooses holds for all of them. */
export function GossipColumnPanel({
  ref,
  tabs,
  header,
  circleId,
  canPull,
  pingData,
  initialTabIndex = 0,
  ...props
}: Props) {
  const page = useRef<PinnedTabsHandle>(null)
  const lists = useRef(new Map<string, GossipListHandle | null>()).current
  const [activeTabIdx, setActiveTabIdx] = useState(initialTabIndex)
  const [activeOrder, setActiveOrder] = useState<string>()
  // Lists ask for their posts before the panel is drawn again.
  const order = useRef(activeOrder)
  const refreshing = useRef(false)
  /** What the member has written since the open column was asked for anew: the answer may not have it yet. */
  const written = useRef<FeedItem[]>([])
  const keys = tabs.map(keyOf)
  const sortsOf = (index: number) => tabs[index]?.sorts ?? []
  const orderOf = (index: number) =>
    (sortsOf(index).find(({ id }) => id === order.current) ?? sortsOf(index)[0])?.id ?? order.current

  const record = (index: number) => pingData && recordColumn(pingData, tabs[index] ?? {}, index, orderOf(index))

  const handleTabChange = (key: string) => {
    const index = keys.indexOf(key)
    setActiveTabIdx(index)
    record(index)
    props.onTabChange?.(index)
  }

  const handleOrderChange = (sort: SortOrder) => {
    props.onOrderChange?.(sort)
    if (sort.id === orderOf(activeTabIdx)) return
    order.current = sort.id
    setActiveOrder(sort.id)
    for (const [key, list] of lists) {
      if (key === keys[activeTabIdx]) list?.reorderListData()
      else list?.clearListData()
    }
    page.current?.startOver()
    record(activeTabIdx)
  }

  const reset = useEffectEvent(async (circle: Circle = {}) => {
    if (refreshing.current) return
    refreshing.current = true
    written.current = []
    const key = keys[activeTabIdx] ?? ''
    const asked = order.current
    try {
      const answer = await props.refresh(activeTabIdx, orderOf(activeTabIdx))
      if (!answer) return hostRefresh.complete('刷新失败', circleTab)
      const { list = [], remain = 0, pop_text } = answer
      // In another order the column loads by itself.
      if (asked === order.current) lists.get(key)?.resetListData({ ...answer, list, remain }, written.current)
      page.current?.showTop(key)
      if (pingData?.events?.show) trackEvent(pingData.events.show, pingData.params)
      hostRefresh.complete(pop_text || '刷新成功', circleTab)
      props.onRefreshed?.(circle)
    } catch {
      // Told already.
    } finally {
      refreshing.current = false
    }
  })
  useImperativeHandle(ref, () => ({ reset }), [])
  useBroadcast(columnResetAsked, circle => {
    if (circleId === undefined || isSameId(circle.circle_id, circleId)) reset(circle)
  })

  const onFreshGossipAdded = useEffectEvent((post: FeedItem) => {
    written.current.push(post)
    props.onFreshGossipAdded?.(post)
  })
  const getList = useEffectEvent((index: number, number: number) => props.getList(number, index, orderOf(index)))
  const { renderTabContent, renderCustomItem, extraFeedInfo, initial_data, topic_id } = props
  const renderPage = useCallback(
    (key: string) => {
      const index = tabs.findIndex((tab, at) => keyOf(tab, at) === key)
      const column = tabs[index]
      if (column?.type !== 'gossip') return null
      return (
        <Ground>
          {renderTabContent?.(column, index) ?? (
            <GossipListView
              ref={list => void lists.set(key, list)}
              initial_data={index === initialTabIndex ? initial_data : undefined}
              getList={query => getList(index, query.page)}
              renderCustomItem={renderCustomItem}
              extraFeedInfo={extraFeedInfo}
              onFreshGossipAdded={onFreshGossipAdded}
              topic_id={topic_id}
              scrollEnabled={false}
              disablePingContext
            />
          )}
        </Ground>
      )
    },
    [tabs, lists, initialTabIndex, renderTabContent, renderCustomItem, extraFeedInfo, initial_data, topic_id],
  )
  return (
    <PinnedTabs
      ref={page}
      tabs={tabs.map((tab, index) => ({ key: keyOf(tab, index), name: tab.name ?? '' }))}
      initialTab={keys[initialTabIndex]}
      begins="pinned"
      header={header}
      renderTabBar={(bar: TabBarProps) => (
        <Bar>
          <Tabs>
            <ScrollableTabBar {...bar} tabsContainerStyle={onGround} />
          </Tabs>
          <TabSort activeSortId={orderOf(activeTabIdx)} sorts={sortsOf(activeTabIdx)} clickItem={handleOrderChange} />
        </Bar>
      )}
      renderPage={renderPage}
      onChangeTab={handleTabChange}
      onRefresh={canPull ? () => reset({ circle_id: circleId }) : undefined}
    />
  )
}
