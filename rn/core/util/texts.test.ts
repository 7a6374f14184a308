/*
 * Tables of inputs and expected texts for the formatters of counts, times, phone numbers and
 * letters, and for the e-mail pattern. The formatters of counts differ in when they shorten and
 * how they round, so the same count stands in several rows. A change to one of them should move
 * only its own rows.
 */
import { expect, test } from 'vitest'
import { convertWan, formatActionCount, formatNum, formatNumber, formatViewCount, parseNum } from '@/core/util/counts'
import { emailRegex } from '@/core/util/emailRegex'
import { filterEmoji } from '@/core/util/emoji'
import { formatPhonePrefix } from '@/core/util/formatPhonePrefix'
import { formatTime } from '@/core/util/formatTime'
import { numberToLetter, numberToRomanLower } from '@/core/util/letters'

// Compare 99,999: formatNum cuts it to 9.9万, formatViewCount gives 10万 and convertWan 10.0万. Small
// counts may vanish: views below 1000 and actions below 30 are written as an empty text.
test.each([
  { format: formatNum, counts: [9999, '12', 'x', undefined], texts: [9999, 12, 0, 0] },
  { format: formatNum, counts: [10_000, 10_001, 99_999], texts: ['1万', '1万', '9.9万'] },
  { format: formatNumber, counts: [9999, undefined, 10_000, 25_600], texts: [9999, Number.NaN, '1w', '2.5w'] },
  {
    format: formatViewCount,
    counts: [null, 999, 1000, 10_000, 10_001, 99_999],
    texts: ['', '', 1000, '1万', '1.1万', '10万'],
  },
  { format: formatActionCount, counts: [undefined, 29, 30, 10_001], texts: ['', '', 30, '1.1万'] },
  {
    format: convertWan,
    counts: [undefined, 9999.9, 10_000, 15_500, 99_999],
    texts: ['0', '9999', '1.0万', '1.6万', '10.0万'],
  },
  { format: convertWan, counts: [1e8, 1e12], texts: ['1.0亿', '1.0万亿'] },
  { format: parseNum, counts: ['x', '999', 1000, 1050, 12_000], texts: [0, 999, '1k', '1.1k', '12k'] },
])('the counts $counts are written $texts', ({ format, counts, texts }) => {
  // The cast lets texts, null and undefined through the type check. `toEqual` takes NaN as equal
  // to NaN, which the formatNumber row needs.
  expect(counts.map(count => format(count as number))).toEqual(texts)
})

// These calls run while the table is built, so one that throws stops the file before its tests
// start.
test.each([
  [formatTime(-5), '00:00'],
  [formatTime(59.9), '00:59'],
  [formatTime(3600), '1:00:00'],
  [formatTime(3725), '1:02:05'],
  [numberToLetter(25), 'z'],
  [numberToRomanLower(3), 'iv'],
  [formatPhonePrefix('2185212345', 852), '185212345'],
  [formatPhonePrefix('285212345', 852), '+852-12345'],
  [formatPhonePrefix('285212345'), '85212345'],
  [formatPhonePrefix('313800138000', 1), '+86-13800138000'],
  [formatPhonePrefix('13800138000', 1), '13800138000'],
  [filterEmoji('早[微笑][图片]安[[睡]]'), '早[图片]安[]'],
])('%s', (text, expected) => {
  expect(text).toBe(expected)
})

test('a number without a letter is refused', () => {
  // 26 is the first place past z; -1 finds nothing in an array either, so both take the same
  // throw.
  expect(() => numberToLetter(26)).toThrow('输入的数字必须在0到25之间')
  expect(() => numberToRomanLower(-1)).toThrow('输入的数字必须在0到9之间')
})

test('e-mail addresses', () => {
  const good = ['a@qq.com', 'Li.lei+job_1%x-@mail.corp-a.cn', '1@ab']
  const bad = ['', 'li', '.li@a.cn', 'li@.cn', 'li@a.cn.', 'li@a', 'li lei@a.cn', 'li@a@b.cn', '李@a.cn']
  // Filtering both lists at once catches a good address that is refused as well as a bad one that
  // is let in.
  expect([...good, ...bad].filter(address => emailRegex.test(address))).toEqual(good)
})
