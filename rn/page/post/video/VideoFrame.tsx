/*
 * Draws a rounded touchable of the given size with one stretched box inside it that holds the
 * children. The caller's ref goes to that inner box, so a measurement through it gives the area
 * the children fill.
 */
import type { ReactNode, RefObject } from 'react'
import type { GestureResponderEvent, StyleProp, View, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'

interface Props {
  size: { width: number; height: number }
  /**
   * Applied after `size`, so a width or height in here wins over it.
   */
  style?: StyleProp<ViewStyle>
  /** What a tap does. */
  label: string
  onPress?: (event: GestureResponderEvent) => void
  /** By it the video's place is found. */
  box: RefObject<View | null>
  children?: ReactNode
}

/**
 * The inner box is rendered with `collapsable={false}`, since Android may otherwise drop a view
 * that only does layout, and the ref would have nothing to measure.
 */
const { Frame, Box } = makeParts(() => ({
  Frame: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    overflow: 'hidden',
    borderRadius: 4,
    borderWidth: 0,
    borderColor: 'rgba(0,0,0,0.04)',
    backgroundColor: '#f3f6f7',
  }),
  Box: view({ alignSelf: 'stretch', flex: 1 }),
}))

/** The box of a video in a card. */
export const VideoFrame = ({ size, style, label, onPress, box, children }: Props) => (
  <Frame activeOpacity={1} accessibilityLabel={label} onPress={onPress} style={[size, style]}>
    <Box ref={box} collapsable={false}>
      {children}
    </Box>
  </Frame>
)
