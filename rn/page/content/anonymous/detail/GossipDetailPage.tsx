import { observer } from 'mobx-react-lite'
import { lazy, Suspense, useCallback, useState } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { GossipDetailView } from '@/page/content/anonymous/detail/GossipDetailView'
import { gossipDetailRoute } from '@/page/content/anonymous/detail/gossipDetailRoute'
import { GossipDetailHeaderView } from '@/page/content/anonymous/detail/header/GossipDetailHeaderView'
import { GossipDetailMenu } from '@/page/content/anonymous/detail/menu/GossipDetailMenu'
import { ReferendumStore } from '@/page/content/anonymous/detail/referendum/ReferendumStore'
import { isScored } from '@/page/content/anonymous/detail/scoringDoor'
import { useBesideGossip } from '@/page/content/anonymous/detail/useBesideGossip'
import { useGossipComments } from '@/page/content/anonymous/detail/useGossipComments'
import { useGossipHeader } from '@/page/content/anonymous/detail/useGossipHeader'
import { useLeaveGossip } from '@/page/content/anonymous/detail/useLeaveGossip'
import { GossipDetailCommentBar } from '@/page/content/comment/bar/GossipDetailCommentBar'
import { detailRows, keyOfRow } from '@/page/content/feed/detail/comments/detailRows'
import { useCommentScroll } from '@/page/content/feed/detail/comments/useCommentScroll'
import { DetailForegroundRefresh } from '@/page/content/feed/detail/DetailForegroundRefresh'
import { FeedDetailView } from '@/page/content/feed/detail/FeedDetailView'
import { useRouteWish } from '@/page/content/feed/detail/useRouteWish'
import { useShareAnswers } from '@/page/content/feed/useShareAnswers'
import { GossipShareImage } from '@/page/content/gossip/share/GossipShareImage'
import type { CommentRecord } from '@/page/content/record/comment/CommentRecord'
import { openGiftDialog } from '@/page/growth/openGiftDialog'

// Few readers open them.
const GossipReferendumCard = lazy(() => import('@/page/content/anonymous/detail/referendum/GossipReferendumCard'))
const GossipSharePanel = lazy(() => import('@/page/content/anonymous/detail/GossipSharePanel'))
const SharedWishGuide = lazy(() => import('@/page/content/anonymous/detail/SharedWishGuide'))

function openPost(context: PageContextValue) {
  const store = new GossipDetailStore()
  store.setContextData(context)
  return { store, referendumStore: new ReferendumStore(), route: gossipDetailRoute(context.req) }
}

/** An anonymous post with all that belongs to it. */
const GossipDetailPage = observer(function GossipDetailPage() {
  const context = usePageContext()
  const { react_id } = context
  const [{ store, referendumStore, route }] = useState(() => openPost(context))
  const isCompanyCircle = route.isOfCompany || store.gossipData.gossip_category === 1
  const { list, header, scrollToComments, scrollToRow, holdComments, releaseComments } = useCommentScroll()
  const { commentStore, content, fetchMore, fetchComments } = useGossipComments(store, route)
  const fetchHeaderData = useGossipHeader({ store, referendumStore, commentStore, route })
  useBesideGossip(store, route)
  const openGifts = useCallback(
    (chosen: { giftId?: string; tab?: string } = {}) =>
      openGiftDialog({
        react_id,
        type: 'gossip',
        contentId: route.gid,
        isCompany: isCompanyCircle,
        ...chosen,
        callback: ({ send_success }) => send_success && store.getGiftRecord(),
      }),
    [store, route, react_id, isCompanyCircle],
  )
  useRouteWish({ detailStore: store, commentStore, route, scrollToComments, openGifts })
  const leave = useLeaveGossip(store)
  useShareAnswers()

  const retry = () => {
    if (store.headerLoaderStatus === 'error') fetchHeaderData()
    if (commentStore.commentLoaderStatus === 'error') fetchComments()
  }
  const writeComment = () => {
    store.setReplyData(null)
    store.openKeyboardPanel('text')
  }
  const findRow = (cid: CommentRecord['id']) =>
    detailRows(store, commentStore).data.findIndex(row => keyOfRow(row) === String(cid))

  const { gossipData: post } = store
  const isDeleted = store.headerLoaderStatus === 'deleted'
  return (
    <>
      <FeedDetailView
        titleBar={
          <TitleBar
            title="栖栖"
            leftComponent={<BackButton onPress={leave} />}
            rightComponent={
              <GossipDetailMenu
                detailStore={store}
                referendumStore={referendumStore}
                forbidShare={Boolean(store.headerData.is_company_circle_glanced)}
                isCompanyCircle={isCompanyCircle}
                openGifts={openGifts}
              />
            }
          />
        }
        // It is about to be shown on a page of its own.
        status={isScored(post) ? 'loading' : store.ktHeaderLoaderStatus}
        errorMsg={store.errorMsg}
        onRetry={isDeleted ? undefined : retry}
      >
        <GossipDetailView
          listRef={list}
          headerRef={header}
          onHeaderLayout={holdComments}
          onScrollBeginDrag={releaseComments}
          detailStore={store}
          commentStore={commentStore}
          content={content}
          isCompanyCircle={isCompanyCircle}
          scrollToComments={scrollToComments}
          fetchMore={fetchMore}
          onRetry={retry}
          onWrite={writeComment}
          header={<GossipDetailHeaderView detailStore={store} onWrite={writeComment} />}
          referendum={
            referendumStore.referendumGossip ? (
              <Suspense>
                <GossipReferendumCard detailStore={store} referendumStore={referendumStore} />
              </Suspense>
            ) : null
          }
        />
        <GossipDetailCommentBar
          detailStore={store}
          commentStore={commentStore}
          gid={route.gid}
          isCompanyCircle={isCompanyCircle}
          onCommentAdded={() => {
            scrollToComments()
            store.followCommented()
          }}
          onAnswerAdded={cid => scrollToRow(findRow(cid))}
        />
      </FeedDetailView>
      <DetailForegroundRefresh detailStore={store} />
      <GossipShareImage gossip={post} />
      <Suspense>
        {store.sharePanel ? <GossipSharePanel detailStore={store} /> : null}
        {route.isSharedWish ? <SharedWishGuide detailStore={store} /> : null}
      </Suspense>
    </>
  )
})

export default GossipDetailPage
