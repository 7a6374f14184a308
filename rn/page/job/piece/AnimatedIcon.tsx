/*
 * Picks between a moving and a still vector animation by the app version. That version comes from
 * the page context or, where it has none there, from `currentPage`.
 */
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { TypedVectorAnimation } from '@/components/motion/TypedVectorAnimation'
import { currentPage } from '@/core/page/currentPage'
import { usePageContext } from '@/core/page/PageContext'
import { atLeast } from '@/core/variables/uiVersion'

const canMove = atLeast('6.0.0')
/**
 * Goes to the moving one alone.
 */
const above = { marginBottom: 5 }

/** Moves where the app can play it. */
export const AnimatedIcon = ({ style }: { style?: StyleProp<ViewStyle & ImageStyle> }) =>
  canMove(usePageContext().auth_info.version ?? currentPage.auth_info.version) ? (
    <TypedVectorAnimation style={[above, style]} />
  ) : (
    <TypedVectorAnimation animType="still" style={style} />
  )
