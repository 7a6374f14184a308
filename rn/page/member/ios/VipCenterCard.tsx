/*
 * A rounded card on the theme's card colour with an inner body, each of which the caller can style
 * separately.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

interface Props {
  clearCardPadding?: boolean
  cardStyle?: StyleProp<ViewStyle>
  bodyStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * `bare` sets the padding of 16 to 0 for callers that bring their own spacing, as the benefits
 * carousel does.
 */
const { Card, Body } = makeParts(tokens => ({
  Card: view({ padding: 16, borderRadius: 12, backgroundColor: tokens['bg-card'] }, { bare: { padding: 0 } }),
  Body: view({}),
}))

/** The frame of everything on the pages of the member centre. */
export const VipCenterCard = ({ clearCardPadding = false, cardStyle, bodyStyle, children }: Props) => (
  <Card bare={clearCardPadding} style={cardStyle}>
    <Body style={bodyStyle}>{children}</Body>
  </Card>
)
