import { type ReactNode, useEffect, useState } from 'react'
import { Animated } from 'react-native'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  feed: FeedItem
  children: ReactNode
}

const startsAbove = -16

/** Lets a card that came into the list while it was read show itself softly, once. */
export function AppearingCard({ feed, children }: Props) {
  const [shown] = useState(() => new Animated.Value(0))
  useEffect(() => {
    feed.enable_insert_animating = false
    Animated.timing(shown, { toValue: 1, duration: 300, useNativeDriver: true }).start()
  }, [feed, shown])

  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [startsAbove, 0] })
  return <Animated.View style={{ opacity: shown, transform: [{ translateY }] }}>{children}</Animated.View>
}
