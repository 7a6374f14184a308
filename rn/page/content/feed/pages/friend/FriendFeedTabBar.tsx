/*
 * Dresses the shared tab bar for the friends' page: tabs packed to the left, no underline, and the
 * active tab marked by colour alone. The props in bar are spread last, so a caller's value wins
 * over the ones set here.
 */
import { TabBarV5 } from '@/components/tab/TabBarV5'
import type { UnderlineTabBarProps } from '@/components/tab/UnderlineTabBar'
import { useTheme } from '@/components/theme/useTheme'

interface Props extends UnderlineTabBarProps {
  /** No tab is narrower. */
  maxWidth?: number
}

/**
 * Works together with flex: 0 on the tabs, which keeps them from stretching across the row.
 */
const packed = { justifyContent: 'flex-start' } as const
const noUnderline = { height: 0 }

export function FriendFeedTabBar({ maxWidth = 80, ...bar }: Props) {
  const { isDark, tokens } = useTheme()
  return (
    <TabBarV5
      style={packed}
      underlineStyle={noUnderline}
      backgroundColor={isDark ? tokens['bg-card'] : '#fff'}
      tabHeight={56}
      titleStyleActive={{ fontSize: 14, color: isDark ? tokens['common-primary'] : '#15161F' }}
      titleStyleNormal={{ fontSize: 14, color: isDark ? tokens['common-tertiary'] : '#AFB1BC' }}
      tabsItemStyle={{ flex: 0, minWidth: maxWidth, height: 56 }}
      {...bar}
    />
  )
}
