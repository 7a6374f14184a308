/*
 * Checks the wheels without drawing a picker: confirm sets them to a value, reads their texts from
 * left to right and asks for the answer. The second test looks at the entries themselves near both
 * ends of a range.
 */
import { expect, test } from 'vitest'
import { regionWheels, selectorWheels, timeWheels, type Wheels } from './wheels'

const years = { data0: ['2015年', '2016年'], data1: { '2015年': ['2018年'], '2016年': ['2019年', '2020年'] } }
const range = { minValue: '1970-03', maxValue: '2026-07' }

/** What a picker answers when it is confirmed as it opens. */
function confirm({ wheels, placesOf, answerOf }: Wheels, value: string) {
  const places = placesOf(value)
  const texts: string[] = []
  // Each wheel is given the texts chosen before it, because its entries may depend on them.
  for (const [index, wheel] of wheels.entries()) texts.push(wheel(texts)[places[index] ?? 0] ?? '')
  return answerOf(places, texts)
}

// A place that is not listed falls back to the first entry, and an empty time to the end of the
// range.
test.each<[Wheels, string, string]>([
  [selectorWheels(years), '1-1', '1-1'],
  [selectorWheels({ data0: ['男', '女'] }), '', '0'],
  [regionWheels(), '浙江-温州', '浙江-温州'],
  [regionWheels(), '海南-其它', '海南-海口'],
  [timeWheels({ format: 'yyyy-MM', ...range }), '2019-5', '2019-05'],
  [timeWheels({ format: 'yyyy-MM', ...range }), '', '2026-07'],
  [timeWheels({ format: 'yyyy-MM', ...range, showToNow: true }), '至今', '至今'],
  [timeWheels({ format: 'yyyy-MM-dd', minValue: '1900-01-01' }), '2000-2-29', '2000-02-29'],
])('%# %s', (wheels, value, answer) => {
  expect(confirm(wheels, value)).toBe(answer)
})

test('a wheel ends where the range does, and days follow the month', () => {
  const [, months, days] = timeWheels({ format: 'yyyy-MM-dd', minValue: '2020-11-05', maxValue: '2021-02-10' }).wheels
  expect(months?.(['2020年'])).toEqual(['11月', '12月'])
  expect(days?.(['2020年', '11月'])?.[0]).toBe('5日')
  // January 2021 touches neither end of the range, so all its days are there.
  expect(days?.(['2021年', '1月'])).toHaveLength(31)
  expect(days?.(['2021年', '2月'])?.at(-1)).toBe('10日')
})
