import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { CloseMark } from '@/components/overlay/CloseMark'
import { ModalPanel } from '@/components/overlay/ModalPanel'
import { Sheet } from '@/components/overlay/Sheet'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

type Look = StyleProp<ViewStyle>

interface Props {
  visible?: boolean
  /** Asks the caller to hide it. The two handlers stand in its place for the mask and for the cross. */
  changeVisible?: (visible: false) => void
  clickBg?: () => void
  onClose?: () => void
  header?: ReactNode
  footer?: ReactNode
  children?: ReactNode
  /** Gives the children the whole sheet, without cross, header and footer. */
  replaceContent?: boolean
  /** False: square corners, as it once had. */
  useV6?: boolean
  /** Lies over the page that it stands in, and leaves the back button to that. */
  only_animated_modal?: boolean
  close_icon?: ReactNode
  close_style?: Look
  modal_bg_style?: Look
  animated_container_style?: Look
  main_container_style?: Look
  content_container_style?: Look
}

const { Content } = makeParts(() => ({
  Content: view({ flexGrow: 1, flexShrink: 1, paddingHorizontal: 16, paddingTop: 40, paddingBottom: 16 }),
}))

/** For callers who name it: a sheet whose every layer its caller may dress. `PopupModal` is the usual one. */
export const SheetModal = ({
  visible = true,
  changeVisible,
  clickBg = () => changeVisible?.(false),
  onClose = () => changeVisible?.(false),
  header,
  footer,
  children,
  replaceContent = false,
  useV6 = true,
  only_animated_modal = false,
  close_icon,
  close_style,
  modal_bg_style,
  animated_container_style,
  main_container_style,
  content_container_style,
}: Props) => (
  <ModalPanel
    visible={visible}
    inPage={only_animated_modal}
    onPressMask={clickBg}
    onClose={onClose}
    hasCloser={!replaceContent}
    maskStyle={modal_bg_style}
    style={animated_container_style}
  >
    <Sheet style={[!useV6 && square, main_container_style]}>
      {replaceContent ? (
        children
      ) : (
        <>
          <CloseMark onPress={onClose} icon={close_icon} style={close_style} />
          {header}
          <Content style={[Boolean(header) && underHeader, content_container_style]}>{children}</Content>
          {footer}
        </>
      )}
    </Sheet>
  </ModalPanel>
)

const square = { borderTopLeftRadius: 0, borderTopRightRadius: 0 }
const underHeader = { paddingTop: 0 }
