import type { RefObject } from 'react'
import { KeltoNative } from '@/core/host/KeltoNative'
import { viewHandle } from '@/core/host/viewHandle'

type View = Parameters<typeof viewHandle>[0]

/** Lets the host's slide back begin on the scroll view too. A page that has closed meanwhile has no view to name. */
export function addSlideBackScrollView(react_id: string, scroll?: View | RefObject<View>, delay = 0) {
  const register = () => {
    const view = scroll && typeof scroll === 'object' && 'current' in scroll ? scroll.current : scroll
    const node = viewHandle(view)
    if (node) KeltoNative.addSlideBackScrollView?.(react_id, node)
  }
  if (delay > 0) setTimeout(register, delay)
  else register()
}
