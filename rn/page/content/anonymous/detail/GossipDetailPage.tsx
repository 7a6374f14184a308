/*
 * Puts together the page of one anonymous post. The stores and the route are made once, the hooks
 * then load the post and its comments, and the shared frame draws the result. The comments come
 * first among the hooks, because loading the post needs their `commentStore`.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { loadLater } from '@/core/util/loadLater'
import { UnfollowTips } from '@/page/content/anonymous/detail/follow/UnfollowTips'
import { GossipDetailFrame } from '@/page/content/anonymous/detail/GossipDetailFrame'
import { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { gossipDetailRoute } from '@/page/content/anonymous/detail/gossipDetailRoute'
import { GossipDetailHeaderView } from '@/page/content/anonymous/detail/header/GossipDetailHeaderView'
import { ReferendumStore } from '@/page/content/anonymous/detail/referendum/ReferendumStore'
import { useBesideGossip } from '@/page/content/anonymous/detail/useBesideGossip'
import { useGossipComments } from '@/page/content/anonymous/detail/useGossipComments'
import { useGossipHeader } from '@/page/content/anonymous/detail/useGossipHeader'
import { useLeaveGossip } from '@/page/content/anonymous/detail/useLeaveGossip'
import { DetailForegroundRefresh } from '@/page/content/feed/detail/DetailForegroundRefresh'

const SharedWishGuide = loadLater(() => import('@/page/content/anonymous/detail/SharedWishGuide'))

/**
 * The context goes into the store before anything is drawn, so a copy of the post from the opening
 * page is there for the first render.
 */
function openPost(context: PageContextValue) {
  const store = new GossipDetailStore()
  store.setContextData(context)
  return { store, referendumStore: new ReferendumStore(), route: gossipDetailRoute(context.req) }
}

/** An anonymous post with all that belongs to it. */
const GossipDetailPage = observer(function GossipDetailPage() {
  const context = usePageContext()
  // Kept for as long as the page is mounted: a later context value makes no new stores and reads
  // no new route.
  const [{ store, referendumStore, route }] = useState(() => openPost(context))
  const comments = useGossipComments(store, route)
  const { commentStore } = comments
  const fetchHeaderData = useGossipHeader({ store, referendumStore, commentStore, route })
  useBesideGossip(store, route)
  // Takes the place of simply closing the page when the back button is pressed.
  const leave = useLeaveGossip(store)

  const { gossipData: post } = store
  // The route may tell of a company circle before the post is here; after that category 1 says the
  // same. `followCommented` does nothing for a post that is the member's own or already followed,
  // so it may run after each comment.
  return (
    <>
      <GossipDetailFrame
        title="栖栖"
        {...{ store, referendumStore, route, comments, fetchHeaderData }}
        isCompanyCircle={route.isOfCompany || post.gossip_category === 1}
        onBack={leave}
        onCommentAdded={() => store.followCommented()}
        header={<GossipDetailHeaderView detailStore={store} />}
        aboveInput={<UnfollowTips detailStore={store} />}
      />
      <DetailForegroundRefresh detailStore={store} />
      {route.isSharedWish ? <SharedWishGuide detailStore={store} /> : null}
    </>
  )
})

export default GossipDetailPage
