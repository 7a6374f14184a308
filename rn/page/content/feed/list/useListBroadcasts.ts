import { useEffect } from 'react'
import { broadcastHandlers, on } from '@/core/events/broadcastHandlers'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import {
  contentVoted,
  feedActionChanged,
  feedCollected,
  feedDeleted,
  feedUnwilled,
} from '@/page/post/actions/feedBroadcasts'
import { gossipActionChanged, gossipDeleted, gossipUpdated } from '@/page/post/actions/gossipBroadcasts'
import type { FeedChange } from '@/page/record/feed/FeedChange'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { changeGossip } from '@/page/record/feed/feedChanges'
import { showsGossip } from '@/page/record/feed/feedIds'
import type { RemovedPosts } from '@/page/record/feed/removedPosts'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipChange } from '@/page/record/gossip/GossipChange'
import type { VoteBlock } from '@/page/record/gossip/VoteBlock'

type Id = number | string

interface VoteData {
  voteInfo?: { fid?: Id; option_ids?: string }
  voteResult?: VoteBlock
}

export interface ListBroadcastListener {
  onFeedActionChanged: (change: FeedChange) => void
  /** Deleted, or not wanted. An anonymous post has "gossip_" before its number. */
  onFeedRemoved: (removed: RemovedPosts) => void
  onGossipDeleted: (post: { id: Id }) => void
  onGossipUpdated: (post: Gossip) => void
  onGossipActionChanged: (change: GossipChange) => void
  onContentVoted: (vote?: VoteData) => void
  onFeedCollected: (post: { fid: Id; is_collected?: boolean | number }) => void
}

/**
 * What other pages do to the posts of a list that is no `FeedListBase`, while it is shown. The handlers may be new with
 * each drawing.
 */
export function useListBroadcasts(listener: ListBroadcastListener) {
  const tell = useEffectEvent((act: (latest: ListBroadcastListener) => void) => act(listener))

  useEffect(
    () =>
      broadcastHandlers(
        on(feedActionChanged, change => tell(latest => latest.onFeedActionChanged(change))),
        on(feedDeleted, post => tell(latest => latest.onFeedRemoved(post))),
        on(feedUnwilled, post => tell(latest => latest.onFeedRemoved(post))),
        on(gossipDeleted, post => tell(latest => latest.onGossipDeleted(post))),
        on(gossipUpdated, post => tell(latest => latest.onGossipUpdated(post))),
        on(gossipActionChanged, change => tell(latest => latest.onGossipActionChanged(change))),
        on(contentVoted, ({ voteData }) => tell(latest => latest.onContentVoted(voteData))),
        on(feedCollected, post => tell(latest => latest.onFeedCollected(post))),
      ).listen(),
    [],
  )
}

/** Changes every item of a list that passes the test. */
type Update = (matches: (item: FeedItem) => boolean, change: (item: FeedItem) => boolean) => void

/** A ready `onGossipActionChanged`: the new counts go into every item that shows the post, whichever block holds it. */
export const gossipActionHandler = (update: Update) => (change?: GossipChange) => {
  if (!change) return
  update(
    item => showsGossip(item, change.id),
    item => {
      changeGossip([item], change)
      return true
    },
  )
}
