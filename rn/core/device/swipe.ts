import { KeltoNative } from '@/core/host/KeltoNative'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'

/** Whether a swipe from the edge closes the page. */
export const setSwipeEnable = (react_id: string, enabled: boolean) =>
  KeltoNativeFeed.setSwipeEnable?.(react_id, enabled)

export const setEdgeSlide = (react_id: string, enabled: boolean) => KeltoNativeFeed.setEdgeSlide?.(react_id, enabled)

/** Whether the host's back gesture closes the page. */
export const setEnableFlingBack = (react_id: string, enabled: boolean) =>
  KeltoNative.setEnableFlingBack?.(react_id, enabled)
