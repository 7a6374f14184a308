import { type StyleProp, TouchableWithoutFeedback, View, type ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { usePress } from '@/components/touch/usePress'

interface Props {
  kind: IconKind
  /** Both sides, where one is not given. */
  size?: number
  width?: number
  height?: number
  color?: string
  style?: StyleProp<ViewStyle>
  onClick?: () => void
  /** Makes the icon a button for screen readers. Without it, it belongs to what lies around. */
  accessibilityLabel?: string
}

/** What an icon takes where its caller gives nothing. */
export const ICON_DEFAULT_CONFIGS = { size: 32, width: 32, height: 32, className: '', onClick: () => {} }

/** An icon takes the taps on its own area: inside a pressable row it needs the row's handler. */
export const Icon = ({
  kind,
  size,
  width = size ?? ICON_DEFAULT_CONFIGS.width,
  height = size ?? ICON_DEFAULT_CONFIGS.height,
  color,
  style,
  onClick = ICON_DEFAULT_CONFIGS.onClick,
  accessibilityLabel,
}: Props) => (
  <TouchableWithoutFeedback
    accessible={accessibilityLabel !== undefined}
    focusable={accessibilityLabel !== undefined}
    accessibilityRole={accessibilityLabel === undefined ? undefined : 'button'}
    accessibilityLabel={accessibilityLabel}
    onPress={usePress(onClick)}
  >
    <View style={[style, { width, height }]}>
      <IconPicture kind={kind} width={width} height={height} color={color} />
    </View>
  </TouchableWithoutFeedback>
)
