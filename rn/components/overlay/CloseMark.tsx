/*
 * Draws a small pressable cross, or the caller's own icon in its place, with a label for screen
 * readers because it has no text.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { BottomPanelParts } from '@/components/overlay/BottomPanelParts'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  onPress: () => void
  /**
   * Null counts as not given, so the cross appears for it too.
   */
  icon?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The cross at a panel's upper right. */
export function CloseMark({ onPress, icon, style }: Props) {
  const { tokens } = useTheme()
  return (
    <BottomPanelParts.Closer accessibilityLabel="关闭" onPress={onPress} style={style}>
      {icon ?? <IconPicture kind="close" size={14} color={tokens['common-primary']} />}
    </BottomPanelParts.Closer>
  )
}
