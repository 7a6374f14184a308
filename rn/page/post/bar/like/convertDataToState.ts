import type { FeedCommon } from '@/page/record/feed/FeedItem'

/** What a bar without a store keeps of its post. */
export function convertDataToState({ action_bar = {} }: FeedCommon = {}) {
  const {
    liked = 0,
    like_cnt = 0,
    selected_like_type = 0,
    like_icon_type = 0,
    share_cnt = 0,
    comment_cnt = 0,
  } = action_bar
  return { liked, like_cnt, selected_like_type, like_icon_type, share_cnt, comment_cnt }
}
