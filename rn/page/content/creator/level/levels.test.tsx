/*
 * Checks through the hook how rights are spread over the five levels, and that an empty list
 * doesn't wipe them.
 */
import { renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import type { CreatorRight } from '@/page/content/creator/level/CreatorRight'
import { useCreatorLevels } from '@/page/content/creator/level/useCreatorLevels'

test('a level has the rights of those below it, and keeps them while none are known', () => {
  // Right 4 needs a level above the highest, right 5 has its level as a text and right 6 has none,
  // so these three turn up nowhere.
  const rights: CreatorRight[] = [
    { id: 1, unlocked_level: 1 },
    { id: 2, unlocked_level: 3 },
    { id: 3, unlocked_level: 0 },
    { id: 4, unlocked_level: 5 },
    { id: 5, unlocked_level: '2' },
    { id: 6 },
  ]
  const { result, rerender } = renderHook(useCreatorLevels, { initialProps: [] as CreatorRight[] })
  const ids = () => result.current[0].map(({ unLockRightIds }) => unLockRightIds)
  expect(ids()).toEqual([[], [], [], [], []])

  // The order is by level and not by id: right 3 belongs to level 0 and so comes first.
  const known = [[3], [3, 1], [3, 1], [3, 1, 2], [3, 1, 2]]
  rerender(rights)
  expect(ids()).toEqual(known)
  expect(result.current[0].map(({ unLockRightsCount }) => unLockRightsCount)).toEqual([1, 2, 2, 3, 3])
  rerender([])
  expect(ids()).toEqual(known)
})
