import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { FeedChange } from '@/page/content/feed/model/FeedChange'
import type { ActionBarData, FeedItem } from '@/page/content/feed/model/FeedItem'

/** Tells every open page what happened to an item, so that each mends its own copy. */
const send = (data: { tag: string; fid: FeedItem['id'] }) =>
  KeltoNative.send_broadcast?.('broadcast_to_webview', toJson({ action: 'broadcast_to_content', data }))

type NewState = ActionBarData & Pick<FeedItem, 'id'>

export function broadcastFeedActionChanged({ id, ...state }: NewState) {
  const change: FeedChange = {
    comment_count: state.comment_cnt,
    fid: id,
    is_praised: state.liked,
    praise_count: state.like_cnt,
    spread_count: state.share_cnt,
    selected_like_type: state.selected_like_type,
    like_results: state.like_results,
  }
  send({ ...change, fid: id, tag: 'feed_action_changed' })
}

export const sendFeedActionChangedBroadcast = ({ id, common }: FeedItem) =>
  broadcastFeedActionChanged({ ...common?.action_bar, ...common?.attitude, id })

export const sendFeedDeleteBroadcast = (fid: FeedItem['id']) => send({ tag: 'feed_deleted', fid })
