/*
 * Draws one post with its gifts, likers and comments, and keeps the title bar, list, comment bar,
 * share panel and menu on the same pair of stores. The detail store and the route are made
 * together when the page mounts; the comment store comes from a hook that takes both. Loading,
 * scrolling and wishes carried by the route live in hooks, and this component passes their
 * callbacks on to the views. What is shown depends on the load status and on whether a copy of the
 * post is already held.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { Channels } from '@/core/share/ShareConfig'
import { loadLater } from '@/core/util/loadLater'
import { useTapOnce } from '@/core/util/useTapOnce'
import { FeedDetailCommentBar } from '@/page/content/comment/bar/FeedDetailCommentBar'
import { FeedCommentItem } from '@/page/content/comment/row/FeedCommentItem'
import { BesideInput } from '@/page/content/feed/detail/BesideInput'
import { CommentSectionHeader } from '@/page/content/feed/detail/comments/CommentSectionHeader'
import { DetailList } from '@/page/content/feed/detail/comments/DetailList'
import { detailRows, keyOfRow } from '@/page/content/feed/detail/comments/detailRows'
import { useCommentScroll } from '@/page/content/feed/detail/comments/useCommentScroll'
import { useDetailComments } from '@/page/content/feed/detail/comments/useDetailComments'
import { detailRoute } from '@/page/content/feed/detail/detailRoute'
import { FeedDetailHeader } from '@/page/content/feed/detail/FeedDetailHeader'
import { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { FeedDetailTitleBar } from '@/page/content/feed/detail/FeedDetailTitleBar'
import { FeedDetailView } from '@/page/content/feed/detail/FeedDetailView'
import { GiftBlock } from '@/page/content/feed/detail/GiftBlock'
import { LikersBlock } from '@/page/content/feed/detail/LikersBlock'
import { useBesidePost } from '@/page/content/feed/detail/useBesidePost'
import { useDetailPage } from '@/page/content/feed/detail/useDetailPage'
import { useRouteWish } from '@/page/content/feed/detail/useRouteWish'
import { useShareAnswers } from '@/page/content/feed/useShareAnswers'
import { shareFeed } from '@/page/post/actions/shareFeed'
import { PostShots } from '@/page/post/share/PostShots'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import { generateFeedHash } from '@/page/record/feed/getItemKey'

// Few readers open them.
const DetailMenu = loadLater(() => import('@/page/content/feed/detail/DetailMenu'))
const DetailSharePanel = loadLater(() => import('@/page/content/feed/detail/DetailSharePanel'))

/**
 * The order matters: setContextData puts the post handed over by the opening page into the store,
 * and detailRoute then reads store.feed. The other way round, the route would be worked out from
 * an empty feed.
 */
function openPost({ req }: PageContextValue) {
  const store = new FeedDetailStore()
  store.setContextData({ req })
  return { store, route: detailRoute(req, store.feed) }
}

/** A post with all that belongs to it. */
const FeedDetailPage = observer(function FeedDetailPage() {
  const context = usePageContext()
  // The initialiser belongs to the mount, so a later render with a changed context keeps the same
  // store and route, and with them all that was loaded.
  const [{ store, route }] = useState(() => openPost(context))
  const { fetchHeaderData, openGifts } = useDetailPage(store, route)
  const { list, header, scrollToComments, scrollToRow, holdComments, releaseComments } = useCommentScroll()
  const { commentStore, content, fetchMore, fetchComments } = useDetailComments(store, route)
  useBesidePost(store, route)
  useRouteWish({ detailStore: store, commentStore, route, scrollToComments, openGifts })
  // The rows are worked out anew at each call, so the index fits the list as it is now, including
  // an answer added a moment ago. Ids may be numbers while row keys are compared as text, hence
  // String. A comment without a row gives -1, which is passed on as it is.
  const findRow = (cid: CommentRecord['id']) =>
    detailRows(store, commentStore).data.findIndex(row => keyOfRow(row) === String(cid))
  // Keeps its identity while the stores stay the same, so a render caused by a counter or a status
  // does not hand the list a new drawing function.
  const drawComment = useCallback(
    (data: CommentRecord, isFoldedComment: boolean) => (
      <FeedCommentItem {...{ data, isFoldedComment, commentStore }} detailStore={store} />
    ),
    [store, commentStore],
  )
  // Post and comments load apart and can fail apart. Only a part in error is asked for again, so
  // comments that did arrive are not fetched twice when just the header failed.
  const retry = () => {
    if (store.headerLoaderStatus === 'error') fetchHeaderData()
    if (commentStore.commentLoaderStatus === 'error') fetchComments()
  }
  // The reply target is cleared before the keyboard opens; otherwise a comment picked earlier
  // would still be the one being answered, though the reader now writes under the post.
  const writeComment = () => {
    store.setReplyData(null)
    store.openKeyboardPanel('text')
  }
  useShareAnswers()
  // How often each was opened.
  const [shares, setShares] = useState(0)
  const [menus, setMenus] = useState(0)

  // A counter instead of a flag: going from 1 to 2 still changes the `opening` prop, so a panel
  // that stays mounted can tell a second opening from the first. At 0 the panel is not mounted at
  // all.
  const openShare = () => setShares(shares + 1)
  const handleMore = () => setMenus(menus + 1)
  // Reads the feed at the moment of the tap, not of the render. Without an id there is nothing to
  // share, and each share gets a hash of its own as operation_id.
  const shareToWx = useTapOnce(() => {
    const { feed } = store
    if (feed.id === undefined) return
    const { react_id } = context
    shareFeed({ react_id, channel: Channels.WeiXinFriend, id: feed.id, feed, operation_id: generateFeedHash() })
  })

  // Deletion outranks the copy: the store may still hold style1, yet the post must not be shown
  // any more, and trying again is not offered.
  const isDeleted = store.headerLoaderStatus === 'deleted'
  const hasPost = store.hasPost && !isDeleted
  // Traced through the status below: 'fetching' with a copy shows as 'success'; 'success' without
  // style1 becomes 'empty'; 'deleted' arrives here as 'error', so the page shows errorMsg without
  // a retry.
  const { ktHeaderLoaderStatus: status } = store
  return (
    <>
      <FeedDetailView
        titleBar={<FeedDetailTitleBar detailStore={store} onShare={shareToWx} onMore={handleMore} />}
        // A copy of the post is worth more than a loader. Without one, what came may be no post.
        status={hasPost ? 'success' : status === 'success' ? 'empty' : status}
        errorMsg={store.errorMsg}
        onRetry={isDeleted ? undefined : retry}
      >
        <DetailList
          listRef={list}
          headerRef={header}
          onHeaderLayout={holdComments}
          onScrollBeginDrag={releaseComments}
          detailStore={store}
          commentStore={commentStore}
          content={content}
          drawComment={drawComment}
          fetchMore={fetchMore}
          onRetry={retry}
          onWrite={writeComment}
        >
          <FeedDetailHeader
            detailStore={store}
            fid={route.fid}
            commentFunc={writeComment}
            shareFunc={openShare}
            scene="feed_detail"
          />
          <GiftBlock detailStore={store} />
          <LikersBlock detailStore={store} />
          <CommentSectionHeader commentStore={commentStore} scrollToLocation={scrollToComments} />
        </DetailList>
        <FeedDetailCommentBar
          detailStore={store}
          commentStore={commentStore}
          fid={route.fid}
          onCommentAdded={scrollToComments}
          onAnswerAdded={cid => scrollToRow(findRow(cid))}
        >
          <BesideInput detailStore={store} onGift={openGifts} />
        </FeedDetailCommentBar>
      </FeedDetailView>
      <PostShots feed={store.feed} />
      {shares > 0 ? <DetailSharePanel detailStore={store} opening={shares} /> : null}
      {menus > 0 ? (
        <DetailMenu
          detailStore={store}
          opening={menus}
          theme_id={route.theme_id}
          onShare={openShare}
          onGift={openGifts}
        />
      ) : null}
    </>
  )
})

export default FeedDetailPage
