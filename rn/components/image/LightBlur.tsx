/*
 * Lays a blur over its children while isBlur is set. Otherwise the children are given back bare,
 * so both styles have no effect. Switching it changes the tree around the children, which mounts
 * them anew and loses their state.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { LightBlurParts } from '@/components/image/LightBlurParts'

interface Props {
  isBlur?: boolean
  blurAmount?: number
  style?: StyleProp<ViewStyle>
  wrapperStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

const { Container, StyledBlurView } = LightBlurParts

/** Hides a word or two from who may not read them. */
export const LightBlur = ({ isBlur = false, blurAmount = 5, style, wrapperStyle, children }: Props) =>
  isBlur ? (
    <Container style={wrapperStyle}>
      {children}
      <StyledBlurView blurAmount={blurAmount} style={style} />
    </Container>
  ) : (
    children
  )
