import { hearAll } from '@/core/events/broadcastOf'
import { isSameId } from '@/core/util/isSameId'
import { showFollowed } from '@/page/content/anonymous/detail/followedPost'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { hearAttitudes } from '@/page/content/feed/detail/comments/hearSupplements'
import { imagePreviewChanged, tellPreviewChange } from '@/page/content/feed/list/imagePreviewChanged'
import {
  gossipActionChanged,
  gossipCollected,
  gossipDeleted,
  gossipFollowed,
  gossipUpdated,
} from '@/page/post/actions/gossipBroadcasts'

/** Follows what other pages, and the host's picture viewer, do to the post of a page. Answers how to stop. */
export function hearGossipNews(store: GossipDetailStore) {
  const idOfPost = () => store.gossipData.id
  const isPost = (id: unknown) => isSameId(idOfPost(), id)
  store.addListener()
  return hearAll(
    hearAttitudes(store, idOfPost),
    gossipActionChanged.hear(change => store.updateHeaderGossipAction(change)),
    imagePreviewChanged.hear(change =>
      tellPreviewChange(change, { onPost() {}, onGossip: counts => store.updateHeaderGossipAction(counts) }),
    ),
    gossipUpdated.hear(({ id, ...post }) => {
      const { vote } = post
      // A vote may be told late: the counts that come along are older than a like.
      if (id !== undefined) store.updateHeaderGossipAction(vote ? { id, vote } : { ...post, id })
    }),
    gossipFollowed.hear(({ id, status }) => isPost(id) && showFollowed(store.gossipData, status)),
    gossipCollected.hear(({ id, is_collected }) => isPost(id) && store.setIsCollected(Boolean(is_collected))),
    gossipDeleted.hear(({ id }) => isPost(id) && store.markDeleted()),
  )
}
