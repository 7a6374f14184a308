/*
 * Ties a view to the nearest container for as long as there is something to tell. The effect hands
 * back what the container's watch returns as its cleanup, so a changed dependency ends one watch
 * before the next begins. Outside a container nothing is watched.
 */
import { use, useEffect, useRef } from 'react'
import type { View } from 'react-native'
import { InViewContext, type Watcher } from '@/core/exposure/InViewContainer'
import { ListEndContext } from '@/core/exposure/ListEndContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Options extends Partial<Pick<Watcher, 'view' | 'once' | 'memory' | 'holds'>> {
  inviewKey?: string
  disabled?: boolean
  onShow?: () => void
  onHide?: () => void
}

/** Tells when a view comes into view and when it leaves. Answers the reference that the view takes. */
export function useInView(options: Options) {
  const { inviewKey: key = '', once = false, memory = key, disabled, holds, onShow, onHide } = options
  const container = use(InViewContext)
  const isAtItsPlace = use(ListEndContext)
  const own = useRef<View>(null)
  const { view = own } = options
  // Kept out of the dependencies, so new callbacks on each draw do not restart the watch.
  const change = useEffectEvent((inView: boolean) => (inView ? onShow : onHide)?.())
  // Reduced to a boolean: only gaining the first listener or losing the last one matters to the
  // effect.
  const watches = !disabled && Boolean(onShow || onHide || holds)

  useEffect(() => {
    if (!container || !watches) return
    return container.watch({ view, key, once, memory, holds, isAtItsPlace, onChange: inView => change(inView) })
  }, [container, watches, view, key, once, memory, holds, isAtItsPlace])
  return view
}
