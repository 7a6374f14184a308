import { UnderlineTabBar, type UnderlineTabBarProps } from '@/components/tab/UnderlineTabBar'

const defaults = {
  style: { marginLeft: 20, marginRight: 20 },
  tabHeight: 44,
  backgroundColor: '#fff',
  tabUnderlineDefaultWidth: 24,
  tabUnderlineDefaultHeight: 2,
  tabUnderlineDefaultRadius: 0,
  underlineColor: '#0052FF',
  tabBarStyle: { borderBottomColor: '#EEEEEE', borderBottomWidth: 1 },
}

/** The usual look of a bar with an underline. */
export const TabBarV5 = (props: UnderlineTabBarProps) => <UnderlineTabBar {...defaults} {...props} />
