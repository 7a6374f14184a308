/*
 * Sets its children side by side in a row of the given width.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface Props {
  width: number
  children?: ReactNode
}

export const FixedWidthRow = ({ width, children }: Props) => (
  <View style={{ flexDirection: 'row', width }}>{children}</View>
)
