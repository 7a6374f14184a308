import { use, useEffect, useEffectEvent, useRef } from 'react'
import type { View } from 'react-native'
import { InViewContext, type Watcher } from '@/core/exposure/InViewContainer'

interface Options extends Partial<Pick<Watcher, 'once' | 'memory'>> {
  inviewKey?: string
  disabled?: boolean
  onShow?: () => void
  onHide?: () => void
}

/** Tells when a view comes into view and when it leaves. Answers the reference that the view takes. */
export function useInView({ inviewKey: key = '', once = false, memory = key, disabled, onShow, onHide }: Options) {
  const container = use(InViewContext)
  const view = useRef<View>(null)
  const change = useEffectEvent((inView: boolean) => (inView ? onShow : onHide)?.())
  const watches = !disabled && Boolean(onShow || onHide)

  useEffect(() => {
    if (!container || !watches) return
    return container.watch({ view, key, once, memory, onChange: inView => change(inView) })
  }, [container, watches, key, once, memory])
  return view
}
