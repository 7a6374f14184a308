import type { LikeResult } from '@/page/record/feed/FeedItem'
import { DEFAULT_LIKE_TYPE } from '@/page/record/feed/likeTypes'

const shownKinds = 3

/** The like kinds that most members chose, the most frequent first. */
export const getTopLikeResults = (results: readonly LikeResult[] = []) =>
  results
    .filter(({ count = 0 }) => count > 0)
    .sort((a, b) => (b.count ?? 0) - (a.count ?? 0))
    .slice(0, shownKinds)

export interface MyLike {
  liked?: boolean | number
  /** 0 for a plain like. */
  selected_like_type?: number
}

const countedUnder = ({ liked, selected_like_type: kind = 0 }: MyLike) =>
  liked ? (kind > 0 ? kind : DEFAULT_LIKE_TYPE) : undefined

/** The counts by kind after the member's like has changed. */
export function moveLike(results: readonly LikeResult[], before: MyLike, now: MyLike): LikeResult[] {
  const left = countedUnder(before)
  const chosen = countedUnder(now)
  return results.map(result => {
    const { type, count = 0 } = result
    if (type !== left && type !== chosen) return result
    const others = type === left ? Math.max(0, count - 1) : count
    return { ...result, count: type === chosen ? others + 1 : others }
  })
}
