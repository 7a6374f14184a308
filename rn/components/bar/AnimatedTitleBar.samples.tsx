/*
 * Shows the title bar at fixed scroll offsets, from clear to fully covered.
 */
import type { ComponentProps } from 'react'
import { Animated } from 'react-native'
import { AnimatedTitleBar } from '@/components/bar/AnimatedTitleBar'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { overPicture } from '@/components/bar/overPicture'
import type { Samples } from '@/components/sample/Samples'

/**
 * Each state gets its own `Animated.Value`, which nothing here moves. At 0.75 of `BAR_HEIGHT` the
 * ground is 0.75 opaque and the scroll title 0.5.
 */
const at = (scrollY: number, bar: Partial<ComponentProps<typeof AnimatedTitleBar>> = {}) =>
  overPicture(<AnimatedTitleBar animateScrollY={new Animated.Value(scrollY)} scrollTitle="快速拓展好友" {...bar} />)

const samples: Samples = {
  name: 'AnimatedTitleBar',
  alsoCalled: ['ScrollTitleBar', 'ReduxTitleBar'],
  states: {
    页面顶部: at(0, { title: '人脉' }),
    滚动中: at(BAR_HEIGHT * 0.75),
    滚动之后: at(BAR_HEIGHT),
    深色: at(BAR_HEIGHT, { dark: true }),
  },
}
export default samples
