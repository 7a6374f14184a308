import { kel_get } from '@/core/request/kel_get'
import { feedActionChanged, feedDeleted } from '@/page/content/feed/actions/feedBroadcasts'
import type { ActionBarData, FeedItem } from '@/page/content/feed/model/FeedItem'

type Fid = NonNullable<FeedItem['id']>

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
    feedActionChanged.send({
      comment_count: state.comment_cnt,
      fid: state.fid,
      is_praised: state.liked,
      praise_count: state.like_cnt,
      spread_count: state.share_cnt,
      selected_like_type: state.selected_like_type,
      like_results: state.like_results,
    }),

  sendFeedActionChangedBroadcast: ({ feed: { id, common } }: { feed: FeedItem }) =>
    id !== undefined && FeedActions.broadcastFeedActionChanged({ ...common?.action_bar, ...common?.attitude, fid: id }),

  sendFeedDeleteBroadcast: ({ fid }: { fid: Fid }) => feedDeleted.send({ fid }),
}
