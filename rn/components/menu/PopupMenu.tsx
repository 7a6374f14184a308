import { type ComponentType, type ReactNode, type Ref, use, useImperativeHandle, useRef, useState } from 'react'
import { Modal, type StyleProp, View, type ViewStyle } from 'react-native'
import { MenuBox, type MenuBoxProps } from '@/components/menu/MenuBox'
import { MenuArea } from '@/components/menu/MenuContext'
import { MenuLayer } from '@/components/menu/MenuLayer'
import { CloseMenu } from '@/components/menu/MenuOption'
import { type Frame, frameOf } from '@/components/menu/placeMenu'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'

export interface MenuHandle {
  open: () => void
  close: () => void
}

interface Props {
  ref?: Ref<MenuHandle>
  /**
   * What to press: a picture or a text, no button of its own. Without one the menu opens by reference, and hangs from
   * this place all the same.
   */
  trigger?: ReactNode
  /** Names a trigger that is only a picture. */
  label?: string
  /** Of the place that the menu hangs from. */
  style?: StyleProp<ViewStyle>
  /** Draws the box in a look of its own. */
  renderer?: ComponentType<MenuBoxProps>
  /** The options: `MenuOption` and what stands between them. */
  children: ReactNode
}

/** A menu that hangs from its trigger, above all else. A choice, a tap beside it and the back button close it. */
export function PopupMenu({ ref, trigger, label, style, renderer = MenuBox, children }: Props) {
  const anchor = useRef<View>(null)
  const area = use(MenuArea)
  const [isOpen, setOpen] = useState(false)
  const [frames, setFrames] = useState<{ trigger: Frame; area?: Frame }>()

  const open = async () => {
    const [triggerFrame, areaFrame] = await Promise.all([frameOf(anchor.current), frameOf(area?.current)])
    if (!triggerFrame) return
    setFrames({ trigger: triggerFrame, area: areaFrame })
    setOpen(true)
  }
  const close = () => setOpen(false)
  useImperativeHandle(ref, () => ({ open, close }))

  return (
    <View ref={anchor} collapsable={false} style={style}>
      {trigger ? (
        <KTTouchableOpacity
          hitSlop={8}
          accessibilityLabel={label}
          accessibilityState={{ expanded: isOpen }}
          onPress={open}
        >
          {trigger}
        </KTTouchableOpacity>
      ) : null}
      {frames ? (
        <Modal transparent visible={isOpen} animationType="fade" onRequestClose={close}>
          <MenuLayer {...frames} Box={renderer} onTouchOutside={close}>
            <CloseMenu value={close}>{children}</CloseMenu>
          </MenuLayer>
        </Modal>
      ) : null}
    </View>
  )
}
