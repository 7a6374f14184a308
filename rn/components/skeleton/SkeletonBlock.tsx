import type { DimensionValue, StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

interface Props {
  width?: DimensionValue
  height?: number
  borderRadius?: number
  /** Free room below it. */
  bottom?: number
  style?: StyleProp<ViewStyle>
}

const { Block } = makeParts(tokens => ({ Block: view({ backgroundColor: tokens['common-border'] }) }))

/** Stands for a line of text, a picture or a button that is on its way. */
export const SkeletonBlock = ({ width, height = 12, borderRadius = 4, bottom = 8, style }: Props) => (
  <Block style={[{ width, height, borderRadius, marginBottom: bottom }, style]} />
)
