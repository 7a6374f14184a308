/*
 * Lets two lines of text take turns in the same place. One animated value drives the opacity of
 * both layers, which lie on top of each other in a window one line high, so they cannot drift
 * apart.
 */
import { useCallback } from 'react'
import { Animated, Easing } from 'react-native'
import { useLoop } from '@/components/loader/useLoop'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text, view } from '@/components/parts/Part'

interface Props {
  tasks?: { deadline?: string }
}

const { Window, Layer, Line } = makeParts(tokens => ({
  Window: view({ height: 16, overflow: 'hidden' }),
  Layer: animatedView({ position: 'absolute', top: 0, right: 0, left: 0 }),
  Line: text({ fontSize: 12, lineHeight: 16, color: tokens['common-tertiary'] }),
}))

/**
 * Linear, so each unit of the value takes 3 seconds.
 */
const turn = { toValue: 2, duration: 6000, easing: Easing.linear, useNativeDriver: true }

/** By when the tasks are to be done, and when the member sees that they are, in turns. */
export function TaskDeadlineMarquee({ tasks }: Props) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: other tasks begin anew
  const time = useLoop(useCallback(time => Animated.timing(time, turn), [tasks]))
  // The change happens between 0.9 and 1, about 0.3 seconds; at 0.95 both layers are at half
  // opacity. From 1 to 2 the second line stands still.
  const fade = (outputRange: number[]) => ({
    opacity: time.interpolate({ inputRange: [0, 0.9, 1, 2], outputRange }),
  })
  return (
    <Window>
      <Layer style={fade([1, 1, 0, 0])}>
        <Line numberOfLines={1}>{`本期任务截止时${tasks?.deadline ?? ''}日`}</Line>
      </Layer>
      <Layer style={fade([0, 0, 1, 1])}>
        <Line numberOfLines={1}>任务完成状态次日更新</Line>
      </Layer>
    </Window>
  )
}
