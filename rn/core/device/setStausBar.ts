import { hostDid } from '@/core/host/hostDid'
import { KeltoNative } from '@/core/host/KeltoNative'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'
import { forRun } from '@/core/storage/runMemory'

interface Options {
  /** The page's context. */
  context?: { react_id?: string }
  state?: boolean
  is_translucent?: boolean
}

/** What each open page has asked for last. */
const asked = forRun(() => new Map<string, [state: boolean, translucent: boolean]>())

/**
 * Sets the style of the page's status bar, by the newest way that the host knows. The state is true for a light page, and
 * a translucent bar lies over the page. Many callers hand over one record instead.
 */
export function setStausBar(page: string | Options, state = true, translucent = true) {
  if (typeof page === 'object') {
    setStausBar(page.context?.react_id ?? '', page.state, page.is_translucent)
    return
  }
  asked().set(page, [state, translucent])

  const feed = KeltoNativeFeed
  const isSet =
    (feed.statusBarV2 && hostDid(translucent ? feed.translucentV2 : feed.statusBarV2, page, state)) ||
    hostDid(KeltoNative.updateStatusBar, state, page) ||
    (feed.statusBar && hostDid(translucent ? feed.translucent : feed.statusBar, state))
  if (isSet || !KeltoNative.statusBar) return

  if (translucent) KeltoNative.translucent?.()
  KeltoNative.statusBar(state)
}

/** Older hosts have one bar for all pages: a page that returns to the front asks again. */
export function restoreStatusBar(page: string) {
  const last = asked().get(page)
  if (last) setStausBar(page, ...last)
}

export const forgetStatusBar = (page: string) => asked().delete(page)
