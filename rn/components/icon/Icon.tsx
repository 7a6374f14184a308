import { type StyleProp, TouchableWithoutFeedback, View, type ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { useTrackedPress } from '@/core/exposure/useTrackedPress'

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

const nothing = () => {}

/** An icon takes the taps on its own area: inside a pressable row it needs the row's handler. */
export const Icon = ({
  kind,
  size = 32,
  width = size,
  height = size,
  color,
  style,
  onClick = nothing,
  accessibilityLabel,
}: Props) => (
  <TouchableWithoutFeedback
    accessible={accessibilityLabel !== undefined}
    focusable={accessibilityLabel !== undefined}
    accessibilityRole={accessibilityLabel === undefined ? undefined : 'button'}
    accessibilityLabel={accessibilityLabel}
    onPress={useTrackedPress(onClick)}
  >
    <View style={[style, { width, height }]}>
      <IconPicture kind={kind} width={width} height={height} color={color} />
    </View>
  </TouchableWithoutFeedback>
)
