import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/** Sizes of a drawing so many units wide, scaled to the view that gets the `onLayout`: `[scale, onLayout]`. */
export function useLayoutScale(designWidth: number) {
  const [width, setWidth] = useState(designWidth)
  const scale = (size: number) => (size * width) / designWidth
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)
  return [scale, onLayout] as const
}
