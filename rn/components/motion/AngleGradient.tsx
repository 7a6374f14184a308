import { useState } from 'react'
import { type LayoutChangeEvent, StyleSheet, View, type ViewProps } from 'react-native'
import { type BoxSize, gradientImage, isStraight } from '@/components/motion/gradientImage'
import { gradientPoints, type Point } from '@/components/motion/gradientPoints'

export interface GradientProps {
  colors: readonly string[]
  /** Where each colour stands between the two ends, from 0 to 1. Evenly spread when not given. */
  locations?: readonly number[]
  /** 0 and nothing leave it to `start` and `end`. */
  degree?: number
  start?: Point
  end?: Point
}

const top = { x: 0.5, y: 0 }
const bottom = { x: 0.5, y: 1 }

/** A box with a gradient as its ground. */
export function AngleGradient({
  colors,
  locations,
  degree = 0,
  start = top,
  end = bottom,
  style,
  onLayout,
  ...view
}: GradientProps & ViewProps) {
  const [measured, setMeasured] = useState<BoxSize>()
  const line = degree === 0 ? { start, end } : gradientPoints(degree)

  const measure = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout
    if (width !== measured?.width || height !== measured.height) setMeasured({ width, height })
    onLayout?.(event)
  }
  // The platform refuses a gradient of one colour.
  const ground =
    colors.length > 1
      ? { experimental_backgroundImage: gradientImage(line, colors, locations, measured ?? givenSize(style)) }
      : { backgroundColor: colors[0] }
  return <View {...view} style={[style, ground]} onLayout={isStraight(line) ? onLayout : measure} />
}

/** Until the box is measured: what its style says, else a square. */
function givenSize(style: ViewProps['style']): BoxSize {
  const { width, height } = StyleSheet.flatten(style) ?? {}
  return typeof width === 'number' && typeof height === 'number' ? { width, height } : { width: 1, height: 1 }
}
