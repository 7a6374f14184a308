/*
 * Lays a preset under UnderlineTabBar: fixed sizes first, then colours picked by theme, then the
 * caller's props, so that whatever the caller sets wins.
 */
import { omitBy } from 'es-toolkit'
import { UnderlineTabBar, type UnderlineTabBarProps } from '@/components/tab/UnderlineTabBar'
import { useTheme } from '@/components/theme/useTheme'

const defaults = {
  style: { marginLeft: 20, marginRight: 20 },
  tabHeight: 44,
  tabUnderlineDefaultWidth: 24,
  tabUnderlineDefaultHeight: 2,
  tabUnderlineDefaultRadius: 0,
}

/** The usual look of a bar with an underline. */
export function TabBarV5(props: UnderlineTabBarProps) {
  const { isDark, tokens } = useTheme()
  // Undefined props are dropped first, since spreading one would wipe out its preset, such as the
  // tabHeight of 44.
  return (
    <UnderlineTabBar
      {...defaults}
      backgroundColor={isDark ? tokens['bg-card'] : '#fff'}
      underlineColor={tokens['common-blue']}
      tabBarStyle={{ borderBottomColor: isDark ? tokens['common-border'] : '#EEEEEE', borderBottomWidth: 1 }}
      {...omitBy(props, value => value === undefined)}
    />
  )
}
