/*
 * Gathers the post actions in one object, so that a component reaches opening, liking, collecting,
 * commenting, sharing, deleting, broadcasting and tracking through a single import. It holds no
 * state and adds no checks: apart from two entries, each is the imported function itself under its
 * own name, so a change to that function's parameters reaches the callers of this object directly.
 * The two are `deleteFeed`, another name for `deleteOnlineFeed`, and `openFeedDetailV5`, which
 * takes one object.
 */
import type { PageContextValue } from '@/core/page/PageContext'
import { fetchDetailCancelCollect, fetchDetailCollect } from '@/page/post/actions/collectFeed'
import { checkAndDeleteSaleFeed, deleteOnlineFeed } from '@/page/post/actions/deleteOnlineFeed'
import {
  broadcastFeedActionChanged,
  broadcastFeedCommentAdd,
  sendAddMycomment,
  sendFeedActionChangedBroadcast,
  sendFeedCollectBroadcast,
  sendFeedDeleteBroadcast,
  sendFeedEliteBroadcast,
  sendFeedTopingBroadcast,
} from '@/page/post/actions/feedNews'
import {
  beginShowCard,
  clickPing,
  firstShowCard,
  pingAtPosition,
  pingComment,
  pingLike,
  pingQuickComment,
  pingQuickCommentSuccess,
  pingShare,
  showPing,
} from '@/page/post/actions/feedPings'
import { fetchUnwillPannel, nativeShowInputPanel, showGossipCircleJudgeAlert } from '@/page/post/actions/feedPrompts'
import { fetchLike, sendComment } from '@/page/post/actions/feedRequests'
import { isOnline } from '@/page/post/actions/isOnline'
import { canOpenFeedDetailV5, click, clickCard, openFeedDetailV5, supportDetail } from '@/page/post/actions/openFeed'
import { fetchShare, handleClickFunctionItem, handleClickShareItem } from '@/page/post/actions/panelActions'
import { syncLikeFeed } from '@/page/post/actions/syncLikeFeed'
import { sendUnwillPannelBroadcast } from '@/page/post/sendUnwillPannelBroadcast'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface HostOpening {
  context: PageContextValue
  feed?: FeedItem
  keyboard?: number
}

/** What members do to a post, for whoever shows one. Each function lies in a file beside this one. */
export const FeedActions = {
  isOnline,
  supportDetail,
  canOpenFeedDetailV5,
  clickCard,
  click,
  // Within the arrow the name means the imported function and not this property, so it does not
  // call itself. The fields become separate arguments in a fixed order, and an absent feed or
  // keyboard is passed on as undefined.
  openFeedDetailV5: ({ context, feed, keyboard }: HostOpening) => openFeedDetailV5(context, feed, keyboard),

  fetchLike,
  syncLikeFeed,
  deleteFeed: deleteOnlineFeed,
  checkAndDeleteSaleFeed,
  fetchDetailCollect,
  fetchDetailCancelCollect,
  sendComment,

  fetchShare,
  handleClickShareItem,
  handleClickFunctionItem,

  fetchUnwillPannel,
  nativeShowInputPanel,
  showGossipCircleJudgeAlert,

  broadcastFeedActionChanged,
  sendFeedActionChangedBroadcast,
  sendFeedDeleteBroadcast,
  sendFeedCollectBroadcast,
  sendUnwillPannelBroadcast,
  sendFeedTopingBroadcast,
  sendFeedEliteBroadcast,
  broadcastFeedCommentAdd,
  sendAddMycomment,

  pingAtPosition,
  showPing,
  firstShowCard,
  clickPing,
  beginShowCard,
  pingLike,
  pingShare,
  pingComment,
  pingQuickComment,
  pingQuickCommentSuccess,
}
