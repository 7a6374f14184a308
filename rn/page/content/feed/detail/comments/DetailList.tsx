/*
 * Lays out a post and its comments as one list: the post is the list's header, `detailRows` turns
 * both stores into rows, and `CommentsEnd` is the footer. `drawRow` chooses what a row shows,
 * while `tellViewable` reports the comments that come into sight or leave it. Requests and
 * scrolling belong to the caller, who hands in the callbacks and refs.
 */
import { observer } from 'mobx-react-lite'
import { type ReactElement, type ReactNode, type Ref, useCallback } from 'react'
import type { FlatList, View, ViewToken } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePageContext } from '@/core/page/PageContext'
import { AdCommentCard } from '@/page/ad/AdCommentCard'
import { AiGuideComments } from '@/page/content/comment/guide/AiGuideComments'
import type { DetailCommentingStore } from '@/page/content/comment/store/DetailCommentingStore'
import type { DetailCommentStore } from '@/page/content/comment/store/DetailCommentStore'
import { type CommentedContent, idOf, typeOf } from '@/page/content/feed/detail/comments/CommentedContent'
import { CommentsEnd } from '@/page/content/feed/detail/comments/CommentsEnd'
import {
  type DetailRow,
  detailRows,
  hasCommentBelowGuides,
  isComment,
  keyOfRow,
} from '@/page/content/feed/detail/comments/detailRows'
import { FoldEntry } from '@/page/content/feed/detail/comments/FoldEntry'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props {
  listRef: Ref<FlatList<DetailRow>>
  /** All that stands above the comments. */
  headerRef: Ref<View>
  onHeaderLayout: () => void
  onScrollBeginDrag: () => void
  detailStore: DetailCommentingStore & { headerLoaderStatus: string }
  commentStore: DetailCommentStore
  content: CommentedContent
  /** Made once, or every row would be drawn with the list. */
  drawComment: (comment: CommentRecord, isFolded: boolean) => ReactElement
  /**
   * Called whenever the end is less than half a list's height away, without a look at whether more
   * is left. The caller has to decide that.
   */
  fetchMore: () => void
  /** Asks again for what has failed. */
  onRetry: () => void
  onWrite: () => void
  /** The post, and what belongs to it. */
  children: ReactNode
}

/**
 * FlatList throws when it is sent to a row it has not measured and has no handler for the failure,
 * so even an empty one is needed.
 */
const stay = () => {}

const { Blocks } = makeParts(() => ({ Blocks: view({ gap: 8 }) }))

/** A post with its comments below. */
export const DetailList = observer(function DetailList(props: Props) {
  const { listRef, headerRef, onHeaderLayout, onScrollBeginDrag, children } = props
  const { detailStore, commentStore, content, drawComment, fetchMore, onRetry, onWrite } = props
  const context = usePageContext()
  // Rows also hold guides and the fold entry, so a row's index is not the comment's place. With
  // one guide above the comments, the first comment has row 1 but place 0.
  const { data, commentIndexByRowIndex } = detailRows(detailStore, commentStore)

  // Stays the same function while its four dependencies do, so a redraw of the list does not by
  // itself hand over a new `renderItem`. An inline `drawComment` from the caller would undo this.
  const drawRow = useCallback(
    ({ item, index }: { item: DetailRow; index: number }) => {
      if (isComment(item)) {
        if (item.newAdStyle) return <AdCommentCard data={item} idx={index} type={content.gid && 'gossip_ad'} />
        // `includes` compares by identity: the rows and `foldedCommentList` must hold the same
        // objects, as a copy with an equal id would count as not folded.
        return drawComment(item, commentStore.foldedCommentList.includes(item))
      }
      if (item.row === 'fold entry') return <FoldEntry foldStore={commentStore.foldStore} content={content} />
      return (
        <Guides
          isInFlow={item.row === 'flow guide'}
          detailStore={detailStore}
          commentStore={commentStore}
          content={content}
        />
      )
    },
    [detailStore, commentStore, content, drawComment],
  )
  const tellViewable = ({ changed }: { changed: ViewToken<DetailRow>[] }) => {
    for (const { item, isViewable, index } of changed) {
      // Guides, the fold entry and ads are neither played nor recorded.
      if (!isComment(item) || item.newAdStyle) continue
      // Told on leaving as well as on entering, whereas the record below is made on entering
      // alone.
      commentStore.eggPlayback.setCommentVisible(item.id, isViewable)
      const place = commentIndexByRowIndex[Number(index)] ?? index
      if (isViewable) commentStore.trackCommentShow({ item, index: place }, context)
    }
  }

  return (
    <ExposureContainer exposureMode="scrollView">
      <KTFlatList
        listRef={listRef}
        data={data}
        keyExtractor={keyOfRow}
        renderItem={drawRow}
        onViewableItemsChanged={tellViewable}
        onEndReached={fetchMore}
        onEndReachedThreshold={0.5}
        onScrollBeginDrag={onScrollBeginDrag}
        // A comment that has moved far away is left there.
        onScrollToIndexFailed={stay}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          <Blocks ref={headerRef} collapsable={false} onLayout={onHeaderLayout}>
            {children}
          </Blocks>
        }
        ListFooterComponent={<CommentsEnd {...{ detailStore, commentStore, fetchMore, onRetry, onWrite }} />}
      />
    </ExposureContainer>
  )
})

interface GuidesProps extends Pick<Props, 'detailStore' | 'commentStore' | 'content'> {
  isInFlow: boolean
}

/**
 * Observes the stores itself, so new guides or a first comment redraw this row although `drawRow`
 * has not changed.
 */
const Guides = observer(function Guides({ isInFlow, detailStore, commentStore, content }: GuidesProps) {
  // The two functions are called later without the store in front of them, so they must be bound
  // to it.
  const { guideComments, flowGuideComments, selectAiGuide, hideAiGuide } = detailStore
  const { commentList, hasFoldComment } = commentStore
  const contentType = typeOf(content)
  // Those that are folded away count under anonymous posts alone.
  const hasComment = commentList.length > 0 || (contentType === 'gossip' && hasFoldComment)
  // A guide in the flow counts as having comments whatever the list holds. At the top it depends:
  // with nothing but folded comments, a post gives 'noComment' and an anonymous one 'hasComment'.
  return (
    <AiGuideComments
      type={isInFlow || hasComment ? 'hasComment' : 'noComment'}
      placement={isInFlow ? 'flow' : 'top'}
      title={isInFlow ? '试试参与讨论：' : undefined}
      comments={isInFlow ? flowGuideComments : guideComments}
      contentId={idOf(content)}
      contentType={contentType}
      showBottomDivider={isInFlow && hasCommentBelowGuides(detailRows(detailStore, commentStore).data)}
      onSelect={selectAiGuide}
      onRenderError={hideAiGuide}
    />
  )
})
