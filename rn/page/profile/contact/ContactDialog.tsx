/*
 * Shows a popup with one row for a virtual phone call and one for each contact way. The call row
 * appears only with a status, and the other rows are put together by index from the four parallel
 * lists in ways. Each tap goes through choose, which closes the popup first and then hands the
 * chosen action to afterSheet. The dialog keeps no open state of its own: the caller owns visible
 * and has to change it in onClose.
 */
import { Image, type ImageSourcePropType } from 'react-native'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { useTheme } from '@/components/theme/useTheme'
import { afterSheet } from '@/core/message/afterSheet'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { ContactWayData } from '@/page/profile/contact/ContactWay'
import { exchanging } from '@/page/profile/contact/useContactWays'
import { callIcon, callLine, callTextColor, isCallable } from '@/page/recruit/virtualPhone/callLook'
import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'

const { Row, Line, Words, SubWords, End } = makeParts(tokens => ({
  Row: touchable(
    { height: 72, marginHorizontal: 16, justifyContent: 'center' },
    { line: { borderBottomWidth: 0.5, borderBottomColor: tokens['common-border'] } },
  ),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Words: text({ flexShrink: 1, fontSize: 16, color: tokens['common-primary'] }),
  SubWords: text({ marginTop: 4, marginLeft: 24, fontSize: 13, color: tokens['common-tertiary'] }),
  End: view({ height: 8 }),
}))

interface RowProps {
  icon: ImageSourcePropType
  text: string
  subText?: string
  textColor?: string
  subTextColor?: string
  onClick: () => void
  /**
   * Draws the thin border below the row. ContactDialog sets it for the call row and for every way
   * except the last: of three ways, places 0 and 1 get it and place 2 does not.
   */
  line: boolean
}

/**
 * One textColor inks both the icon and the words, so a greyed row is greyed as a whole. The sub
 * text has a colour of its own. Without these props the icon takes the primary token, and the
 * texts keep the colours set in makeParts.
 */
function ContactDialogRow({ icon, text, subText, textColor, subTextColor, onClick, line }: RowProps) {
  const { tokens } = useTheme()
  return (
    <Row line={line} onPress={onClick}>
      <Line>
        <Image source={icon} tintColor={textColor ?? tokens['common-primary']} style={square(16)} />
        <Words numberOfLines={1} style={textColor ? { color: textColor } : null}>
          {text}
        </Words>
      </Line>
      <SubWords numberOfLines={1} style={subTextColor ? { color: subTextColor } : null}>
        {subText}
      </SubWords>
    </Row>
  )
}

interface Props {
  visible: boolean
  onClose: () => void
  virtualPhoneStatus?: VirtualPhoneStatus
  onCall: () => void
  ways: ContactWayData
}

const callWords = {
  none: '',
  brief: '无法使用虚拟电话',
  coupon: '需消耗 1 张电话沟通劵',
  free: '已获对方取虚拟电话',
}

/** All ways to reach a member, where the bar has one entry for them. */
export function ContactDialog({ visible, onClose, virtualPhoneStatus: status, onCall, ways }: Props) {
  const { tokens } = useTheme()
  const { items, callbacks, icons, subText } = ways
  // Rows are read by place across all four lists, so a list that is too short would give a row the
  // wrong icon or none. With two items and one icon, no way is drawn at all, while the call row
  // still is. Four empty lists pass the check and draw nothing.
  const isWhole = [callbacks, icons, subText].every(({ length }) => length === items.length)
  // Undefined here means the ordinary colours of the row. Only a status that cannot be called gets
  // a colour from callTextColor.
  const greyed = isCallable(status) ? undefined : callTextColor(tokens, status)
  // A row whose callback is missing passes undefined, and then the tap just closes the dialog.
  const choose = useTapOnce((run?: () => void) => {
    onClose()
    if (run) afterSheet(run)
  })
  return (
    <PopupModal visible={visible} title="联系方式" footer={null} onClose={onClose}>
      {status ? (
        <ContactDialogRow
          icon={callIcon(status)}
          text="虚拟电话联系"
          subText={callLine(status, callWords)}
          textColor={greyed}
          subTextColor={greyed}
          onClick={() => choose(onCall)}
          line
        />
      ) : null}
      {isWhole
        ? items.map((text, place) => (
            <ContactDialogRow
              key={text}
              icon={{ uri: icons[place] }}
              text={text}
              subText={subText[place]}
              textColor={text === exchanging ? tokens['common-tertiary'] : undefined}
              onClick={() => choose(callbacks[place] && (() => callbacks[place]?.({ isBtmExp: true })))}
              line={place < items.length - 1}
            />
          ))
        : null}
      <End />
    </PopupModal>
  )
}
