/*
 * Fades a dialog in and out and decides when it can be answered. A change of `open` or `id` starts
 * an animation; its end either marks that id as settled, which lets taps through, or reports
 * through onGone that the layer has faded. The layer lies in the page or in the platform's Modal,
 * and only in the page does it cover the page and listen for the back button itself.
 */
import { type ReactNode, use, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { Animated, BackHandler, Modal, Pressable, StyleSheet, type View } from 'react-native'
import { dialogMask } from '@/core/message/dialogLook'
import { coverPage } from '@/core/page/coverPage'
import { PageStateContext } from '@/core/page/PageStateContext'
import { doubleTap } from '@/core/util/doubleTap'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Props {
  open: boolean
  /** Of what it shows. */
  id: number
  /** In the platform's modal, in place of the page. */
  inModal?: boolean
  onTouchOutside?: () => void
  onBack?: () => void
  /** Called when it has faded away. */
  onGone: () => void
  children: ReactNode
}

/** Covers the page with a shade, and shows the content above it. */
export function DialogLayer({ open, id, inModal, onTouchOutside, onBack, onGone, children }: Props) {
  const [presence] = useState(() => new Animated.Value(0))
  const [settled, setSettled] = useState<number>()
  // When id goes from 1 to 2 while open, settled is still 1, so the new content takes no taps
  // until its own animation ends. The second tap of a double tap cannot land on it.
  const takesTaps = open && settled === id
  const { appState } = use(PageStateContext)
  const goBack = useEffectEvent(() => onBack?.())
  const rest = useEffectEvent(() => (open ? setSettled(id) : onGone()))

  // biome-ignore lint/correctness/useExhaustiveDependencies: what replaces another has to settle, too
  useEffect(() => {
    const motion = Animated.timing(presence, { toValue: open ? 1 : 0, duration: doubleTap, useNativeDriver: true })
    // A stopped animation ends with finished false. A dialog reopened while it fades out is thus
    // not reported as gone.
    motion.start(({ finished }) => finished && rest())
    return () => motion.stop()
  }, [presence, open, id])

  // A page that lies above has the back button to itself.
  const hearsBack = open && !inModal && appState === 'running'
  useEffect(() => {
    if (!hearsBack) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack()
      // True ends the handling of the press here, even without an onBack, so the page below does
      // not go back as well.
      return true
    })
    return () => listener.remove()
  }, [hearsBack])

  const covering = useRef<View>(null)
  useLayoutEffect(() => (open && !inModal ? coverPage(covering.current) : undefined), [open, inModal])

  const scale = presence.interpolate({ inputRange: [0, 1], outputRange: [0.94, 1] })
  const layer = (
    <Animated.View ref={covering} style={[styles.layer, { opacity: presence }]} aria-modal>
      <Pressable style={styles.shade} accessible={false} onPress={takesTaps ? onTouchOutside : undefined} />
      <Animated.View
        style={[styles.content, { transform: [{ scale }], pointerEvents: takesTaps ? 'box-none' : 'none' }]}
      >
        {children}
      </Animated.View>
    </Animated.View>
  )
  if (!inModal) return layer
  return (
    <Modal transparent statusBarTranslucent onRequestClose={onBack}>
      {layer}
    </Modal>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: dialogMask },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
