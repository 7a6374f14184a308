/*
 * Checks the wording and the rules of safeTexts with plain values, without a page.
 */
import { expect, test } from 'vitest'
import { findUnfinished, guideText, shieldText, updateText } from '@/page/job/privacy/safeTexts'

// With no current_cid the count of 4 is ignored; with it, not_show_cur_cid decides whether the own
// company is counted apart.
test.each([
  [{ count: 4 }, '添加后，这些公司的招聘者将不会找到你'],
  [{ current_cid: 7, count: 4 }, '默认屏蔽1家，手动屏蔽4家公司'],
  [{ current_cid: 7 }, '默认屏蔽1家公司'],
  [{ current_cid: 7, not_show_cur_cid: true, count: 4 }, '已屏蔽4家公司'],
  [{ current_cid: 7, not_show_cur_cid: true, count: 0 }, ''],
])('companies %o: %s', (companies, text) => {
  expect(shieldText(companies)).toBe(text)
})

test('a company name of eight characters is whole, a longer one is cut', () => {
  expect(guideText('一二三四五六七八')).toContain('「一二三四五六七八」')
  expect(guideText('一二三四五六七八九')).toContain('「一二三四五六七八...」')
})

test('the end is told by its day, or as near', () => {
  // Months count from 0 in Date, so 2 is March and must be told as 3.
  expect(updateText({ auto_close_time: new Date(2027, 2, 5).getTime() })).toContain('将于3月5日24:00自动关闭')
  // Undefined and 0 are turned into NaN, and 1e21 is beyond what a Date can hold, so none gives a
  // day.
  for (const auto_close_time of [undefined, 0, 1e21]) expect(updateText({ auto_close_time })).toContain('即将自动关闭')
})

test('a preference needs a position, a place and a salary, and three at most', () => {
  // Four places are one too many, while the missing position and salary count as empty.
  const places = ['杭州', '宁波', '温州', '绍兴'].map(city => ({ province: '浙江', city }))
  expect(findUnfinished({ address_info: places })).toEqual({
    emptyPrefer: ['期望职位', '期望薪资'],
    maxPrefer: ['期望城市'],
  })
})
