import { type GestureResponderEvent, PixelRatio, type View } from 'react-native'
import { isIOS } from '@/core/device/isIOS'
import { adPing } from '@/page/post/ad/adPing'
import type { AdTrackEntry } from '@/page/record/ad/AdRecord'

// Addresses that want to know where an ad was pressed, or how hard the phone was shaken.

/** Ad servers write their placeholders in any letter case, and more than once. */
function pingFilled(entry: AdTrackEntry | undefined, expire_time: number | undefined, values: Record<string, number>) {
  const placeholders = new RegExp(`__(${Object.keys(values).join('|')})__`, 'gi')
  for (const url of entry?.urls ?? []) {
    adPing({ url: url.replace(placeholders, (_all, name: string) => String(values[name.toUpperCase()])), expire_time })
  }
}

type Measurable = Pick<View, 'measure'> | null

/** Reports a press with its place in the pressed view. */
export function getCoordinate(
  entry: AdTrackEntry | undefined,
  view: Measurable,
  click_coordinate_type?: number,
  expire_time?: number,
  event?: GestureResponderEvent,
) {
  // Read now: the event may be used again by the time the view is measured.
  const { pageX, pageY } = event?.nativeEvent ?? {}
  const convert = (length: number) =>
    click_coordinate_type === 1 ? PixelRatio.getPixelSizeForLayoutSize(length) : Math.round(length)
  const offset = (press?: number, origin?: number) => convert((press ?? Number.NaN) - (origin ?? Number.NaN)) || 0

  const report = (width = 0, height = 0, left?: number, top?: number) => {
    const dx = offset(pageX, left)
    const dy = offset(pageY, top)
    pingFilled(entry, expire_time, {
      KT_DX: dx,
      KT_UX: dx,
      KT_DY: dy,
      KT_UY: dy,
      KT_WIDTH: convert(width),
      KT_HEIGHT: convert(height),
    })
  }
  if (view) view.measure((_x, _y, width, height, left, top) => report(width, height, left, top))
  else report()
}

/** Reports a shake with the greatest acceleration along each axis. */
export function getShakePing(entry: AdTrackEntry | undefined, expire_time?: number, x = -999, y = -999, z = -999) {
  const factor = isIOS() ? 980 : 100
  const scaled = (acceleration: number) => Math.round(acceleration * factor)
  pingFilled(entry, expire_time, { X_MAX_ACC: scaled(x), Y_MAX_ACC: scaled(y), Z_MAX_ACC: scaled(z) })
}
