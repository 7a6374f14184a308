import { type ReactNode, useReducer, useRef, useState } from 'react'
import {
  Animated,
  type ImageStyle,
  type LayoutChangeEvent,
  type LayoutRectangle,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { themeOn } from '@/components/bar/themeOn'
import { KTImage } from '@/components/image/KTImage'
import { scaleSize } from '@/components/scale/design750'
import { TabBarParts } from '@/components/tab/TabBarParts'
import type { TabBarProps } from '@/components/tab/TabBarProps'
import { useTabInSight } from '@/components/tab/useTabInSight'
import { useTheme } from '@/components/theme/useTheme'
import { ThemeContext } from '@/core/theme/ThemeContext'

export interface UnderlineTabBarProps extends TabBarProps {
  /** Of the row of tabs. Its side margins are taken off the width. */
  style?: StyleProp<ViewStyle>
  tabHeight?: number
  backgroundColor?: string
  tabUnderlineDefaultWidth?: number
  tabUnderlineDefaultHeight?: number
  tabUnderlineDefaultRadius?: number
  underlineColor?: string
  underlineStyle?: StyleProp<ViewStyle>
  tabBarStyle?: StyleProp<ViewStyle>
  /** Moves the underline to the left, by half of it. */
  tabCenterOffset?: number
  titleStyleNormal?: StyleProp<TextStyle>
  titleStyleActive?: StyleProp<TextStyle>
  subtitleStyleNormal?: StyleProp<TextStyle>
  subtitleStyleActive?: StyleProp<TextStyle>
  /** With `flex: 0`, tabs are as wide as their texts. */
  tabsItemStyle?: StyleProp<ViewStyle>
  /** By tab: the address of a picture that stands in the place of the title. */
  imgs?: readonly (string | undefined)[]
  /** In their place while the tab is active. */
  activeImgs?: readonly (string | undefined)[]
  imgStyle?: StyleProp<ImageStyle>
  /** By tab: drawn after the texts. */
  badges?: readonly ReactNode[]
  /** Drawn after the last tab. */
  tipView?: () => ReactNode
  show_back_button?: boolean
  onClickTab?: (index: number) => void
  /** Is told of all tabs measured so far. */
  handleTabLayout?: (layouts: TabLayouts) => void
  onTabBarLayoutFinish?: (props: UnderlineTabBarProps, layout: LayoutRectangle) => void
  /** The row scrolls. */
  useScrollView?: boolean
  scrollViewProps?: ScrollViewProps
}

/** By tab. */
type TabLayouts = Record<number, LayoutRectangle>

const { tabContainer: Bar, TabsRoot, TabsItem, TabText } = TabBarParts

/**
 * The tab bar that follows its pages: the underline slides as they are swiped, and nothing is drawn for it. A label may
 * carry a subtitle after a comma.
 */
export function UnderlineTabBar(props: UnderlineTabBarProps) {
  const { tabs = [], activeTab = 0, goToPage, scrollValue, tabHeight, useScrollView = false, scrollViewProps } = props
  const [first, take] = useState(() => measure(props))
  if (first.isEmpty && tabs.length > 0) take(measure(props))
  const { innerWidth, tabCenterOffset, underline } = first
  const _tabsLayout = useRef<TabLayouts>({}).current
  const [layoutsDrawn, drawLayouts] = useReducer((count: number) => count + 1, 0)
  const tabLayoutDone = layoutsDrawn > 0
  const { scrollProps, placeTab } = useTabInSight(activeTab, scrollViewProps)

  const handleTabbarLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    props.onTabBarLayoutFinish?.(props, nativeEvent.layout)

  const handleTabLayout = (event: LayoutChangeEvent, index: number) => {
    const { layout } = event.nativeEvent
    // Tabs are told of before they have a size.
    if (layout.width < 0.01) return

    const before = _tabsLayout[index]
    _tabsLayout[index] = layout
    placeTab(event, index)
    const hasMoved = before?.x !== layout.x || before.width !== layout.width
    if (hasMoved && (tabLayoutDone || Object.keys(_tabsLayout).length === tabs.length)) drawLayouts()
    props.handleTabLayout?.({ ..._tabsLayout })
  }

  const centreOf = ({ x, width }: Pick<LayoutRectangle, 'x' | 'width'>) =>
    x + (width - tabCenterOffset - underline.width) / 2

  const setUnderlineInterpolate = () => {
    const measured = tabs.map((_, index) => index).filter(index => _tabsLayout[index])
    if (!scrollValue || measured.length < 2) {
      // Not every caller tells the width of the bar.
      const only = innerWidth > 0 ? undefined : _tabsLayout[measured[0] ?? 0]
      return centreOf(only ?? { x: 0, width: innerWidth })
    }
    return scrollValue.interpolate({
      inputRange: measured,
      outputRange: measured.map(index => centreOf(_tabsLayout[index] as LayoutRectangle)),
      extrapolate: 'clamp',
    })
  }

  // A list of tabs holds nothing else.
  const [barRole, tabRole] = props.show_back_button ? ([undefined, 'button'] as const) : (['tablist', 'tab'] as const)

  const renderTab = (label: string, index: number, active: boolean) => {
    const [title, subtitle] = label.split(',')
    const { flex = 1, ...itemStyle } = StyleSheet.flatten(props.tabsItemStyle) ?? {}
    const img = (active && props.activeImgs?.[index]) || props.imgs?.[index]
    return (
      <TabsItem
        key={index}
        accessibilityRole={tabRole}
        aria-selected={active}
        activeOpacity={0.9}
        style={[{ height: tabHeight ?? 50 }, flex ? { flex } : styles.unstretched, itemStyle]}
        onPress={() => {
          goToPage?.(index)
          props.onClickTab?.(index)
        }}
        onLayout={event => handleTabLayout(event, index)}
      >
        {img ? (
          <KTImage
            source={{ uri: img }}
            resizeMode="contain"
            accessibilityLabel={title}
            style={[styles.picture, props.imgStyle]}
          />
        ) : (
          <TabText numberOfLines={1} active={active} style={active ? props.titleStyleActive : props.titleStyleNormal}>
            {title}
          </TabText>
        )}
        {subtitle ? (
          <TabText
            active={active}
            style={[
              { position: 'absolute', left: _tabsLayout[index]?.width },
              active ? props.subtitleStyleActive : props.subtitleStyleNormal,
            ]}
          >
            {subtitle}
          </TabText>
        ) : null}
        {props.badges?.[index]}
      </TabsItem>
    )
  }

  const renderUnderline = () => (
    <Animated.View
      style={[
        styles.underline,
        underline,
        { transform: [{ translateX: setUnderlineInterpolate() }] },
        props.underlineStyle,
      ]}
    />
  )

  const renderTabsRoot = () => (
    <TabsRoot accessibilityRole={barRole} style={[{ backgroundColor: props.backgroundColor }, props.style]}>
      {props.show_back_button ? <BackButton /> : null}
      {tabs.map((label, index) => renderTab(label, index, index === activeTab))}
      {props.tipView?.()}
      {tabLayoutDone ? renderUnderline() : null}
    </TabsRoot>
  )

  return (
    <ThemeContext value={themeOn(props.backgroundColor, useTheme())}>
      <Bar style={[{ height: tabHeight ?? 44 }, props.tabBarStyle]} onLayout={handleTabbarLayout}>
        {useScrollView ? <ScrollView {...scrollProps}>{renderTabsRoot()}</ScrollView> : renderTabsRoot()}
      </Bar>
    </ThemeContext>
  )
}

/** Taken once: a bar keeps the underline that its first tabs were drawn with. */
function measure({ tabs = [], containerWidth = 0, style, tabCenterOffset = 0, ...props }: UnderlineTabBarProps) {
  const { marginLeft = 0, marginRight = 0 } = StyleSheet.flatten(style) ?? {}
  const innerWidth = containerWidth - Number(marginLeft) - Number(marginRight)
  return {
    isEmpty: tabs.length === 0,
    innerWidth,
    tabCenterOffset,
    underline: {
      width: props.tabUnderlineDefaultWidth || innerWidth / (2 * tabs.length),
      height: props.tabUnderlineDefaultHeight || 2,
      borderRadius: props.tabUnderlineDefaultRadius ?? 2,
      backgroundColor: props.underlineColor,
    },
  }
}

const styles = StyleSheet.create({
  unstretched: { flexGrow: 0, flexShrink: 0 },
  picture: { width: scaleSize(130), height: scaleSize(38) },
  underline: { position: 'absolute', bottom: 0, left: 0 },
})

export default UnderlineTabBar
