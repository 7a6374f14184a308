import type { ReactNode } from 'react'
import type { Animated } from 'react-native'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { useIsPast } from '@/components/bar/useIsPast'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView } from '@/components/parts/Part'

interface Props {
  /** How far the page has scrolled. */
  animateScrollY: Animated.Value
  children: ReactNode
}

const { Bar } = makeParts((tokens, isDark) => ({
  Bar: animatedView({
    position: 'absolute',
    top: BAR_HEIGHT,
    left: 0,
    right: 0,
    height: 64,
    justifyContent: 'center',
    backgroundColor: isDark ? tokens['bg-page'] : '#F4F5FA',
  }),
}))

/** At this offset the numbers of the list have come to where the pinned ones are. */
export const pinnedFrom = 104

/** The numbers of the theme once more, below the title bar, when those of the list go out of sight. */
export function PinnedStats({ animateScrollY, children }: Props) {
  const isShown = useIsPast(animateScrollY, pinnedFrom - 1)
  const opacity = animateScrollY.interpolate({
    inputRange: [pinnedFrom - 1, pinnedFrom],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  })
  return (
    <Bar aria-hidden={!isShown} pointerEvents={isShown ? 'auto' : 'none'} style={{ opacity }}>
      {children}
    </Bar>
  )
}
