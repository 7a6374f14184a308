import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { type BadgeContent, BadgeShape } from '@/components/tag/BadgeShape'

interface Props extends BadgeContent {
  /** It lies over a corner of what lies around it. */
  fixed?: boolean
}

/** A red badge that pops up, and again whenever it says something new. */
export function AnimatedBadge({ dot, count, text, fixed }: Props) {
  const [scale] = useState(() => new Animated.Value(0))
  const says = text || dot || count

  useEffect(() => {
    if (!says) return
    scale.setValue(0.4)
    const pop = Animated.spring(scale, { toValue: 1, tension: 160, friction: 6, useNativeDriver: true })
    pop.start()
    return () => pop.stop()
  }, [says, scale])

  return <BadgeShape dot={dot} count={count} text={text} fixed={fixed} scale={scale} />
}
