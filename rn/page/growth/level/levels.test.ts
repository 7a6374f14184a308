/*
 * Pins the level tables down at their edges: levels outside a table, scores on a bound, below zero
 * and past the end. The second table sends each score through getTargetLevelInfo and then expects
 * the same two numbers from getLevelDiff.
 */
import { expect, test } from 'vitest'
import { getFullName, getLevelDiff, getLevelInfo, getMaxLevel, getTargetLevelInfo } from '@/page/growth/level/levels'

test.each([
  [0, 6, { level: 0, minScore: 0, maxScore: 0, name: '', fullName: 'V0' }],
  [-3, 1, { level: 0, range: [0, 1] }],
  [7, 1, { maxLevel: 6, level: 6, range: [10_000, 999_999], maxScore: 999_998, fullName: 'V6星钻' }],
  [7, 6, { maxLevel: 7, level: 7, range: [300_000, 999_999], fullName: 'V7皇冠' }],
])('level %i of kind %i', (level, kind, info) => {
  expect(getLevelInfo(level, kind)).toMatchObject(info)
})

// left is the goal minus the score, and at is the share of the way from the floor of the current
// level to that goal. A score of 150 lies in [100, 300), so towards V3 it has 300 - 150 = 150 left
// and stands at (150 - 100) / (300 - 100) = 0.25. On the top level the goal is the end of the
// table and next is null.
test.each([
  {
    score: 150,
    target: 3,
    fullName: 'V2黄金',
    next: { level: 3, minScore: 300, fullName: 'V3铂金' },
    left: 150,
    at: 0.25,
  },
  { score: 0, target: 1, fullName: 'V0', next: { level: 1, minScore: 1 }, left: 1, at: 0 },
  { score: -5, target: 1, fullName: 'V0', next: { level: 1 }, left: 6, at: -5 },
  { score: 99, target: 2, fullName: 'V1白银', next: { level: 2 }, left: 1, at: 98 / 99 },
  { score: 100, target: 3, fullName: 'V2黄金', next: { level: 3 }, left: 200, at: 0 },
  { score: 20_000, target: 7, fullName: 'V6星钻', next: null, left: 979_999, at: 10_000 / 989_999 },
  { score: 300_000, target: 7, kind: 10, fullName: 'V7皇冠', next: null, left: 699_999, at: 0 },
  { score: 300_000, target: 7, kind: 1, fullName: 'V6星钻', next: null, left: 699_999, at: 290_000 / 989_999 },
  { score: 1_200_000, target: 7, fullName: 'V6星钻', next: null, left: 0, at: 1 },
  { score: 150, target: 2, fullName: 'V2黄金', next: { level: 3, fullName: 'V2黄金' }, left: -50, at: 1 },
])('$score on the way to V$target', ({ score, target, kind, fullName, next, left, at }) => {
  const info = getTargetLevelInfo(score, target, kind)
  expect(info).toMatchObject({ currLevelInfo: { fullName }, targetLevelInfo: next, diffScore: left })
  expect(info.progress).toBeCloseTo(at)
  expect(getLevelDiff(score, target, kind)).toEqual({ diffScore: left, progress: info.progress })
})

// Names are looked up apart from the ranges, so V8 has one although the longest table ends at 7.
test('names reach beyond the tables', () => {
  expect([getMaxLevel(10), getMaxLevel(2), getMaxLevel()]).toEqual([7, 6, 6])
  expect(getFullName(8)).toBe('V8至尊')
})
