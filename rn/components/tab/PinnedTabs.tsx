import {
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useState,
} from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { View } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { ScrollableTabBar } from '@/components/tab/ScrollableTabBar'
import type { TabBarProps } from '@/components/tab/TabBarProps'
import { type TabBeginning, TabOffsets } from '@/components/tab/TabOffsets'
import { TabPane } from '@/components/tab/TabPane'
import { useTabPlace } from '@/components/tab/useTabPlace'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'

interface Tab {
  key: string
  name: string
}

export interface PinnedTabsHandle {
  /** One that was never seen begins where it is told. */
  goToTab: (key: string, begins?: TabBeginning) => void
  /** The tab has other rows, and glides to its top: the shown one, unless another is named. */
  showTop: (key?: string) => void
  /** Glides to where the bar is pinned. */
  showBar: () => void
  /** All tabs show other rows from now on: each of them begins at its top. */
  startOver: () => void
}

interface Props {
  ref?: Ref<PinnedTabsHandle>
  /** At least one. */
  tabs: readonly Tab[]
  initialTab?: string
  /** The open tab, where the caller decides: `onChangeTab` says which one is wanted. */
  openTab?: string
  /**
   * Where a tab stands that was never seen. Without it the list glides, and only a tab that was left under the pinned bar
   * keeps its place.
   */
  begins?: TabBeginning
  /** It does so without gliding. */
  returnsAtOnce?: boolean
  /** Scrolls away above the bar. */
  header?: ReactNode
  /** In the place of the kit's own bar. */
  renderTabBar?: (bar: TabBarProps) => ReactElement
  /** What a tab holds, such as a `KTFlatList` with `scrollEnabled={false}`. Make it outside of the component. */
  renderPage?: (key: string) => ReactNode
  /** Chooses among parts of the open tab. It takes the place of the first bar at the top. */
  partBar?: ReactNode
  /** The part that is shown. Each comes back to where it was left. */
  openPart?: string
  /** Panes of the caller's own, in the place of these pages. */
  panes?: ReactNode
  onChangeTab?: (key: string) => void
  /** Loads the shown tab anew when the list is pulled. It turns until the answer is here. */
  onRefresh?: (key: string) => Promise<unknown>
  /** What that has brought, in words. */
  refreshTips?: string
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void
  isMainScrollView?: boolean
}

/**
 * Tabs under a header, in one list: the bar stays at the top when the header has gone. A tab is first drawn when it is
 * first chosen, and later comes back to where it was left. Lists within draw only what is near the screen.
 */
export function PinnedTabs({
  ref,
  tabs,
  header,
  renderPage,
  panes,
  onChangeTab,
  onRefresh,
  onScroll,
  isMainScrollView = true,
  ...props
}: Props) {
  const [ownTab, setOwnTab] = useState(props.initialTab ?? tabs[0]?.key ?? '')
  const shown = props.openTab ?? ownTab
  const [offsets] = useState(() => new TabOffsets(props.begins, props.returnsAtOnce))
  const [listHeight, setListHeight] = useState(0)
  const [barHeight, setBarHeight] = useState(0)
  const [refreshing, setRefreshing] = useState(false)
  const activeTab = tabs.findIndex(({ key }) => key === shown)
  const scrollValue = useTabPlace(activeTab)

  // Before the screen shows the other tab, and before the list tells of its new height.
  const { partBar, openPart } = props
  const isOpen = activeTab >= 0
  useLayoutEffect(() => {
    // Until the caller knows which one to open, there is none to leave.
    if (isOpen) offsets.change(shown, openPart)
  }, [offsets, shown, openPart, isOpen])

  const goToTab = (key: string, begins?: TabBeginning) => {
    if (key === shown || !tabs.some(tab => tab.key === key)) return
    offsets.lead(key, begins)
    setOwnTab(key)
    onChangeTab?.(key)
  }
  const { showTop, showBar, startOver } = offsets
  useImperativeHandle(ref, () => ({ goToTab, showTop, showBar, startOver }))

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
    ...(partBar ? [<View key="parts">{partBar}</View>] : []),
    // With less than a screen under it, the bar could not reach the top.
    <View key="pages" style={{ minHeight: listHeight - barHeight }}>
      {panes ??
        tabs.map(({ key }) => (
          <TabPane key={key} isActive={key === shown}>
            <TabPage name={key} renderPage={renderPage} />
          </TabPane>
        ))}
    </View>,
  ]
  return (
    <ExposureContainer exposureMode="scrollView">
      <KTFlatList
        listRef={offsets.list}
        isMainScrollView={isMainScrollView}
        nestedScrollEnabled
        data={rows}
        keyExtractor={keyOfRow}
        renderItem={drawRow}
        ListHeaderComponent={<View onLayout={offsets.layOutHeader}>{header}</View>}
        stickyHeaderIndices={partBar ? bothBars : underHeader}
        refreshing={refreshing}
        onRefresh={onRefresh && refresh}
        refreshTips={props.refreshTips}
        scrollEventThrottle={16}
        // The lists within cannot allow it by themselves.
        keyboardShouldPersistTaps="handled"
        onLayout={heightTo(setListHeight)}
        onScrollBeginDrag={offsets.forgetGoal}
        onScroll={event => {
          offsets.follow(event)
          onScroll?.(event)
        }}
      />
    </ExposureContainer>
  )
}

/** The choice of another tab draws none of them anew. */
const TabPage = memo(({ name, renderPage }: Pick<Props, 'renderPage'> & { name: string }) => renderPage?.(name))

const heightTo =
  (set: (height: number) => void) =>
  ({ nativeEvent }: LayoutChangeEvent) =>
    set(nativeEvent.layout.height)

const drawTabBar = (bar: TabBarProps) => <ScrollableTabBar {...bar} />
const keyOfRow = ({ key }: ReactElement) => String(key)
const drawRow = ({ item }: { item: ReactElement }) => item
const underHeader = [1]
const bothBars = [1, 2]
