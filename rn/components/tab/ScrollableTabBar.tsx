import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { TabBarProps } from '@/components/tab/TabBarProps'
import { UnderlineTabBar, type UnderlineTabBarProps } from '@/components/tab/UnderlineTabBar'
import { useTheme } from '@/components/theme/useTheme'

interface Props extends TabBarProps, Pick<UnderlineTabBarProps, 'badges'> {
  /** Of the row of tabs. */
  tabsStyle?: StyleProp<ViewStyle>
  /** Of the bar around it. */
  tabsContainerStyle?: StyleProp<ViewStyle>
}

/** The bar of a tab view that names no other. Few tabs share its width, many scroll. */
export function ScrollableTabBar({ tabsStyle, tabsContainerStyle, ...bar }: Props) {
  const { tokens } = useTheme()
  return (
    <UnderlineTabBar
      {...bar}
      useScrollView
      scrollViewProps={{ contentContainerStyle: styles.row }}
      style={[styles.row, tabsStyle]}
      tabBarStyle={[{ backgroundColor: tokens['bg-card'] }, tabsContainerStyle]}
      tabHeight={44}
      tabsItemStyle={styles.tab}
      titleStyleNormal={{ color: tokens['common-secondary'] }}
      titleStyleActive={{ color: tokens['common-primary'], fontWeight: 'bold' }}
      tabUnderlineDefaultWidth={20}
      tabUnderlineDefaultHeight={3}
      underlineColor={tokens['common-blue']}
    />
  )
}

const styles = StyleSheet.create({ row: { flexGrow: 1 }, tab: { flex: 0, flexGrow: 1, paddingHorizontal: 16 } })
