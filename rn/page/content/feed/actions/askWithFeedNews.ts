/*
 * Wraps a request for posts so that changes made while it runs are applied to its reply. Each
 * change is handed to `news` as a function of the reply, whether it comes from a like still under
 * way or from a broadcast.
 */
import { askWithNews } from '@/core/events/askWithNews'
import { hearAll } from '@/core/events/broadcastOf'
import {
  contentVoted,
  feedActionChanged,
  feedCollected,
  feedDeleted,
  feedUnwilled,
} from '@/page/content/feed/actions/feedBroadcasts'
import { likesOnTheirWay } from '@/page/content/feed/actions/likeSync'
import { changeCollected, changeFeed, changeVote, withoutFeed } from '@/page/content/feed/list/feedChanges'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

interface Reply {
  feeds?: readonly FeedItem[]
  feed?: FeedItem
}

/**
 * A reply may hold a list, a single post or both; the changes below treat them as one list.
 */
const feedsIn = ({ feeds = [], feed }: Reply) => (feed ? [...feeds, feed] : feeds)

/**
 * Asks for posts. What members do to them meanwhile is newer than the answer: a like stays, and a deleted post does not
 * come back with a late page.
 */
export const askWithFeedNews = <Answer extends Reply>(ask: () => Promise<Answer>) =>
  askWithNews(ask, news => {
    // Only the list loses the post; a reply's single `feed` stays.
    const drop = (fid: FeedItem['id']) =>
      news(reply => {
        if (reply.feeds) reply.feeds = withoutFeed(reply.feeds, fid)
      })
    // `isRefused` is read when the function runs, not when it is registered, so a like refused in
    // the meantime leaves the reply alone.
    for (const like of likesOnTheirWay()) news(reply => like.isRefused || changeFeed(feedsIn(reply), like.change))

    return hearAll(
      feedActionChanged.hear(change => news(reply => changeFeed(feedsIn(reply), change))),
      feedCollected.hear(({ fid, is_collected }) => news(reply => changeCollected(feedsIn(reply), fid, is_collected))),
      contentVoted.hear(({ voteData }) =>
        news(reply => changeVote(feedsIn(reply), voteData?.voteInfo?.fid, voteData?.voteResult)),
      ),
      feedDeleted.hear(({ fid }) => drop(fid)),
      feedUnwilled.hear(({ fid }) => drop(fid)),
    )
  })
