import { isValidElement, type ReactNode } from 'react'
import { type GestureResponderEvent, View } from 'react-native'
import { BarPicture, type BarPictureProps } from '@/components/bar/BarPicture'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'

export interface ImageIconProps extends BarPictureProps {
  onPress?: (event: GestureResponderEvent) => void
  /** Drawn over the icon, such as a red dot, or a bubble that takes its own taps. */
  tip?: ReactNode
  /** Names the picture for screen readers. */
  label?: string
  /** Drawn in the place of the picture. */
  children?: ReactNode
}

/** An icon button of a title bar. Its reference is the picture's. */
export const ImageIcon = ({ onPress, tip, label, children, ...picture }: ImageIconProps) => (
  <View>
    <KTTouchableOpacity accessibilityLabel={label} activeOpacity={0.5} onPress={onPress}>
      {children ?? <BarPicture {...picture} />}
    </KTTouchableOpacity>
    {isValidElement(tip) ? tip : null}
  </View>
)
