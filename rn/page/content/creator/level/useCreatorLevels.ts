import { useLayoutEffect, useState } from 'react'
import type { CreatorRight } from '@/page/content/creator/level/CreatorRight'
import { CREATOR_LEVELS, levelsWith } from '@/page/content/creator/level/creatorLevels'

/** The levels with the rights that one has there. Without any rights they stay as they are. */
export function useCreatorLevels(rights?: readonly CreatorRight[]) {
  const state = useState(CREATOR_LEVELS)
  const [, setLevels] = state
  useLayoutEffect(() => {
    if (rights?.length) setLevels(levelsWith(rights))
  }, [rights])
  return state
}
