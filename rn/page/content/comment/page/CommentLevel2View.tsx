/*
 * Maps the observable state of the store onto AnswersView: the comment as head, its answers as
 * rows and Level2End below them. Head and rows are drawn by the same CommentReplyRow. A retry
 * after an error goes to the page through onRetry, while reaching the end asks the store itself
 * for more.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, useCallback } from 'react'
import type { KTFlatListProps } from '@/components/list/KTFlatList'
import { AnswersView } from '@/page/content/comment/page/AnswersView'
import { Level2End } from '@/page/content/comment/page/Level2End'
import { CommentReplyRow } from '@/page/content/comment/row/CommentReplyRow'
import type { CommentLv2Store } from '@/page/content/comment/store/CommentLv2Store'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props {
  lv2Store: CommentLv2Store
  listProps?: Pick<KTFlatListProps<CommentRecord>, 'listRef'>
  onRetry: () => void
  /** Begins an answer. */
  onWrite: () => void
  /** The input. */
  children: ReactNode
}

/** A comment with all its answers. */
export const CommentLevel2View = observer(function CommentLevel2View(props: Props) {
  const { lv2Store, listProps, onRetry, onWrite, children } = props
  // Read inside the observer, so a change to one of these fields draws the view again.
  // loadMoreComments is passed on without its store and has to work when called that way.
  const { srcComment, commentList, loaderStatus, loaderErrorMsg, total, query, loadMoreComments } = lv2Store
  const drawRow = useCallback(
    ({ item }: { item: CommentRecord }) => <CommentReplyRow data={item} lv2Store={lv2Store} />,
    [lv2Store],
  )
  // A total of 3 gives the title 3条回复, and a total of 0 the plain 评论详情.
  return (
    <AnswersView
      title={total > 0 ? `${total}条回复` : '评论详情'}
      icon={query.level2_titlebar_icon}
      loaderStatus={loaderStatus}
      loaderErrorTitle={loaderErrorMsg}
      onErrorClick={onRetry}
      head={srcComment ? <CommentReplyRow data={srcComment} lv2Store={lv2Store} /> : null}
      answers={commentList}
      renderItem={drawRow}
      listProps={listProps}
      onEndReached={loadMoreComments}
      end={<Level2End lv2Store={lv2Store} onWrite={onWrite} />}
    >
      {children}
    </AnswersView>
  )
})
