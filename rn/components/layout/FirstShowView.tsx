import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useInView } from '@/core/exposure/useInView'

interface Props {
  /** While there is none, nothing counts as shown. */
  onFirstShow?: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Tells when its content comes into view for the first time. */
export const FirstShowView = ({ onFirstShow, style, children }: Props) => (
  <View ref={useInView({ once: true, onShow: onFirstShow })} style={style}>
    {children}
  </View>
)
