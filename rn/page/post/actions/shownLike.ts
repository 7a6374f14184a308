import { observable, runInAction } from 'mobx'
import { forRun } from '@/core/storage/runMemory'
import { watchRecord } from '@/core/store/sharedRecord'
import { feedActionChanged } from '@/page/post/actions/feedBroadcasts'
import type { Fid } from '@/page/post/actions/feedNews'
import type { ActionBarData, FeedItem } from '@/page/record/feed/FeedItem'

/** Likes that wait for the server, by post: bars show them already, the items do not know yet. */
const waiting = forRun(() => observable.map<string, ActionBarData>({}, { deep: false }))

/** What the action bar of an item shows. */
export const actionBarOf = ({ id, common }: FeedItem): ActionBarData => ({
  ...common?.action_bar,
  ...waiting().get(String(id)),
})

/** The same for an observer. Let it be the bar alone: a tap then draws nothing else. */
export const watchActionBar = (feed: FeedItem) => actionBarOf(watchRecord(feed))

export const showLike = (fid: Fid, state: ActionBarData) => runInAction(() => waiting().set(String(fid), state))
export const dropLike = (fid: Fid) => runInAction(() => waiting().delete(String(fid)))

/** Shows it until the items have heard of it. */
export function showUntilHeard(fid: Fid, state: ActionBarData) {
  showLike(fid, state)
  const stop = feedActionChanged.hear(change => {
    if (String(change.fid) !== String(fid)) return
    stop()
    // A newer tap may wait for the server by now.
    if (waiting().get(String(fid)) === state) dropLike(fid)
  })
}
