import type { StyleProp, ViewStyle } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { callIcon, callTextColor, isCallable } from '@/page/profile/contact/callLook'
import { Pill, PillButton, PillIcon, PillLine, PillText } from '@/page/profile/contact/pillParts'
import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'

interface Props {
  virtualPhoneStatus?: VirtualPhoneStatus
  aiCallClick: () => void
  /** Of a second half, if there is one. */
  text?: string
  textColor?: string
  onClick?: () => void
  backgroundColor?: string
  marginLeft?: number
  style?: StyleProp<ViewStyle>
}

/** Calls the member, and beside that leads to another way. */
export function CallButton({
  virtualPhoneStatus: status,
  aiCallClick,
  text,
  textColor,
  onClick,
  backgroundColor,
  marginLeft,
  style,
}: Props) {
  const { tokens } = useTheme()
  const pressed = tokens['common-border']
  const ink = callTextColor(tokens, status)
  return (
    <Pill raised style={[backgroundColor ? { backgroundColor } : null, { marginLeft }, style]}>
      <PillButton onClick={aiCallClick} pressedColor={isCallable(status) ? pressed : undefined}>
        <PillIcon source={callIcon(status)} tintColor={ink} />
        <PillText numberOfLines={1} style={{ color: ink }}>
          打电话
        </PillText>
      </PillButton>
      {text ? (
        <>
          <PillLine />
          <PillButton onClick={onClick} pressedColor={pressed}>
            <PillText numberOfLines={1} style={textColor ? { color: textColor } : null}>
              {text}
            </PillText>
          </PillButton>
        </>
      ) : null}
    </Pill>
  )
}
