import { use, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import type { ModalProps } from 'react-native'
import { StyleSheet, View } from 'react-native-web'
import { coverPage } from '@/core/page/coverPage'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { modals } from './BackHandler'
import { PageFrame } from './pageFrame'

/** Lies over its own page only: the browser's version would stay in sight when another page opens above. */
export function Modal({ visible = true, onShow, onRequestClose, onDismiss, ...look }: ModalProps) {
  const frame = use(PageFrame) ?? document.body
  const layer = useRef<View>(null)
  const [drawn, setDrawn] = useState(false)
  if (visible && !drawn) setDrawn(true)

  const shown = useEffectEvent(() => onShow?.({} as never))
  const askToClose = useEffectEvent(() => {
    // Its page lies under another one, which has the button to itself.
    if (frame.closest('[inert]')) return false
    onRequestClose?.({} as never)
    return true
  })
  const move = useEffectEvent(() => animate(layer.current as unknown as HTMLElement, look.animationType, visible))
  const gone = useEffectEvent(() => {
    setDrawn(false)
    onDismiss?.()
  })

  useEffect(() => {
    if (visible) shown()
  }, [visible])

  // What can be seen can be left.
  useLayoutEffect(() => {
    if (!visible) return
    const listener = modals.add(() => askToClose())
    return () => listener.remove()
  }, [visible])

  // Until it closes, the keyboard and screen readers stay in it. While React draws, it keeps the focus where it was.
  useEffect(() => {
    const view = layer.current as unknown as HTMLElement | null
    if (!visible || !view) return
    const before = document.activeElement
    const uncover = coverPage(layer.current)
    if (!view.contains(before)) view.focus({ preventScroll: true })
    return () => {
      uncover()
      if (before instanceof HTMLElement) before.focus({ preventScroll: true })
    }
  }, [visible])

  useLayoutEffect(() => {
    const view = layer.current as unknown as HTMLElement | null
    if (view) view.ariaLabel = view.querySelector('h1, [role="heading"]')?.textContent || '弹窗'
  })

  useLayoutEffect(() => {
    if (!drawn) return
    const animation = move()
    if (!visible && animation) animation.onfinish = () => gone()
    else if (!visible) gone()
    return () => animation?.cancel()
  }, [visible, drawn])

  if (!drawn) return null
  return createPortal(
    <View
      ref={layer}
      role="dialog"
      tabIndex={-1}
      aria-modal
      testID={look.testID}
      {...ownClicks}
      style={[styles.layer, !look.transparent && styles.opaque, look.style]}
    >
      {look.children}
    </View>,
    frame,
  )
}

function animate(layer: HTMLElement | null, type: ModalProps['animationType'], inwards: boolean) {
  if (!type || type === 'none' || matchMedia('(prefers-reduced-motion: reduce)').matches) return
  const away = type === 'slide' ? { transform: 'translateY(100%)' } : { opacity: 0 }
  const options = { duration: 250, easing: 'ease-out', fill: inwards ? 'none' : 'forwards' } as const
  const animation = layer?.animate?.(inwards ? [away, {}] : [{}, away], options)
  // The tests' page reports an animation that is cancelled as an error that nobody caught.
  animation?.finished.catch(() => {})
  return animation
}

/** A tap in a modal is none on the card that opened it. */
const ownClicks = { onClick: (event: { stopPropagation: () => void }) => event.stopPropagation() }

const styles = StyleSheet.create({
  layer: { position: 'fixed' as 'absolute', inset: 0, zIndex: 9999, outlineStyle: 'none' as 'solid' },
  opaque: { backgroundColor: 'white' },
})
