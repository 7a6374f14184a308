import { useEffect, useRef } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { KeltoNative } from '@/core/host/KeltoNative'
import { viewHandle } from '@/core/host/viewHandle'
import { usePageContext } from '@/core/page/PageContext'

interface Options {
  isMainScrollView?: boolean
  /** The platform's own scroll view, which exists once it is laid out. */
  getScrollableNode: () => Parameters<typeof viewHandle>[0]
  onLayout?: (event: LayoutChangeEvent) => void
}

/** Tells the host which scroll view is the page's main one, for its own gestures. Answers the view's layout handler. */
export function useMainScrollView({ isMainScrollView, getScrollableNode, onLayout }: Options) {
  const { react_id } = usePageContext()
  const isLaidOut = useRef(false)
  const isNamed = useRef(false)

  const name = () => {
    if (!isMainScrollView || !isLaidOut.current || isNamed.current) return
    isNamed.current = true
    KeltoNative.main_scroll_view_tag(react_id, viewHandle(getScrollableNode()))
  }
  // It may become the main one later on.
  useEffect(name)

  return (event: LayoutChangeEvent) => {
    isLaidOut.current = true
    name()
    onLayout?.(event)
  }
}
