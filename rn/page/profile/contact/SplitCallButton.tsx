/*
 * Draws one pill whose first part calls the member and whose second part, parted by a line, leads
 * elsewhere. Without a text the second part and the line are left out, and only the call remains.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { CallSegment } from '@/page/profile/contact/CallButton'
import { Pill, PillButton, PillLine, PillText } from '@/page/profile/contact/pillParts'
import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'

interface Props {
  virtualPhoneStatus?: VirtualPhoneStatus
  /**
   * Runs on a tap on the first part, while onClick belongs to the second part alone.
   */
  aiCallClick: () => void
  /** Of the second half, if there is one. */
  text?: string
  textColor?: string
  onClick?: () => void
  backgroundColor?: string
  marginLeft?: number
  style?: StyleProp<ViewStyle>
}

/** Calls the member, and beside that leads to another way. */
export function SplitCallButton(props: Props) {
  const { virtualPhoneStatus, aiCallClick, text, textColor, onClick, backgroundColor, marginLeft, style } = props
  const { tokens } = useTheme()
  // The caller's style comes last and wins over backgroundColor and marginLeft. ReachButton uses
  // it to pass flexGrow 2, which gives the pill a larger share of the free width.
  return (
    <Pill raised style={[backgroundColor ? { backgroundColor } : null, { marginLeft }, style]}>
      <CallSegment virtualPhoneStatus={virtualPhoneStatus} onClick={aiCallClick} />
      {text ? (
        <>
          <PillLine />
          <PillButton onClick={onClick} pressedColor={tokens['common-border']}>
            <PillText numberOfLines={1} style={textColor ? { color: textColor } : null}>
              {text}
            </PillText>
          </PillButton>
        </>
      ) : null}
    </Pill>
  )
}
