/*
 * Draws a burst of short bars from the middle of its box and lets a parent start it through a ref.
 * `useBackgroundAnimation` supplies the lines with their values, along with `play` and
 * `getPlayStatus`; the component draws the former and hands on the latter. The box takes no
 * touches, so it can lie over a button.
 */
import { memo, type Ref, useImperativeHandle } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { BurstHandle } from '@/components/motion/PlayStatus'
import { useBackgroundAnimation } from '@/components/motion/useBackgroundAnimation'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'

interface Props {
  ref?: Ref<BurstHandle>
  style?: StyleProp<ViewStyle>
}

/**
 * Flight carries the move, scale and fade, and Bar inside it the turn. Were both on one view, a
 * turn placed before the move would also turn the line's path.
 */
const { Box, Flight, Bar } = makeParts(() => ({
  Box: view({ alignItems: 'center', justifyContent: 'center' }),
  Flight: animatedView({ position: 'absolute' }),
  Bar: view({ width: 10, height: 2, borderRadius: 1, backgroundColor: '#FF8C00' }),
}))

/** Lies where a burst of short lines is wanted, and shows nothing until it plays. */
export const BurstLines = memo(function BurstLines({ ref, style }: Props) {
  const { lines, backgroundPlay: play, getPlayStatus } = useBackgroundAnimation()
  useImperativeHandle(ref, () => ({ play, getPlayStatus }), [play, getPlayStatus])

  return (
    <Box pointerEvents="none" style={style}>
      {lines.map(({ id, rotate, translateX, translateY, scale, opacity }) => (
        <Flight key={id} style={{ opacity, transform: [{ translateX }, { translateY }, { scale }] }}>
          <Bar style={{ transform: [{ rotate: `${rotate}deg` }] }} />
        </Flight>
      ))}
    </Box>
  )
})
