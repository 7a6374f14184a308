import type { Animated } from 'react-native'

/** The place of the pages: 0 on the first, 1 on the second, and between them while they are swiped. */
export type ScrollValue = Animated.Value | Animated.AnimatedInterpolation<number>

/** What a tab view gives the bar that its caller has drawn. */
export interface TabBarProps {
  /** The pages' labels. */
  tabs?: readonly string[]
  activeTab?: number
  goToPage?: (index: number) => void
  scrollValue?: ScrollValue
  /** The tab view's. */
  containerWidth?: number
}
