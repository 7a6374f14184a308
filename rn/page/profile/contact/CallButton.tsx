import type { StyleProp, ViewStyle } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { Pill, PillButton, PillIcon, PillText } from '@/page/profile/contact/pillParts'
import { callIcon, callTextColor, isCallable } from '@/page/recruit/virtualPhone/callLook'
import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'

interface Call {
  virtualPhoneStatus?: VirtualPhoneStatus
  onClick: () => void
  /** In the place of the colour that tells how a call stands. */
  textColor?: string
}

/** The part of a pill that calls the member. */
export function CallSegment({ virtualPhoneStatus: status, onClick, textColor }: Call) {
  const { tokens } = useTheme()
  const ink = textColor ?? callTextColor(tokens, status)
  return (
    <PillButton onClick={onClick} pressedColor={isCallable(status) ? tokens['common-border'] : undefined}>
      <PillIcon source={callIcon(status)} tintColor={ink} />
      <PillText numberOfLines={1} style={{ color: ink }}>
        打电话
      </PillText>
    </PillButton>
  )
}

/** Calls the member. */
export const CallButton = ({ style, ...call }: Call & { style?: StyleProp<ViewStyle> }) => (
  <Pill raised style={style}>
    <CallSegment {...call} />
  </Pill>
)
