import { getResourceUri } from '@/core/share/getResourceUri'
import type { CreatorRight } from '@/page/content/creator/level/CreatorRight'
import level0 from '@/resource/creator/level0.png'
import level1 from '@/resource/creator/level1.png'
import level2 from '@/resource/creator/level2.png'
import level3 from '@/resource/creator/level3.png'
import level4 from '@/resource/creator/level4.png'

export interface CreatorLevel {
  id: number
  level: number
  titleIcon: string
  /** Of the rights that one has at this level; 0 until they are known. */
  unLockRightsCount: number
  unLockRightIds: readonly number[]
}

export const CREATOR_LEVELS: readonly CreatorLevel[] = [level0, level1, level2, level3, level4].map(
  (picture, level) => ({
    id: level + 1,
    level,
    titleIcon: getResourceUri({ url: picture }),
    unLockRightsCount: 0,
    unLockRightIds: [],
  }),
)

/** Each level has the rights of those below it, and its own after them. */
export const levelsWith = (rights: readonly CreatorRight[]) =>
  CREATOR_LEVELS.map(row => {
    const unLockRightIds = CREATOR_LEVELS.slice(0, row.level + 1).flatMap(({ level }) =>
      rights.filter(({ unlocked_level }) => unlocked_level === level).map(({ id }) => id),
    )
    return { ...row, unLockRightIds, unLockRightsCount: unLockRightIds.length }
  })
