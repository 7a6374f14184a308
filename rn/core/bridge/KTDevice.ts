import { getBottomSpace, getSafeBottomMargin, getStatusBarHeight, isIphoneX, px2dpBy375 } from '@/core/device/screen'
import { setStausBar } from '@/core/device/setStausBar'
import { setSwipeEnable } from '@/core/device/swipe'

export const KTDevice = {
  isIphoneX,
  getStatusBarHeight,
  getSafeBottomMargin,
  getBottomSpace,
  px2dpBy375,
  setSwipeEnable,
  setStausBar,
}
