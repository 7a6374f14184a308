import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import type { ActionBarData, FeedCommon, FeedItem } from '@/page/content/feed/model/FeedItem'

interface ShownLike {
  state: ActionBarData
  /** Set once the server has taken the like: it shows until the broadcast reaches the item and replaces this. */
  until?: { common?: FeedCommon }
}

/** Likes that wait for the server: their bars show them already, their items do not know yet. */
const shown = new WeakMap<FeedItem, ShownLike>()

/** What the item's action bar shows. */
export function actionBarOf(feed: FeedItem): ActionBarData {
  const bar = feed.common?.action_bar ?? {}
  const like = shown.get(feed)
  const isNews = like && (!like.until || like.until.common === feed.common)
  return isNews ? { ...bar, ...like.state } : bar
}

/** The same for an observer, which is drawn again with each change. */
export const watchActionBar = (feed: FeedItem) => actionBarOf(watchRecord(feed))

/** Shows a like that the server is still asked about. */
export const showLike = (feed: FeedItem, state: ActionBarData) => changeRecord(feed, () => shown.set(feed, { state }))

/** The server has taken it. */
export const keepLike = (feed: FeedItem, state: ActionBarData) =>
  changeRecord(feed, ({ common }) => shown.set(feed, { state, until: { common } }))

/** The server has refused it: the bar returns to what the item says. */
export const dropLike = (feed: FeedItem) => changeRecord(feed, () => shown.delete(feed))
