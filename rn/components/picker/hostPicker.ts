import { hostAsked } from '@/core/host/hostAsked'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { PickerOptions } from '@/core/host/methods/PickerMethods'
import { tellOldHost } from '@/core/message/tellOldHost'

/**
 * Shows the host's wheels, and says whether it has them. The answer is an empty text when nothing was chosen, or nothing
 * that can be read.
 */
export const tryWheels = (react_id: string, options: PickerOptions, answer: (choice: string) => void) =>
  hostAsked(KeltoNative.showPickerEX, react_id, toJson(options), (choice: unknown) =>
    answer(typeof choice === 'string' ? choice : ''),
  )

/** The same where older hosts know no other way: there the member learns where to choose. */
export function showWheels(...asked: Parameters<typeof tryWheels>) {
  const isShown = tryWheels(...asked)
  if (!isShown) tellOldHost()
  return isShown
}

/** Older hosts have a plain list. */
export const showPlainList = (react_id: string, labels: string[], index: number, answer: (place: number) => void) =>
  hostAsked(KeltoNative.showPicker, react_id, labels, index, (error, place) => {
    if (!error && place !== undefined && labels[place] !== undefined) answer(place)
  })

interface List {
  title: string
  labels: readonly string[]
  /** The place that is chosen at first. */
  index?: number | string
}

/** One column. The answer is a place in it; nothing comes when the member chose none. */
export function showList(
  react_id: string,
  { title, labels, index = 0 }: List,
  answer: (place: number) => void,
  show = showWheels,
) {
  const value = String(Math.min(Math.max(Number(index) || 0, 0), labels.length - 1))
  return show(react_id, { mode: 'selector', value, title, data0: [...labels] }, choice => {
    const place = choice === '' ? -1 : Number(choice)
    if (labels[place] !== undefined) answer(place)
  })
}
