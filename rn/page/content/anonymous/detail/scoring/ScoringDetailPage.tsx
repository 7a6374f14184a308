import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { TitleBar } from '@/components/bar/TitleBar'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { GossipDetailView } from '@/page/content/anonymous/detail/GossipDetailView'
import type { GossipDetailRoute } from '@/page/content/anonymous/detail/gossipDetailRoute'
import type { useGossipComments } from '@/page/content/anonymous/detail/useGossipComments'
import { GossipDetailCommentBar } from '@/page/content/comment/bar/GossipDetailCommentBar'
import { detailRows, keyOfRow } from '@/page/content/feed/detail/comments/detailRows'
import { useCommentScroll } from '@/page/content/feed/detail/comments/useCommentScroll'
import { FeedDetailView } from '@/page/content/feed/detail/FeedDetailView'
import { useShareAnswers } from '@/page/content/feed/useShareAnswers'
import type { CommentRecord } from '@/page/content/record/comment/CommentRecord'

interface Props {
  title: string
  store: GossipDetailStore
  route: GossipDetailRoute
  comments: ReturnType<typeof useGossipComments>
  fetchHeaderData: () => void
  /** All that stands above the comments. */
  header: ReactNode
}

/** What the page of a theme and that of something to score have in common. */
export const ScoringDetailPage = observer(function ScoringDetailPage(props: Props) {
  const { title, store, route, comments, fetchHeaderData, header } = props
  const { commentStore, content, fetchMore, fetchComments } = comments
  const { list, header: headerRef, scrollToComments, scrollToRow, holdComments, releaseComments } = useCommentScroll()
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

  return (
    <FeedDetailView
      titleBar={<TitleBar title={title} />}
      status={store.ktHeaderLoaderStatus}
      errorMsg={store.errorMsg}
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
        isCompanyCircle
        scrollToComments={scrollToComments}
        fetchMore={fetchMore}
        onRetry={retry}
        onWrite={writeComment}
        header={header}
      />
      <GossipDetailCommentBar
        detailStore={store}
        commentStore={commentStore}
        gid={route.gid}
        isCompanyCircle
        onCommentAdded={scrollToComments}
        onAnswerAdded={cid => scrollToRow(findRow(cid))}
      />
    </FeedDetailView>
  )
})
