/*
 * Draws a track whose coloured fill slides in from the left up to the completed share. Once the
 * caller allows it, an animated value moves to that share, and the value is mapped to a sideways
 * shift of the fill.
 */
import { memo, useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { CompletionGrade } from '@/page/person/createProp'
import { getSkinTextColor } from '@/page/person/skins'

interface Props {
  barWidth: number
  grade?: Pick<CompletionGrade, 'completedPercent'>
  /** Gives the colour. */
  skinName?: string
  /** Until then the bar is empty. */
  canStartAnimation?: boolean
  /** In milliseconds. */
  animationDuration?: number
}

const { Track, Fill } = makeParts(tokens => ({
  Track: view({ height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: tokens['common-border'] }),
  Fill: part(Animated.View, { width: '100%', height: '100%', borderRadius: 3 }),
}))

/** How far a profile is filled in. */
export const CompletionProgressBar = memo(function CompletionProgressBar({
  barWidth,
  grade,
  skinName,
  canStartAnimation = false,
  animationDuration = 1000,
}: Props) {
  const { isDark } = useTheme()
  // The share runs from 0 to 1: a missing grade counts as 0, and 1.2 becomes 1.
  const share = Math.min(1, Math.max(0, grade?.completedPercent ?? 0))
  // One value lives as long as the bar, so a later share goes on from where the fill stands.
  const [filled] = useState(() => new Animated.Value(0))
  useEffect(() => {
    if (!canStartAnimation) return
    const rise = Animated.timing(filled, {
      toValue: share,
      duration: animationDuration,
      easing: Easing.linear,
      useNativeDriver: true,
    })
    rise.start()
    // Ends the running rise before another share or duration starts its own.
    return () => rise.stop()
  }, [filled, share, canStartAnimation, animationDuration])

  // The native driver moves transforms but not widths, so a fill of full width is shifted and the
  // track cuts off the rest. At a width of 134 and a share of 0.5 the shift is -67.
  const translateX = filled.interpolate({ inputRange: [0, 1], outputRange: [-barWidth, 0] })
  const backgroundColor = getSkinTextColor(skinName, isDark)
  return (
    <Track style={{ width: barWidth }}>
      <Fill style={{ backgroundColor, transform: [{ translateX }] }} />
    </Track>
  )
})
