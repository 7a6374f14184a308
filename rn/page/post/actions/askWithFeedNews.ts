/*
 * Sends a request for posts and brings its reply up to date with what happened while it was under
 * way. Broadcasts heard meanwhile are turned into functions of the reply and handed to
 * `askWithNews`. Once the reply is there, likes that were already under way at the start are put
 * in, then the latest news of each post. The reply itself is changed, and the caller gets that
 * same object.
 */
import { askWithNews } from '@/core/events/askWithNews'
import { broadcastHandlers } from '@/core/events/broadcastHandlers'
import { hearAll } from '@/core/events/broadcastOf'
import { cueFollowChanged } from '@/core/events/cueFollowChanged'
import {
  contentVoted,
  feedActionChanged,
  feedCollected,
  feedCommentChanged,
  feedDeleted,
  feedUnwilled,
} from '@/page/post/actions/feedBroadcasts'
import { gossipActionChanged, gossipDeleted, gossipUpdated } from '@/page/post/actions/gossipBroadcasts'
import { likesOnTheirWay } from '@/page/post/actions/likeSync'
import { onGossipMenu } from '@/page/post/actions/onGossipMenu'
import { themeFollowed } from '@/page/post/blocks/text/ThemeTagStore'
import { applyFeedChange } from '@/page/record/feed/FeedChange'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import {
  changeAuthor,
  changeCollected,
  changeComments,
  changeFeed,
  changeGossip,
  changeGossipMenu,
  changeGossipVote,
  changeTheme,
  changeVote,
  withoutFeed,
  withoutGossip,
} from '@/page/record/feed/feedChanges'

interface Reply {
  feeds?: readonly FeedItem[]
  feed?: FeedItem
}

/**
 * The joined list is a new array but holds the reply's own posts, so changes must be made on the
 * posts themselves. With `feeds` [a, b] and `feed` c it gives [a, b, c]; with neither it is empty.
 */
const feedsIn = ({ feeds = [], feed }: Reply) => (feed ? [...feeds, feed] : feeds)

/**
 * Asks for posts. What members do to them meanwhile is newer than the answer: a like stays, and a deleted post does not
 * come back with a late page.
 */
export async function askWithFeedNews<Answer extends Reply>(ask: () => Promise<Answer>) {
  const asked = Date.now()
  // Taken before the request: asked for after the reply, it would tell of the likes under way
  // then.
  const earlierLikes = likesOnTheirWay()

  const reply = await askWithNews(ask, news => {
    // Removal needs a shorter list put back into the reply, since `feedsIn` may give a copy. The
    // single `feed` is left in place.
    const keep = (rest: (feeds: readonly FeedItem[]) => readonly FeedItem[]) =>
      news(reply => {
        if (reply.feeds) reply.feeds = rest(reply.feeds)
      })
    return hearAll(
      feedCollected.hear(({ fid, is_collected }) => news(reply => changeCollected(feedsIn(reply), fid, is_collected))),
      contentVoted.hear(({ voteData: { voteInfo, voteResult } = {} }) =>
        news(reply => changeVote(feedsIn(reply), voteInfo?.fid, voteResult)),
      ),
      feedCommentChanged.hear(change => news(reply => changeComments(feedsIn(reply), change))),
      themeFollowed.hear(change => news(reply => changeTheme(feedsIn(reply), change))),
      cueFollowChanged.hear(change => news(reply => changeAuthor(feedsIn(reply), change))),
      feedDeleted.hear(removed => keep(feeds => withoutFeed(feeds, removed))),
      feedUnwilled.hear(removed => keep(feeds => withoutFeed(feeds, removed))),
      gossipActionChanged.hear(change => news(reply => changeGossip(feedsIn(reply), change))),
      broadcastHandlers(
        ...onGossipMenu((...change) => news(reply => changeGossipMenu(feedsIn(reply), ...change))),
      ).listen(),
      gossipUpdated.hear(post => news(reply => changeGossipVote(feedsIn(reply), post))),
      gossipDeleted.hear(({ id }) => keep(feeds => withoutGossip(feeds, id))),
    )
  })

  // These come first, so that newer news of the same post, applied below, has the last word.
  for (const like of earlierLikes) changeFeed(feedsIn(reply), like)
  // Not only what was heard: what this page has just sent is on its way back.
  for (const feed of feedsIn(reply)) {
    // Posts without an id cannot be looked up and stay as they came.
    const change = feed.id !== undefined && feedActionChanged.newsOf(feed.id, asked)
    if (change) applyFeedChange(feed, change)
  }
  return reply
}
