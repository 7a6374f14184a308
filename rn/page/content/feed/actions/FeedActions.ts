import { broadcast } from '@/core/events/broadcast'
import { kel_get } from '@/core/request/kel_get'
import type { ActionBarData, FeedItem } from '@/page/content/feed/model/FeedItem'

type Fid = FeedItem['id']

interface LikeRequest {
  fid: Fid
  /** The new state. */
  liked: number
  like_type?: number
}

type NewState = ActionBarData & { fid: Fid }

/** What members do to a feed item: the requests, and the word to every open page, which then mends its own copy. */
export const FeedActions = {
  fetchLike: ({ fid, liked, like_type = 0 }: LikeRequest) => kel_get('feed/v5/like', { fid, like: liked, like_type }),

  broadcastFeedActionChanged: (state: NewState) =>
    broadcast({
      comment_count: state.comment_cnt,
      fid: state.fid,
      is_praised: state.liked,
      praise_count: state.like_cnt,
      spread_count: state.share_cnt,
      selected_like_type: state.selected_like_type,
      like_results: state.like_results,
      tag: 'feed_action_changed',
    }),

  sendFeedActionChangedBroadcast: ({ feed: { id, common } }: { feed: FeedItem }) =>
    FeedActions.broadcastFeedActionChanged({ ...common?.action_bar, ...common?.attitude, fid: id }),

  sendFeedDeleteBroadcast: ({ fid }: { fid: Fid }) => broadcast({ tag: 'feed_deleted', fid }),
}
