import { Fragment, type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import {
  Animated,
  Dimensions,
  Modal,
  type StyleProp,
  StyleSheet,
  UIManager,
  type View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import { BottomPanelParts } from '@/components/overlay/BottomPanelParts'
import { type Motion, risingSheet, useReveal } from '@/components/overlay/useReveal'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'
import { calcBarHeight } from '@/components/scale/design750'
import { InView } from '@/core/exposure/InView'
import { InViewContext } from '@/core/exposure/InViewContainer'
import { TapContext } from '@/core/exposure/TapListener'
import { dialogMask } from '@/core/message/dialogLook'
import { coverPage } from '@/core/page/coverPage'

interface Props {
  visible: boolean
  /** The panel. It stands at the screen's lower edge, above the keyboard, and shrinks to what room there is. */
  children: ReactNode
  motion?: Motion
  /** The panel's way, as distances from its place. Without it the panel comes from below the edge. */
  travel?: { from: number; to: number }
  /** The back button. */
  onClose?: () => void
  /** A tap beside the panel. */
  onPressMask?: () => void
  /** The panel has been opened. */
  modalShow?: () => void
  /** The panel has gone. */
  onDismiss?: () => void
  /** Something in the panel closes it: a screen reader passes over the mask, and begins with the panel. */
  hasCloser?: boolean
  /** Gets the layout of the layer behind it, which is as large as the screen. */
  onLayoutFrame?: ViewProps['onLayout']
  maskStyle?: StyleProp<ViewStyle>
  /** Of the box that moves. */
  style?: StyleProp<ViewStyle>
  /** Lies over the page that it stands in, and leaves the back button to that. */
  inPage?: boolean
}

// The keyboard moves the panel on the platform's own animation.
UIManager.setLayoutAnimationEnabledExperimental?.(true)
const screen = Dimensions.get('screen')

const { PopupLayout, ShadowLayer } = BottomPanelParts
const { InPage, Background, Panel } = makeParts(() => ({
  InPage: view({ position: 'absolute', inset: 0, zIndex: 9, overflow: 'hidden' }),
  Background: animatedView({ ...StyleSheet.absoluteFill, backgroundColor: dialogMask }),
  Panel: animatedView({ flexShrink: 1, pointerEvents: 'box-none' }),
}))
// However high a panel wants to be, the page can still be seen and tapped above it.
const free = { paddingTop: calcBarHeight() + 44 }
const untouchable = { pointerEvents: 'none' } as const

/** What every overlay stands on: a mask over the screen and a panel that slides in. */
export function ModalPanel({
  visible,
  children,
  motion = risingSheet,
  travel,
  onClose,
  onPressMask = onClose,
  modalShow,
  onDismiss,
  onLayoutFrame,
  maskStyle,
  style,
  inPage = false,
  hasCloser = false,
}: Props) {
  const { isVisible, openings, takesTaps, backdrop, position } = useReveal(visible, motion, onDismiss)
  const [{ height, slide }] = useState(() => {
    const height = new Animated.Value(screen.height)
    const way = position.interpolate({ inputRange: [0, 1], outputRange: travel ? [travel.from, travel.to] : [1, 0] })
    return { height, slide: { transform: [{ translateY: travel ? way : Animated.multiply(way, height) }] } }
  })

  const touch = !takesTaps && untouchable
  const layers = (
    // What the page below has scrolled away says nothing about this, and a tap in here is none on the card that opened it.
    <InViewContext value={null}>
      <InView mode="host">
        <TapContext value={undefined}>
          <PopupLayout behavior="padding" onLayout={onLayoutFrame} style={[free, touch]}>
            <Background style={[{ opacity: backdrop }, maskStyle]}>
              <ShadowLayer
                accessibilityLabel="关闭弹窗"
                aria-hidden={hasCloser}
                focusable={!hasCloser}
                activeOpacity={1}
                onPress={onPressMask}
              />
            </Background>
            <Panel onLayout={event => height.setValue(event.nativeEvent.layout.height)} style={[slide, style, touch]}>
              {/* Opened again while it was on its way out, it begins anew as ever. */}
              <Fragment key={openings}>{children}</Fragment>
            </Panel>
          </PopupLayout>
        </TapContext>
      </InView>
    </InViewContext>
  )
  if (inPage) return isVisible ? <PageLayer covers={visible}>{layers}</PageLayer> : null
  return (
    <Modal
      visible={isVisible}
      animationType="none"
      transparent
      presentationStyle="overFullScreen"
      hardwareAccelerated
      statusBarTranslucent
      onShow={modalShow}
      onRequestClose={visible ? onClose : undefined}
    >
      {layers}
    </Modal>
  )
}

function PageLayer({ covers, children }: { covers: boolean; children: ReactNode }) {
  const layer = useRef<View>(null)
  useLayoutEffect(() => (covers ? coverPage(layer.current) : undefined), [covers])
  return <InPage ref={layer}>{children}</InPage>
}
