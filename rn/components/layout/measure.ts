import type { View } from 'react-native'
import { isIOS } from '@/core/device/isIOS'
import { currentPage } from '@/core/page/currentPage'
import { compareVersion } from '@/core/version/compareVersion'

type Measurable = Pick<View, 'measure' | 'measureInWindow'>

/** The page position is the place in the window. */
type Answer = (x: number, y: number, width: number, height: number, pageX: number, pageY: number) => void

/** Finds the place of a mounted view. */
export function measure(view: Measurable, answer: Answer) {
  const isOldIos = isIOS() && compareVersion(currentPage.auth_info.version, '5.2.16') < 0
  if (isOldIos) view.measure(answer)
  else view.measureInWindow((x, y, width, height) => answer(x, y, width, height, x, y))
}

/** The same as a promise. It rejects when there is no view. */
export const measureLayout = (view: Measurable) =>
  new Promise<{ width: number; height: number; pageX: number; pageY: number }>(resolve => {
    view.measureInWindow((pageX, pageY, width, height) => resolve({ width, height, pageX, pageY }))
  })
