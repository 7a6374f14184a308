import type { ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** The colours of the placeholder list's screen. */
export const COLORS = {
  background: '#F4F5FA',
  cardBg: '#FFFFFF',
  textPrimary: '#333333',
  textSecondary: '#666666',
  textTertiary: '#999999',
  accent: '#EF6623',
}

/** Of the list itself, where it has no rows yet. */
export const listContainerStyle: ViewStyle = {
  paddingHorizontal: scaleSize(0),
  paddingTop: scaleSize(8),
  backgroundColor: COLORS.background,
}

export const PlaceholderListParts = makeParts(() => ({
  LoadingContainer: view({ paddingVertical: scaleSize(64), alignItems: 'center' }),
}))
