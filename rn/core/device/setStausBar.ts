import { KeltoNative } from '@/core/host/KeltoNative'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'

interface Options {
  /** The page's context. */
  context?: { react_id?: string }
  state?: boolean
  is_translucent?: boolean
}

/**
 * Sets the style of the page's status bar, by the newest way that the host knows. The state is true for a light page, and
 * a translucent bar lies over the page. Many callers hand over one record instead.
 */
export function setStausBar(page: string | Options, state = true, translucent = true) {
  if (typeof page === 'object') {
    setStausBar(page.context?.react_id ?? '', page.state, page.is_translucent)
    return
  }

  if (KeltoNativeFeed.statusBarV2) {
    const setBar = translucent ? KeltoNativeFeed.translucentV2 : KeltoNativeFeed.statusBarV2
    setBar?.(page, state)
  } else if (KeltoNative.updateStatusBar) {
    KeltoNative.updateStatusBar(state, page)
  } else if (KeltoNativeFeed.statusBar) {
    const setBar = translucent ? KeltoNativeFeed.translucent : KeltoNativeFeed.statusBar
    setBar?.(state)
  } else if (KeltoNative.statusBar) {
    if (translucent) KeltoNative.translucent?.()
    KeltoNative.statusBar(state)
  }
}
