/*
 * Makes the comment store of an open post and ties its total to the count kept in the post. The
 * total starts from the post's own number; later changes are written back to the post and told to
 * other pages. The functions for loading comments come from useCommentPages and are returned along
 * with the store.
 */
import { reaction } from 'mobx'
import { useEffect, useState } from 'react'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import type { GossipDetailRoute } from '@/page/content/anonymous/detail/gossipDetailRoute'
import { GossipDetailCommentStore } from '@/page/content/comment/store/GossipDetailCommentStore'
import { useCommentPages } from '@/page/content/feed/detail/comments/useCommentPages'

/** The comments of an open anonymous post, whose number all other pages take too. */
export function useGossipComments(
  detailStore: GossipDetailStore,
  { gid, orderbyMode }: GossipDetailRoute,
  CommentStore = GossipDetailCommentStore,
) {
  const [commentStore] = useState(() => {
    const store = new CommentStore()
    store.setTotal(detailStore.gossipData.cmts ?? 0)
    // isFailureTold is a function, so it reads detailContentReady when asked and not when the
    // store is made.
    return Object.assign(store, { orderbyMode, isFailureTold: () => !detailStore.detailContentReady })
  })
  const [content] = useState({ gid })
  const pages = useCommentPages({ detailStore, commentStore, content })
  useEffect(() => createCmtCountReaction(detailStore, commentStore), [detailStore, commentStore])
  return { commentStore, content, ...pages }
}

/**
 * A reaction does not run at the start, only when the total changes. The function it returns ends
 * it and serves as the effect's cleanup.
 */
const createCmtCountReaction = (detailStore: GossipDetailStore, commentStore: GossipDetailCommentStore) =>
  reaction(
    () => commentStore.total,
    total => {
      // With cmts 3 and a new total of 4, the post is set to 4 and others are told. When a loaded
      // post has already brought 4, both are equal and nothing is sent.
      const { id, cmts = 0 } = detailStore.gossipData
      // The number that came with the post is known to all.
      if (id === undefined || cmts === total) return
      detailStore.updateGossipCmtCount(total)
      detailStore.tellOthers()
    },
  )
