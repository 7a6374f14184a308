/*
 * Shows an article and its comments as one list, with the article itself as the list's header.
 * Comments and load status come from the article store; reaching the end asks the parent for the
 * next page, and the footer tells how loading stands. Rows are either comments or ads.
 */
import { type ComponentProps, type ReactElement, useCallback } from 'react'
import { KTFlatList } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { AdCommentCard } from '@/page/ad/AdCommentCard'
import type { ArticleFeed } from '@/page/content/article/ArticleFeed'
import { ArticleComment, type CommentTaps } from '@/page/content/article/blocks/ArticleComment'
import { useArticle } from '@/page/content/article/store/articleStore'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props
  extends Pick<ComponentProps<typeof KTFlatList<CommentRecord>>, 'listRef' | 'onScroll' | 'onScrollBeginDrag'> {
  fid: ArticleFeed['id']
  taps: CommentTaps
  /** Without a number the first page. */
  loadMoreComments: (page?: number) => void
  /** Everything above the comments. */
  head: ReactElement
}

/**
 * One shared array: a new [] on each render would look like changed data to the list.
 */
const none: CommentRecord[] = []
const keyOf = ({ id }: CommentRecord) => String(id)

/** An article with all its comments: one list, which draws what is near the screen. */
export function ArticleComments({ fid, taps, loadMoreComments, head, ...list }: Props) {
  const comments = useArticle(get => get('comment_data'))
  const loadStatus = useArticle(get => get('loadStatus'))
  // A reply without `more` counts as having more. With more = 0 on page 0, n decides: 5 comments
  // mean a further page, 2 mean the end. From page 1 on, more = 0 ends the list.
  const { lst = none, page = 0, more, n = 0 } = comments ?? {}
  // After a first page that says nothing of others, the number of comments does.
  const hasMore = comments !== undefined && (Number(more ?? 1) !== 0 || (page === 0 && n > 2))

  // The list can report its end again while a page is on its way; the check of the status keeps
  // the same page from being asked for twice.
  const loadNext = useEffectEvent(() => {
    if (hasMore && loadStatus !== 'loading') loadMoreComments(page + 1)
  })
  // Kept stable so that a change of the load status does not hand the list a new renderItem and
  // draw the rows again.
  const drawComment = useCallback(
    ({ item, index }: { item: CommentRecord; index: number }) =>
      item.newAdStyle ? (
        <AdCommentCard data={item} idx={index} />
      ) : (
        <ArticleComment data={item} index={index} fid={fid} taps={taps} />
      ),
    [fid, taps],
  )
  const isOver = comments !== undefined && !hasMore
  // Only 'idle' is translated: to 'empty' at the end of the comments, otherwise to 'success'.
  // Other states go to the footer unchanged. A tap on the footer's error asks for the next page,
  // or for the first one if no comments have arrived yet.
  const status = loadStatus === 'idle' ? (isOver ? 'empty' : 'success') : loadStatus
  return (
    <ExposureContainer exposureMode="scrollView">
      <KTFlatList
        {...list}
        data={lst}
        keyExtractor={keyOf}
        renderItem={drawComment}
        ListHeaderComponent={head}
        ListFooterComponent={
          <FooterLoader
            status={status}
            footerText={lst.length > 0 ? undefined : '还没有评论，来说第一句'}
            onErrorClick={() => loadMoreComments(comments && page + 1)}
          />
        }
        onEndReached={loadNext}
        onEndReachedThreshold={0.5}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        isMainScrollView
      />
    </ExposureContainer>
  )
}
