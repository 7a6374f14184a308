/*
 * Asks for a post by its ids and gives both kinds, real-name and anonymous, one common shape, so
 * that the caller need not know where topics and text lie in each. The answer goes into state;
 * until one has come, data is null, text is empty and hasTopic is false.
 */
import { useEffect, useState } from 'react'
import { getDetailHeaderApi as getGossipHeaderApi } from '@/page/content/gossip/api/getDetailHeaderApi'
import { fetchDetailHeaderApi } from '@/page/post/actions/commentApi'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Ids {
  /** Of a post. */
  fid?: number | string
  /** Of an anonymous one, which needs both. */
  gid?: number | string
  egid?: string
}

type Fetched = { feed: FeedItem; gossip?: undefined } | { gossip: Gossip; feed?: undefined }

/** One post by its id, real-name or anonymous. A failure changes nothing, and is not told. */
export function useFetchFeed({ fid, gid, egid }: Ids) {
  const [fetched, setFetched] = useState<Fetched>()

  useEffect(() => {
    let isLatest = true
    // An answer without a post is dropped too, so what was fetched before stays.
    const take = (next?: Fetched) => {
      if (isLatest && next) setFetched(next)
    }
    const ignore = () => {}
    // With a fid the other two ids are ignored; a gid without its egid asks nothing.
    if (fid) fetchDetailHeaderApi({ fid }).then(({ feed }) => take(feed && { feed }), ignore)
    else if (gid && egid) getGossipHeaderApi({ gid, egid }).then(({ gossip }) => take(gossip && { gossip }), ignore)
    // If fid goes from 1 to 2, a late answer for 1 finds isLatest false and cannot replace post 2.
    return () => {
      isLatest = false
    }
  }, [fid, gid, egid])

  const { feed, gossip } = fetched ?? {}
  const topics = feed ? feed.style1?.topics : gossip?.global_topics
  return {
    data: feed ?? gossip ?? null,
    type: fid ? 'feed' : 'gossip',
    hasTopic: Boolean(topics?.length),
    text: (feed ? feed.style1?.text : gossip?.text) ?? '',
  }
}
