/*
 * Sets a text inside a gradient: style goes to the gradient and textStyle to the text, so padding
 * in textStyle also widens the ground.
 */
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { AngleGradient, type GradientProps } from '@/components/motion/AngleGradient'
import { Text } from '@/core/theme/Text'

interface Props {
  children?: ReactNode
  textStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  /**
   * Lets a caller set these three alone; the gradient's style comes from the prop above.
   */
  linearGradientBg: Pick<GradientProps, 'degree' | 'colors' | 'locations'>
}

/** A text on a gradient ground. */
export const GradientBgText = ({ children, textStyle, style, linearGradientBg }: Props) => (
  <AngleGradient {...linearGradientBg} style={style}>
    <Text style={textStyle}>{children}</Text>
  </AngleGradient>
)
