import { openSchema, openSchemaThrottle } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import type { Channel } from '@/core/share/ShareConfig'
import { complainRoute } from '@/page/post/actions/complainRoute'
import { toFeedChange } from '@/page/post/actions/feedNews'
import { pingLike } from '@/page/post/actions/feedPings'
import { fetchLike } from '@/page/post/actions/feedRequests'
import { sendGossipFeedActionChangedBroadcast } from '@/page/post/actions/gossipNews'
import { sendLike } from '@/page/post/actions/likeSync'
import { shareFeed } from '@/page/post/actions/shareFeed'
import { sharePanelRoute } from '@/page/post/actions/sharePanelRoute'
import { syncLikeFeed } from '@/page/post/actions/syncLikeFeed'
import type { ActionBarData, FeedItem } from '@/page/record/feed/FeedItem'
import { generateFeedHash } from '@/page/record/feed/getItemKey'
import { nextLike } from '@/page/record/feed/nextLike'

// What action bars and cards that keep the state of a post themselves do with a tap.

type Counts = Pick<ActionBarData, 'liked' | 'like_cnt' | 'comment_cnt' | 'share_cnt'>

type LikeAfter = Pick<ReturnType<typeof nextLike>, 'liked' | 'like_cnt'>

interface LikeTap extends Counts {
  feed: FeedItem
  context?: PageContextValue
  /** The kind that was picked; 0 for a plain tap. */
  like_type?: number
  /** The same. */
  selected_like_type?: number
}

/**
 * A like, from the state before the tap. The bar shows the new one by itself: see `nextLike`. When the server refuses it,
 * the answer is the like that the post goes back to.
 */
export async function clickLikeOption({ feed, context, like_type = 0, ...bar }: LikeTap) {
  const { id } = feed
  if (id === undefined) return
  const next = nextLike(bar, like_type)
  const { liked } = next
  if (context && !like_type) pingLike({ feed, context, liked })

  const kind = feed.common?.action_bar?.selected_like_type ?? 0
  const { comment_cnt, share_cnt } = bar
  syncLikeFeed({ feed, like_type, bar })
  tellAnonymous(feed, next)
  const like = await sendLike({
    before: toFeedChange({ ...bar, fid: id, selected_like_type: kind }),
    now: toFeedChange({ ...next, fid: id, comment_cnt, share_cnt }),
    request: () => fetchLike({ fid: id, liked, like_type: liked ? like_type : 0, feed }),
  })
  if (!like) return
  const back = { liked: like.is_praised ?? 0, like_cnt: like.praise_count ?? 0 }
  tellAnonymous(feed, back)
  return back
}

/** Lists of anonymous posts hold the same one without a feed around it. */
function tellAnonymous({ style35, style44 }: FeedItem, { liked: mylike, like_cnt: likes }: LikeAfter) {
  const gossip = style35 ?? style44
  if (gossip) sendGossipFeedActionChangedBroadcast({ data: { ...gossip, mylike, likes }, action: 'click' })
}

interface ShareTap extends Counts {
  feed: FeedItem
  /** The chosen channel. */
  item: { share_channel?: Channel; id?: Channel; operation_id?: number | string }
  context: Pick<PageContextValue, 'react_id'>
  onFinish?: (news: { share_cnt: number }) => void
}

export function clickShareItem({ feed, item, context, onFinish, share_cnt = 0 }: ShareTap) {
  const { id } = feed
  const channel = item.share_channel ?? item.id
  if (id === undefined || channel === undefined) return
  return shareFeed({
    react_id: context.react_id,
    channel,
    id,
    operation_id: item.operation_id ?? generateFeedHash(),
    feed,
    shareFinish: () => onFinish?.({ share_cnt: share_cnt + 1 }),
  })
}

/** A record of the bar's own: it counts apart from the item. */
export const getActionBarData = ({ common }: FeedItem): ActionBarData => ({ ...common?.action_bar })

export const canShowActionBar = ({ config }: FeedItem) => Boolean(config?.show_action_bar)

interface SharePage {
  reactId: string
  /** The post. */
  cardData: object
  /** "feed" or "gossip". */
  type: string
  from: string
  /** A JSON text for the tracking records. */
  trackParams?: string
}

/** The share panel as a page. It announces what was chosen, to the page that `page_id` names. */
export const openSharePage = ({ reactId, cardData, type, from, trackParams }: SharePage) =>
  openSchemaThrottle(reactId, sharePanelRoute({ from, type }), { page_id: reactId, [type]: cardData, trackParams })

/** Ads may have no id by which they could be reported. */
export function openComplainPage(react_id: string, id: FeedItem['id']) {
  if (id !== undefined) openSchema(react_id, complainRoute(id))
}
