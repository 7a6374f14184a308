/*
 * Draws what the pages of anonymous posts share: the title bar with its menu, the post above its
 * comments, the bar to write in, and the share image and panel. The page hands over its stores,
 * its route and its comment loader, and the frame keeps no state of the post itself. Scrolling
 * goes through the handles of one hook, which the post's view, the route's wishes and the comment
 * bar all use. The menu and the route open gifts by the same function.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { GossipDetailSkeleton } from '@/components/skeleton/GossipDetailSkeleton'
import { usePageContext } from '@/core/page/PageContext'
import { loadLater } from '@/core/util/loadLater'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { GossipDetailView } from '@/page/content/anonymous/detail/GossipDetailView'
import type { GossipDetailRoute } from '@/page/content/anonymous/detail/gossipDetailRoute'
import { GossipDetailMenu } from '@/page/content/anonymous/detail/menu/GossipDetailMenu'
import type { ReferendumStore } from '@/page/content/anonymous/detail/referendum/ReferendumStore'
import type { useGossipComments } from '@/page/content/anonymous/detail/useGossipComments'
import { GossipDetailCommentBar } from '@/page/content/comment/bar/GossipDetailCommentBar'
import { detailRows, keyOfRow } from '@/page/content/feed/detail/comments/detailRows'
import { useCommentScroll } from '@/page/content/feed/detail/comments/useCommentScroll'
import { FeedDetailView } from '@/page/content/feed/detail/FeedDetailView'
import { useRouteWish } from '@/page/content/feed/detail/useRouteWish'
import { useShareAnswers } from '@/page/content/feed/useShareAnswers'
import { GossipShareImage } from '@/page/content/gossip/share/GossipShareImage'
import { openGiftDialog } from '@/page/growth/openGiftDialog'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

// Few readers open them.
const GossipReferendumCard = loadLater(() => import('@/page/content/anonymous/detail/referendum/GossipReferendumCard'))
const GossipSharePanel = loadLater(() => import('@/page/content/anonymous/detail/GossipSharePanel'))

interface Props {
  title: string
  store: GossipDetailStore
  referendumStore: ReferendumStore
  route: GossipDetailRoute
  comments: ReturnType<typeof useGossipComments>
  /**
   * Asks for the post again. The frame calls it only from a retry; the first request is the page's
   * own.
   */
  fetchHeaderData: () => void
  isCompanyCircle: boolean
  /** In the place of closing the page. */
  onBack?: () => void
  /**
   * Runs after the frame has scrolled to the comments.
   */
  onCommentAdded?: () => void
  /** All that stands above the comments, but for what every post has. */
  header: ReactNode
  /**
   * Stands between the post's view and the comment bar.
   */
  aboveInput?: ReactNode
}

/** What the pages of all anonymous posts have in common. */
export const GossipDetailFrame = observer(function GossipDetailFrame(props: Props) {
  const { title, store, referendumStore, route, comments, fetchHeaderData, isCompanyCircle, header } = props
  const { react_id } = usePageContext()
  const { commentStore, content, fetchMore, fetchComments } = comments
  // The view runs `holdComments` when its header is laid out and `releaseComments` when the reader
  // begins to drag, so the reader's own movement ends the hold.
  const { list, header: headerRef, scrollToComments, scrollToRow, holdComments, releaseComments } = useCommentScroll()
  // Without an argument the dialog opens with no gift or tab chosen. The callback is set after the
  // spread of `chosen`, so nothing a caller passes can take its place.
  const openGifts = useEffectEvent((chosen: { giftId?: string; tab?: string } = {}) =>
    openGiftDialog({
      react_id,
      type: 'gossip',
      contentId: route.gid,
      // The route may ask for them before the page is drawn with the post.
      isCompany: isCompanyCircle || store.gossipData.gossip_category === 1,
      ...chosen,
      // The record is loaded again only once a gift was sent; a dialog that ends without one
      // causes no request.
      callback: ({ send_success }) => send_success && store.getGiftRecord(),
    }),
  )
  useRouteWish({ detailStore: store, commentStore, route, scrollToComments, openGifts })
  useShareAnswers()

  // Serves the error of the whole page and that of the comment list alike, so it looks at the two
  // loaders separately. With the post here and only the comments failed, `fetchHeaderData` is not
  // called and the post stays as it is.
  const retry = () => {
    // An answer without a post is no failure of the request.
    if (store.headerLoaderStatus === 'error' || !store.headerData.gossip) fetchHeaderData()
    // Not an `else`: when both requests failed, one tap repeats both.
    if (commentStore.commentLoaderStatus === 'error') fetchComments()
  }
  // Builds the rows anew at each call, so an answer that was just added is counted too. Keys are
  // compared as strings, and the result is -1 where no row has that key.
  const findRow = (cid: CommentRecord['id']) =>
    detailRows(store, commentStore).data.findIndex(row => keyOfRow(row) === String(cid))

  const stores = { detailStore: store, referendumStore }
  // A post with a page of its own stays behind the loader, so that it is not seen here before the
  // other page takes over. A deleted post also arrives as 'error' from `ktHeaderLoaderStatus`, but
  // gets no retry, as asking again would not bring it back. The referendum card and the share
  // panel are mounted only while their store has something for them, which also puts off loading
  // their code.
  return (
    <>
      <FeedDetailView
        titleBar={
          <TitleBar
            title={title}
            leftComponent={<BackButton onPress={props.onBack} />}
            rightComponent={
              <GossipDetailMenu
                {...stores}
                forbidShare={Boolean(store.headerData.is_company_circle_glanced)}
                isCompanyCircle={isCompanyCircle}
                openGifts={openGifts}
              />
            }
          />
        }
        status={store.isShownElsewhere ? 'loading' : store.ktHeaderLoaderStatus}
        errorMsg={store.errorMsg}
        skeleton={<GossipDetailSkeleton status="loading" />}
        onRetry={store.headerLoaderStatus === 'deleted' ? undefined : retry}
      >
        <GossipDetailView
          listRef={list}
          headerRef={headerRef}
          onHeaderLayout={holdComments}
          onScrollBeginDrag={releaseComments}
          detailStore={store}
          commentStore={commentStore}
          content={content}
          isCompanyCircle={isCompanyCircle}
          scrollToComments={scrollToComments}
          fetchMore={fetchMore}
          onRetry={retry}
          onWrite={store.writeComment}
          header={header}
          referendum={referendumStore.referendumGossip ? <GossipReferendumCard {...stores} /> : null}
        />
        {props.aboveInput}
        <GossipDetailCommentBar
          detailStore={store}
          commentStore={commentStore}
          gid={route.gid}
          isCompanyCircle={isCompanyCircle}
          onCommentAdded={() => {
            scrollToComments()
            props.onCommentAdded?.()
          }}
          onAnswerAdded={cid => scrollToRow(findRow(cid))}
        />
      </FeedDetailView>
      <GossipShareImage gossip={store.gossipData} />
      {store.sharePanel ? <GossipSharePanel detailStore={store} /> : null}
    </>
  )
})
