/*
 * Draws the frames of an egg once, at the size its config gives, and reports the end when the
 * animation is through or when a time limit has passed.
 */
import { useEffect, useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { FrameAnimation } from '@/components/motion/FrameAnimation'
import type { CommentEggConfig } from '@/page/content/comment/egg/commentEggConfig'

interface Props {
  config: CommentEggConfig
  onEnd: () => void
  style?: StyleProp<ViewStyle>
}

/** It starts when all frames are there. Nobody waits longer for them than this. */
const longestLoad = 5000

export function CommentEggSequencePlayer({ config, onEnd, style }: Props) {
  const { frames, duration, width, height } = config
  // The timer reads the newest callback from here, so a new `onEnd` does not restart it. With a
  // duration of 800 it fires after 5800 ms.
  const latestEnd = useRef(onEnd)
  latestEnd.current = onEnd

  useEffect(() => {
    const timer = setTimeout(() => latestEnd.current(), longestLoad + duration)
    return () => clearTimeout(timer)
  }, [duration])

  return (
    <FrameAnimation frames={frames} duration={duration} loop={false} onEnd={onEnd} style={[{ width, height }, style]} />
  )
}
