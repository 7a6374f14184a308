/*
 * Turns a page's wishes about its bars, swipe and keyboard into changes of the page records, found
 * by `react_id`. Calls that name no page act on the one in front at that moment. Both tables work
 * on the same pages and overlays, while colours, focus and the clipboard are dealt with on the
 * spot.
 */
import type { DeviceMethods, FeedDeviceMethods } from '@/core/host/methods/DeviceMethods'
import type { HostParts } from '../HostParts'

export function deviceMethods({ pages, overlays }: HostParts): DeviceMethods {
  return {
    // `pages.front` is read at each call and not when the table is built, so the change follows
    // whichever page is in front by then.
    statusBar: light => pages.change(pages.front?.react_id, { light }),
    updateStatusBar: (light, react_id) => pages.change(react_id, { light, underBar: true }),
    setEnableFlingBack: (react_id, swipeBack) => pages.change(react_id, { swipeBack }),
    forbidContentMoveWithKeyboard: react_id => pages.change(react_id, { keepsHeight: true }),
    translucent: () => pages.change(pages.front?.react_id, { underBar: true }),
    // The edge swipe starts outside of what scrolls.
    addSlideBackScrollView() {},
    main_scroll_view_tag() {},

    // The theme module loads at the first call, so the answer comes after the call has returned.
    async getSemanticColors(mode, answer) {
      const { themes } = await import('@/core/theme/Theme')
      answer(themes[mode].tokens)
    },
    hide_input() {
      // Outside of a browser there is no document, and without focus there may be no element to
      // blur.
      if (typeof document !== 'undefined') (document.activeElement as HTMLElement | null)?.blur()
    },
    copy_text(text) {
      // A page that came over plain HTTP from another machine has no clipboard.
      const copied = navigator.clipboard?.writeText(text) ?? Promise.reject()
      // One handler serves both a missing clipboard and a refused write: the dialog shows the text
      // itself.
      copied.catch(() => overlays.show({ kind: 'dialog', title: '复制', message: text, buttons: [{ text: '知道了' }] }))
    },
    isDebugMode: answer => answer(1),
    // Every page hears of a screenshot.
    addScreenShotListener() {},
    removeScreenShotListener() {},
  }
}

export function feedDeviceMethods({ pages, overlays }: HostParts): FeedDeviceMethods {
  // Each of these settles `light` and `underBar` together, whereas `statusBar` in the other table
  // passes `light` alone.
  const setBar = (underBar: boolean) => (react_id: string, light: boolean) =>
    pages.change(react_id, { light, underBar })
  const setFront = (underBar: boolean) => (light: boolean) => pages.change(pages.front?.react_id, { light, underBar })
  const setSwipe = (react_id: string, swipeBack: boolean) => pages.change(react_id, { swipeBack })

  return {
    statusBarV2: setBar(false),
    translucentV2: setBar(true),
    statusBar: setFront(false),
    translucent: setFront(true),
    setSwipeEnable: setSwipe,
    setEdgeSlide: setSwipe,
    getKeyboardHeight: answer => answer(overlays.keyboard),
  }
}
