/*
 * Shows a sheet with a call row, one row for each contact way with a copy button where there is
 * something to copy, and a notice about the hidden number. The call row and the notice both depend
 * on the status and so appear together. A tap on a row closes the sheet and passes the action on
 * to afterSheet, while copying calls neither onClose nor the way's run. The caller holds the open
 * state and supplies the actions.
 */
import { Easing, Image } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { ModalPanel } from '@/components/overlay/ModalPanel'
import { Sheet } from '@/components/overlay/Sheet'
import type { Motion } from '@/components/overlay/useReveal'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { useTheme } from '@/components/theme/useTheme'
import { isIphoneX } from '@/core/device/screen'
import { afterSheet } from '@/core/message/afterSheet'
import { useTapOnce } from '@/core/util/useTapOnce'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import copyAction from '@/page/profile/action/copyAction'
import type { ContactWay } from '@/page/profile/contact/ContactWay'
import { HiddenPhoneNotice } from '@/page/profile/contact/HiddenPhoneNotice'
import { callIcon, callLine, callTextColor } from '@/page/recruit/virtualPhone/callLook'
import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'

/**
 * The value of lasts equals the longer of the two leaving durations, 280 against 220. Look at it
 * again when either of them changes.
 */
const motion: Motion = {
  enter: {
    fade: { duration: 300, easing: Easing.bezier(0.22, 1, 0.36, 1) },
    spring: { duration: 300, easing: Easing.bezier(0.22, 1, 0.36, 1) },
  },
  leave: {
    fade: { duration: 220, easing: Easing.bezier(0.4, 0, 1, 1) },
    spring: { duration: 280, easing: Easing.bezier(0.4, 0, 1, 1) },
    lasts: 280,
  },
}

/**
 * The bottom padding is larger, 23 instead of 16, where isIphoneX answers true. Rows have a
 * minimum height rather than a fixed one, so they can grow with larger text.
 */
const { Title, Rows, Row, Texts, Name, Line, Copy, CopyIcon, CopyText } = makeParts(tokens => ({
  Title: text({
    paddingVertical: 16,
    fontSize: 17,
    fontWeight: '600',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Rows: view({ paddingHorizontal: 16, paddingBottom: isIphoneX() ? 23 : 16 }),
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    borderBottomWidth: 0.5,
    borderBottomColor: tokens['common-border'],
  }),
  Texts: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 16, color: tokens['common-primary'] }),
  Line: text({ fontSize: 13, color: tokens['common-tertiary'] }),
  Copy: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 10, paddingLeft: 10 }),
  CopyIcon: image({ width: 14, height: 14, tintColor: tokens['common-secondary'] }),
  CopyText: text({ fontSize: 13, color: tokens['common-secondary'] }),
}))

const callWords = { none: '暂时无法使用虚拟电话', coupon: '需要消耗1张电话沟通券', free: '使用隐私号码联系' }

/**
 * Both fields are needed: the value is what gets copied, and the type is what the record names. If
 * either is missing or an empty string, no button is drawn.
 */
function CopyButton({ copyValue, copyType }: Pick<ContactWay, 'copyValue' | 'copyType'>) {
  if (!copyValue || !copyType) return null
  const copy = () => {
    // The record carries only the type, for instance that an address was copied, and not the
    // copied value itself.
    contact_detail_new_ping({ event_name: 'profile_detail_contact_copy', type: copyType })
    copyAction(copyValue)
  }
  return (
    <Copy activeOpacity={0.7} pressThrottle={500} onPress={copy}>
      <CopyIcon source={iconPictures.copy} />
      <CopyText>复制</CopyText>
    </Copy>
  )
}

interface Props {
  visible: boolean
  onClose: () => void
  /** Absent where no call is offered. */
  virtualPhoneStatus?: VirtualPhoneStatus
  onCall: () => void
  /**
   * The text of a way serves as the key of its row, so no two ways in the list may have the same
   * text. React would otherwise mix up their rows.
   */
  ways: readonly ContactWay[]
}

/** The ways to reach a member, each with what can be copied of it. */
export function ProfileContactDialog({ visible, onClose, virtualPhoneStatus: status, onCall, ways }: Props) {
  const { tokens } = useTheme()
  // onClose comes before afterSheet, so the caller is told to close before the action is handed
  // over. Unlike in ContactDialog, run is required here, since each way carries its own.
  const choose = useTapOnce((run: () => void) => {
    onClose()
    afterSheet(run)
  })
  // This is worked out even without a status, so callTextColor has to accept undefined. The result
  // is used only in the call row.
  const callInk = callTextColor(tokens, status)
  // With no status and no ways just the title would be left. ContactTag avoids that by drawing
  // nothing in this case.
  return (
    <ModalPanel visible={visible} motion={motion} onClose={onClose}>
      <Sheet>
        <Title accessibilityRole="header">联系方式</Title>
        <Rows>
          {status ? (
            <Row onPress={() => choose(onCall)}>
              <Image source={callIcon(status)} tintColor={callInk} style={square(20)} />
              <Texts>
                <Name style={{ color: callInk }}>打电话</Name>
                <Line numberOfLines={1}>{callLine(status, callWords)}</Line>
              </Texts>
            </Row>
          ) : null}
          {ways.map(({ text, subText, icon, run, copyValue, copyType }) => (
            <Row key={text} accessibilityRole="none" onPress={() => choose(run)}>
              <Image source={icon} tintColor={tokens['common-primary']} style={square(20)} />
              <Texts>
                <Name>{text}</Name>
                <Line numberOfLines={1}>{subText}</Line>
              </Texts>
              <CopyButton copyValue={copyValue} copyType={copyType} />
            </Row>
          ))}
          {status ? <HiddenPhoneNotice /> : null}
        </Rows>
      </Sheet>
    </ModalPanel>
  )
}
