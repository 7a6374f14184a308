/*
 * Pins the wording of activity times at the edges where unit or answer changes, and two small
 * helpers for pictures and texts. Expected values are exact, so a change in rounding or in a
 * comparison shows up here.
 */
import { expect, test } from 'vitest'
import { transform_2, transformActivity, transformActivityMember5Exp } from '@/page/network/open/activityTexts'
import { reduceCode, resetBlurAvatar } from '@/page/network/open/blurredAvatars'

const day = 86_400
const week = 604_800

// 20 seconds round to 0 minutes and are raised to 1; 90 are 1.5 and round up to 2. An hour, a day
// and a week still belong to the smaller unit.
test.each([
  [0, '1', null],
  [20, '1', '1分钟内活跃'],
  [90, '1', '2分钟内活跃'],
  [3600, '1', '60分钟内活跃'],
  [3601, '1', '1小时内活跃'],
  [day, '1', '24小时内活跃'],
  [day + 1, '1', '1天前活跃'],
  [week, '1', '7天前活跃'],
  [week + 1, '1', null],
  [-1, '2', '活跃'],
  [week - 1, '2', '活跃'],
  [week, '2', null],
  [90, '0', null],
])('%i seconds ago, of the kind "%s": %s', (seconds, kind, words) => {
  expect(transform_2(seconds, kind)).toBe(words)
  expect(transformActivity(seconds, kind)).toBe(words)
  expect(transform_2(seconds, kind, '刚刚来过')).toBe('刚刚来过')
})

test('the kind "3" has its time back, unless the server has words for it', () => {
  expect(transformActivity(week * 2, '3')).toBe(week * 2)
  expect(transformActivity(5, '3', '刚刚来过')).toBe('刚刚来过')
})

test.each([
  [0, null],
  [29, '1分钟前活跃'],
  [3599, '60分钟前活跃'],
  [3600, '1小时前活跃'],
  [5400, '2小时前活跃'],
  [day, '24小时前活跃'],
  [day + 1, null],
])('%i seconds ago, within the last day: %s', (seconds, words) => {
  expect(transformActivityMember5Exp(seconds, '1')).toBe(words)
  // The kind is compared strictly with strings, so the number 1 gives null.
  expect(transformActivityMember5Exp(seconds, 1 as unknown as string)).toBeNull()
})

test('only a small picture is blurred; a text always gives the same number', () => {
  expect(resetBlurAvatar('a-a160')).toBe('a?imageMogr2/thumbnail/160/blur/14x14')
  expect(resetBlurAvatar('a-a160/b')).toBe('a-a160/b')
  // 97 + 98 + 99 = 294.
  expect([reduceCode('abc'), reduceCode()]).toEqual([294, 0])
})
