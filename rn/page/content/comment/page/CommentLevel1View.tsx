/*
 * Lays out a page of comments: the count in the title bar, a list that asks for more as its end
 * comes near, a foot for the remaining states, and the input below. It knows the store only by its
 * general type and gets the row from outside, so different kinds of posts can share it. The count
 * is an observer of its own.
 */
import { observer } from 'mobx-react-lite'
import { type ComponentType, type ReactNode, type Ref, useCallback } from 'react'
import type { FlatList } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { KTFlatList } from '@/components/list/KTFlatList'
import { Page } from '@/components/page/Page'
import { InView } from '@/core/exposure/InView'
import { AdCommentCard } from '@/page/ad/AdCommentCard'
import { emptyEnd } from '@/page/content/comment/page/emptyEnd'
import { Level1End } from '@/page/content/comment/page/Level1End'
import type { Level1Store } from '@/page/content/comment/store/Level1Store'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/**
 * The type parameter ties Row to lv1Store: a row made for one kind of store cannot be combined
 * with another.
 */
interface Props<Store extends Level1Store> {
  lv1Store: Store
  /** Draws one of them. */
  Row: ComponentType<{ data: CommentRecord; lv1Store: Store }>
  listRef: Ref<FlatList<CommentRecord>>
  /** Asks again for what has failed. */
  onRetry: () => void
  /** Begins a comment. */
  onWrite: () => void
  /** The input. */
  children: ReactNode
}

/**
 * Keys follow the comment and not its position, so putting a new one in front leaves the existing
 * rows mounted. Ids must therefore be unique within the list.
 */
const keyOf = ({ id }: CommentRecord) => String(id)

/** All comments on a post, an article or an anonymous post. */
export const CommentLevel1View = observer(function CommentLevel1View<Store extends Level1Store>(props: Props<Store>) {
  const { lv1Store, Row, listRef, onRetry, onWrite, children } = props
  // Keeps the same function between renders, so that a change elsewhere on the page does not hand
  // the list a new renderItem. Records with newAdStyle are advertisements among the comments and
  // get a card without the store.
  const drawRow = useCallback(
    ({ item }: { item: CommentRecord }) =>
      item.newAdStyle ? <AdCommentCard data={item} /> : <Row data={item} lv1Store={lv1Store} />,
    [Row, lv1Store],
  )
  return (
    <Page CustomTitleBar={<CommentCount lv1Store={lv1Store} />}>
      <InView mode="scrollView">
        <KTFlatList
          isMainScrollView
          listRef={listRef}
          data={lv1Store.commentList}
          keyExtractor={keyOf}
          renderItem={drawRow}
          onEndReached={lv1Store.loadMoreComments}
          onEndReachedThreshold={0.5}
          keyboardShouldPersistTaps="handled"
          // Without comments it has the page to itself, unless it only tells that some were left out.
          ListFooterComponentStyle={lv1Store.commentList.length > 0 || lv1Store.isAmbiguity ? undefined : emptyEnd}
          ListFooterComponent={<Level1End lv1Store={lv1Store} onRetry={onRetry} onWrite={onWrite} />}
        />
      </InView>
      {children}
    </Page>
  )
})

/**
 * Reads the total here and not in the view, so a new count redraws the title bar without the page
 * around it.
 */
const CommentCount = observer(function CommentCount({ lv1Store: { total } }: { lv1Store: Level1Store }) {
  // A total of 0 gives the plain title, also before anything has loaded; 12 gives "12条评论".
  return <TitleBar title={total > 0 ? `${total}条评论` : '全部评论'} />
})
