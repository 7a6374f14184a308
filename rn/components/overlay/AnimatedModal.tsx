import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { PopupModal } from '@/components/overlay/PopupModal'

interface Props {
  visible?: boolean
  clickMask?: () => void
  contentStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** For callers who name it: a bare sheet: title, cross and buttons are its caller's. `PopupModal` is the usual one. */
export const AnimatedModal = ({ visible = false, clickMask, contentStyle, children }: Props) => (
  <PopupModal
    visible={visible}
    onClose={clickMask}
    style={contentStyle}
    showTitle={false}
    closable={false}
    footer={null}
  >
    {children}
  </PopupModal>
)
