import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Button } from '@/components/button/Button'
import { CloseMark } from '@/components/overlay/CloseMark'
import { ModalPanel } from '@/components/overlay/ModalPanel'
import { Sheet } from '@/components/overlay/Sheet'
import { type OverlayHandle, useOpen } from '@/components/overlay/useOpen'
import { risingSheet } from '@/components/overlay/useReveal'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  /** Opens it where the caller gives no `visible`. */
  ref?: Ref<OverlayHandle>
  visible?: boolean
  title?: ReactNode
  showTitle?: boolean
  showTitleLine?: boolean
  /** Of the title's row. */
  titleStyle?: StyleProp<ViewStyle>
  closable?: boolean
  /** Stands in the place of the buttons; `null` for none. */
  footer?: ReactNode
  okText?: string
  cancelText?: string
  singleBtn?: boolean
  /** A handler stands in the place of the closing; the caller closes the popup, or says so with the two switches. */
  onOk?: () => void
  onCancel?: () => void
  closeAfterOk?: boolean
  closeAfterCancel?: boolean
  /** The mask, the back button, the cross, and each button without a handler. */
  onClose?: () => void
  /** Of the mask alone. */
  onPressMask?: () => void
  modalShow?: () => void
  onDismiss?: () => void
  style?: StyleProp<ViewStyle>
  maskStyle?: StyleProp<ViewStyle>
  /** Of the box that moves. */
  panelStyle?: StyleProp<ViewStyle>
  okButtonStyle?: StyleProp<ViewStyle>
  okButtonContainerStyle?: StyleProp<ViewStyle>
  cancelButtonContainerStyle?: StyleProp<ViewStyle>
  noOpenAnimation?: boolean
  noCloseAnimation?: boolean
  children?: ReactNode
}

const { TitleRow, Title, Body, Buttons, ButtonBox } = makeParts(tokens => ({
  TitleRow: view(
    { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 52, paddingHorizontal: 48 },
    { line: { borderBottomWidth: 1, borderBottomColor: tokens['common-border'] } },
  ),
  Title: text({ fontSize: 17, fontWeight: '600', color: tokens['common-primary'] }),
  Body: view({ flexGrow: 1, flexShrink: 1, overflow: 'hidden' }),
  Buttons: view({ flexDirection: 'row', paddingTop: 12, paddingHorizontal: 8 }),
  ButtonBox: view({ flex: 1, paddingHorizontal: 8 }),
}))

/** A sheet that rises from the lower edge, with a title, any content, and buttons. */
export function PopupModal({
  ref,
  visible,
  title,
  showTitle = true,
  showTitleLine = true,
  titleStyle,
  closable = true,
  footer,
  okText = '确定',
  cancelText = '取消',
  singleBtn = false,
  onOk,
  onCancel,
  closeAfterOk = !onOk,
  closeAfterCancel = !onCancel,
  onClose,
  onPressMask,
  modalShow,
  onDismiss,
  style,
  maskStyle,
  panelStyle,
  okButtonStyle,
  okButtonContainerStyle,
  cancelButtonContainerStyle,
  noOpenAnimation = false,
  noCloseAnimation = false,
  children,
}: Props) {
  const [isOpen, setOpen] = useOpen(ref, visible)
  const close = () => {
    setOpen(false)
    onClose?.()
  }
  const press = (handler: (() => void) | undefined, closes: boolean) => () => {
    handler?.()
    if (closes) close()
  }
  const heading =
    typeof title === 'string' ? (
      <Title accessibilityRole="header" numberOfLines={1}>
        {title}
      </Title>
    ) : (
      title
    )
  const closeMark = closable ? <CloseMark onPress={close} style={inRow} /> : null

  return (
    <ModalPanel
      visible={isOpen}
      motion={{
        enter: noOpenAnimation ? undefined : risingSheet.enter,
        leave: noCloseAnimation ? undefined : risingSheet.leave,
      }}
      onClose={close}
      onPressMask={onPressMask}
      hasCloser={closable || footer === undefined}
      modalShow={modalShow}
      onDismiss={onDismiss}
      maskStyle={maskStyle}
      style={panelStyle}
    >
      <Sheet style={style}>
        {showTitle && (title || closable) ? (
          <TitleRow line={showTitleLine && Boolean(title)} style={titleStyle}>
            {heading}
            {closeMark}
          </TitleRow>
        ) : (
          closeMark
        )}
        <Body>{children}</Body>
        {footer === undefined ? (
          <Buttons>
            {singleBtn || cancelText === '' ? null : (
              <ButtonBox style={cancelButtonContainerStyle}>
                <Button type="button_xl_block_gray_round" onClick={press(onCancel, closeAfterCancel)}>
                  {cancelText}
                </Button>
              </ButtonBox>
            )}
            <ButtonBox style={okButtonContainerStyle}>
              <Button type="button_xl_block_blue_round" style={okButtonStyle} onClick={press(onOk, closeAfterOk)}>
                {okText}
              </Button>
            </ButtonBox>
          </Buttons>
        ) : (
          footer
        )}
      </Sheet>
    </ModalPanel>
  )
}

// In the middle of a title's row, whatever its height.
const inRow = { top: 'auto' } as const
