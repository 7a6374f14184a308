const form = /^(\d{4})-(\d{2})-(\d{2}) (\d{2}):(\d{2}):(\d{2})$/

/** "2024-01-31 24:00:00" in milliseconds, by the phone's time zone. Any other form is no number. */
export function parseDateTimeText(text = '') {
  const [, year, month, day, hour, minute, second] = (form.exec(text) ?? []).map(Number)
  if (year === undefined) return Number.NaN
  // An hour of 24 runs over into the next day by itself.
  return new Date(year, (month ?? 1) - 1, day, hour, minute, second).getTime()
}

const two = (count: number) => String(count).padStart(2, '0')

function partsOf(left: number) {
  const seconds = Math.floor(left / 1000)
  return {
    h: Math.floor(seconds / 3600),
    m: Math.floor(seconds / 60) % 60,
    s: seconds % 60,
    ms: Math.floor(left % 1000),
  }
}

const untilText = (text?: string) => {
  const end = parseDateTimeText(text)
  return Number.isFinite(end) ? partsOf(Math.max(0, end - Date.now())) : undefined
}

/** What is left until then, for digits that stand apart: 100 hours are "100". */
export function getCountdownParts(text?: string) {
  const left = untilText(text)
  return left && { hours: two(left.h), minutes: two(left.m), seconds: two(left.s) }
}

/** The same in one text. */
export function getCountdown(text?: string) {
  const left = untilText(text)
  if (!left) return { done: false, text: '' }
  return { done: left.h + left.m + left.s === 0, text: [left.h, left.m, left.s].map(two).join('：') }
}

/** For a discount that ends within the hour: down to the tenth of a second, without the hours. */
export function getDiscountCountdown(end: Date | number) {
  const left = partsOf(Math.max(0, Number(end) - Date.now()))
  return {
    ...left,
    string: `${two(left.m)}:${two(left.s)}.${Math.floor(left.ms / 100)}`,
    is_expired: left.h + left.m + left.s === 0,
  }
}
