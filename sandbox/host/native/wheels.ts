/*
 * Describes pickers as rows of wheels, in which each wheel is a function from the texts chosen
 * before it to its own entries. A caller's value goes through placesOf to positions, and the
 * positions with their texts go through answerOf back to a value. Selectors speak in positions,
 * regions and times in texts, which findPlaces looks up.
 */
import type { SelectorOptions, TimeOptions } from '@/core/host/methods/PickerMethods'
import type { Wheel } from './Overlay'
import { regions } from './regions'

/** What a picker turns, and how it answers. */
export interface Wheels {
  wheels: Wheel[]
  /** Where they stand for a value of the caller. */
  placesOf: (value: string) => number[]
  answerOf: (places: number[], texts: string[]) => string
}

/** Where wheels stand that show the given texts, the first entry where a text is missing. */
function findPlaces(wheels: Wheel[], texts: string[]) {
  // Grows while map runs from left to right, so each wheel sees what the earlier ones really show,
  // fallbacks included.
  const shown: string[] = []
  return wheels.map((wheel, index) => {
    const entries = wheel(shown)
    const place = Math.max(0, entries.indexOf(texts[index] ?? ''))
    shown.push(entries[place] ?? '')
    return place
  })
}

export function selectorWheels({ data0, data1, data2 }: Omit<SelectorOptions, 'mode'>): Wheels {
  const wheels: Wheel[] = [() => data0]
  // A text without a follow-up list gives an empty wheel.
  if (data1) wheels.push(([first = '']) => data1[first] ?? [])
  if (data2) wheels.push(([first = '', second = '']) => data2[first]?.[second] ?? [])
  return {
    wheels,
    // The value holds positions, not texts: '1-2' gives 1 and 2. A missing or unreadable part
    // stands at 0.
    placesOf: value => wheels.map((_, index) => Number(value.split('-')[index]) || 0),
    answerOf: places => places.join('-'),
  }
}

export function regionWheels(): Wheels {
  const wheels: Wheel[] = [() => Object.keys(regions), ([province = '']) => regions[province] ?? []]
  return {
    wheels,
    placesOf: value => findPlaces(wheels, value.split('-')),
    answerOf: (_places, texts) => texts.join('-'),
  }
}

const toNow = '至今'
const units = ['年', '月', '日']

/** The whole numbers of the range, each with its unit. */
const range = (from: number, to: number, unit = '') =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => `${from + index}${unit}`)

/**
 * Leading zeros vanish here, so '2019-05' and '2019-5' lead to the same wheel texts.
 */
const numbersOf = (date: string) => date.split('-').map(Number)

export function timeWheels({ format, minValue, maxValue, showToNow }: Omit<TimeOptions, 'mode'>): Wheels {
  const now = new Date()
  const least = numbersOf(minValue || '1950-1-1')
  const most = numbersOf(maxValue || `${now.getFullYear()}-${now.getMonth() + 1}-${now.getDate()}`)

  // At the ends of the range a wheel is shorter.
  const wheels = units.slice(0, format.split('-').length).map(
    (unit, index): Wheel =>
      before => {
        // Once the open end is chosen, no month or day remains to be turned.
        if (before[0] === toNow) return []
        const chosen = before.map(text => Number.parseInt(text, 10))
        // With nothing chosen yet this is true for both limits, so the years always keep to the
        // range. Later wheels are cut only while all choices before them equal the limit: with a
        // least date of 2020-11-05, months start at 11 in 2020 but at 1 in 2021.
        const isAt = (limit: number[]) => chosen.every((number, place) => number === limit[place])
        // Months count from zero in Date, so the chosen number means the month after, and its day
        // 0 is the last day of the chosen one: 2021 and 2 give 28.
        const last = [0, 12, new Date(chosen[0] ?? 0, chosen[1] ?? 0, 0).getDate()][index] ?? 0
        const entries = range(isAt(least) ? (least[index] ?? 1) : 1, isAt(most) ? (most[index] ?? last) : last, unit)
        return index === 0 && showToNow ? [...entries, toNow] : entries
      },
  )

  return {
    wheels,
    placesOf(value) {
      const texts = value === toNow ? [toNow] : numbersOf(value).map((number, index) => `${number}${units[index]}`)
      // An empty value opens at the latest year and month; a day wheel then stands on its first
      // entry.
      return findPlaces(wheels, value ? texts : [`${most[0]}年`, `${most[1]}月`])
    },
    // Units are cut off and numbers padded, so '2019年' and '5月' give '2019-05'. Empty wheels leave
    // no trace.
    answerOf: (_places, texts) =>
      texts[0] === toNow
        ? toNow
        : texts
            .filter(Boolean)
            .map(text => String(Number.parseInt(text, 10)).padStart(2, '0'))
            .join('-'),
  }
}
