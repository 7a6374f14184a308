/*
 * Wraps its children in two views: the outer one spans the full width and pads its sides, the
 * inner one is the visible card.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { InsetCardParts } from '@/components/layout/InsetCardParts'

interface Props {
  /**
   * Reaches the see-through frame, so a background set here shows around the card.
   */
  outerStyle?: StyleProp<ViewStyle>
  innerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

const { OuterCard, InnerCard } = InsetCardParts

/** A card that stands away from the screen's edges. */
export const InsetCard = ({ outerStyle, innerStyle, children }: Props) => (
  <OuterCard style={outerStyle}>
    <InnerCard style={innerStyle}>{children}</InnerCard>
  </OuterCard>
)
