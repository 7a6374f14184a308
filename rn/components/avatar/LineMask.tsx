/*
 * Stacks thin lines down a box of the given size and clips what runs over.
 */
import { StyleSheet, View } from 'react-native'

interface Props {
  width: number
  height: number
  bgColor?: string
  itemHeight?: number
  gap?: number
}

/** Fine lines over a picture that is not to be made out. */
export function LineMask({
  width,
  height,
  bgColor = 'rgba(209,211,222,0.15)',
  itemHeight = 1,
  gap = 2 * StyleSheet.hairlineWidth,
}: Props) {
  const line = { width, height: itemHeight, marginVertical: gap, backgroundColor: bgColor }
  // More lines than fit, so the bottom is covered. With a height of 72 and a gap of 1 there are
  // 36, each taking 3 with its two margins.
  const lines = Array.from({ length: Math.ceil(height / (itemHeight + gap)) }, (_, index) => index)
  return (
    <View style={[styles.mask, { width, height }]}>
      {lines.map(index => (
        <View key={index} style={line} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ mask: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' } })
