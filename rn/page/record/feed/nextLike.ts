import type { ActionBarData } from '@/page/record/feed/FeedItem'

/** What a tap makes of a like. A kind that is picked for a post that is liked already changes the kind alone. */
export function nextLike({ liked, like_cnt = 0 }: ActionBarData, kind = 0) {
  if (liked && kind > 0) return { liked: 1, like_cnt, selected_like_type: kind }
  return liked
    ? { liked: 0, like_cnt: Math.max(0, like_cnt - 1), selected_like_type: 0 }
    : { liked: 1, like_cnt: like_cnt + 1, selected_like_type: kind }
}
