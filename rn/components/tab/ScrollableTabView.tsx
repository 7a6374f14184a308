import {
  Children,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useState,
} from 'react'
import { Animated, Dimensions, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { PaneState } from '@/components/tab/PaneState'
import { ScrollableTabBar } from '@/components/tab/ScrollableTabBar'
import type { TabBarProps } from '@/components/tab/TabBarProps'
import { usePager } from '@/components/tab/usePager'
import { InView } from '@/core/exposure/InView'

export interface TabViewHandle {
  /** A page that is not there changes nothing. */
  goToPage: (page: number, animated?: boolean) => void
}

interface Props {
  ref?: Ref<TabViewHandle>
  initialPage?: number
  /** Pages change by their tabs alone. */
  locked?: boolean
  style?: StyleProp<ViewStyle>
  onChangeTab?: (change: { i: number }) => void
  /** Answers the bar, which also gets the properties of `TabBarProps`. */
  renderTabBar?: () => ReactElement<TabBarProps> | null
  /** The pages, each with its `tabLabel`. */
  children?: ReactNode
}

type Page = ReactElement<{ tabLabel?: string }>

interface PagesProps extends Omit<Props, 'children'> {
  pages: readonly Page[]
}

/**
 * Pages side by side, with their tabs above:
 *
 *     <ScrollableTabView renderTabBar={() => <TabBarV5 />}>
 *       <Received tabLabel="收到的" />
 *       <Sent tabLabel="发出的" />
 *     </ScrollableTabView>
 */
export function ScrollableTabView({ children, ...props }: Props) {
  const pages = Children.toArray(children).filter(isValidElement) as Page[]
  // The first page and the bar's measures are taken once, so pages that are still to come begin anew.
  return <TabbedPages key={pages.length > 0 ? 'pages' : 'none'} {...props} pages={pages} />
}

function TabbedPages({ ref, initialPage = 0, locked = false, style, pages, ...view }: PagesProps) {
  const { onChangeTab, renderTabBar } = view
  // Most are as wide as the screen. One that is not is drawn again at once.
  const [width, setWidth] = useState(Dimensions.get('window').width)
  const pager = usePager({ initialPage, width, count: pages.length, onChangeTab })
  const { activeTab, scrollValue, goToPage } = pager
  useImperativeHandle(ref, () => ({ goToPage }))
  const bar = renderTabBar ? renderTabBar() : <ScrollableTabBar />

  return (
    <View
      style={[styles.whole, style]}
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
    >
      {bar
        ? cloneElement(bar, {
            // A bar measures its underline once.
            key: width,
            tabs: pages.map(({ props }) => props.tabLabel ?? ''),
            activeTab,
            goToPage,
            scrollValue,
            containerWidth: width,
          })
        : null}
      <InView mode="scrollView">
        <Animated.ScrollView
          {...pager.scrollProps}
          horizontal
          pagingEnabled
          scrollEnabled={!locked}
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          style={styles.whole}
        >
          {pages.map((page, index) => (
            <View key={page.key} aria-hidden={index !== activeTab} style={{ width, height: '100%' }}>
              {pager.seen.includes(index) ? <PaneState isActive={index === activeTab}>{page}</PaneState> : null}
            </View>
          ))}
        </Animated.ScrollView>
      </InView>
    </View>
  )
}

const styles = StyleSheet.create({ whole: { flex: 1 } })
