import {
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { View } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { ScrollableTabBar } from '@/components/tab/ScrollableTabBar'
import type { TabBarProps } from '@/components/tab/TabBarProps'
import { TabOffsets } from '@/components/tab/TabOffsets'
import { TabPane } from '@/components/tab/TabPane'
import { useTabPlace } from '@/components/tab/useTabPlace'

interface Tab {
  key: string
  name: string
}

export interface PinnedTabsHandle {
  goToTab: (key: string) => void
}

interface Props {
  ref?: Ref<PinnedTabsHandle>
  /** At least one. */
  tabs: readonly Tab[]
  initialTab?: string
  /** Scrolls away above the bar. */
  header?: ReactNode
  /** In the place of the kit's own bar. */
  renderTabBar?: (bar: TabBarProps) => ReactElement
  /** What a tab holds, such as a `KTFlatList` with `scrollEnabled={false}`. Make it outside of the component. */
  renderPage: (key: string) => ReactNode
  onChangeTab?: (key: string) => void
  /** Loads the shown tab anew when the list is pulled. It turns until the answer is here. */
  onRefresh?: (key: string) => Promise<unknown>
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void
}

/**
 * Tabs under a header, in one list: the bar stays at the top when the header has gone. A tab is first drawn when it is
 * first chosen, and later comes back to where it was left. Lists within draw only what is near the screen.
 */
export function PinnedTabs({ ref, tabs, header, renderPage, onChangeTab, onRefresh, onScroll, ...props }: Props) {
  const [shown, setShown] = useState(props.initialTab ?? tabs[0]?.key ?? '')
  const [offsets] = useState(() => new TabOffsets())
  const [listHeight, setListHeight] = useState(0)
  const [barHeight, setBarHeight] = useState(0)
  const [refreshing, setRefreshing] = useState(false)
  const activeTab = tabs.findIndex(({ key }) => key === shown)
  const scrollValue = useTabPlace(activeTab)

  const isFirst = useRef(true)
  useLayoutEffect(() => {
    if (!isFirst.current) offsets.comeTo(shown)
    isFirst.current = false
  }, [offsets, shown])

  const goToTab = (key: string) => {
    if (key === shown || !tabs.some(tab => tab.key === key)) return
    offsets.leave(shown)
    setShown(key)
    onChangeTab?.(key)
  }
  useImperativeHandle(ref, () => ({ goToTab }))

  const refresh = () => {
    setRefreshing(true)
    onRefresh?.(shown).finally(() => setRefreshing(false))
  }

  const { renderTabBar = drawTabBar } = props
  const bar = renderTabBar({
    tabs: tabs.map(({ name }) => name),
    activeTab,
    goToPage: index => goToTab(tabs[index]?.key ?? ''),
    scrollValue,
  })
  const rows = [
    <View key="bar" onLayout={heightTo(setBarHeight)}>
      {bar}
    </View>,
    // With less than a screen under it, the bar could not reach the top.
    <View key="pages" style={{ minHeight: listHeight - barHeight }}>
      {tabs.map(({ key }) => (
        <TabPane key={key} isActive={key === shown}>
          <TabPage name={key} renderPage={renderPage} />
        </TabPane>
      ))}
    </View>,
  ]
  return (
    <KTFlatList
      listRef={offsets.list}
      isMainScrollView
      data={rows}
      keyExtractor={keyOfRow}
      renderItem={drawRow}
      ListHeaderComponent={<View onLayout={offsets.layOutHeader}>{header}</View>}
      stickyHeaderIndices={underHeader}
      refreshing={refreshing}
      onRefresh={onRefresh && refresh}
      scrollEventThrottle={16}
      onLayout={heightTo(setListHeight)}
      onScrollBeginDrag={offsets.forgetGoal}
      onScroll={event => {
        offsets.follow(event)
        onScroll?.(event)
      }}
    />
  )
}

/** The choice of another tab draws none of them anew. */
const TabPage = memo(({ name, renderPage }: Pick<Props, 'renderPage'> & { name: string }) => renderPage(name))

const heightTo =
  (set: (height: number) => void) =>
  ({ nativeEvent }: LayoutChangeEvent) =>
    set(nativeEvent.layout.height)

const drawTabBar = (bar: TabBarProps) => <ScrollableTabBar {...bar} />
const keyOfRow = ({ key }: ReactElement) => String(key)
const drawRow = ({ item }: { item: ReactElement }) => item
const underHeader = [1]
