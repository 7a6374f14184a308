import { observer } from 'mobx-react-lite'
import { type ReactNode, type Ref, useCallback } from 'react'
import type { FlatList } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { KTFlatList } from '@/components/list/KTFlatList'
import { Page } from '@/components/page/Page'
import { Level1End } from '@/page/content/comment/page/Level1End'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { CommentLevel1Item } from '@/page/content/comment/row/CommentLevel1Item'
import type { CommentLv1Store } from '@/page/content/comment/store/CommentLv1Store'

interface Props {
  lv1Store: CommentLv1Store
  listRef: Ref<FlatList<CommentRecord>>
  /** Asks again for what has failed. */
  onRetry: () => void
  /** Begins a comment. */
  onWrite: () => void
  /** The input. */
  children: ReactNode
}

const alone = { flexGrow: 1, justifyContent: 'center' } as const
const keyOf = ({ id }: CommentRecord) => String(id)

/** All comments on a post or an article. */
export const CommentLevel1View = observer(function CommentLevel1View(props: Props) {
  const { lv1Store, listRef, onRetry, onWrite, children } = props
  const drawRow = useCallback(
    ({ item }: { item: CommentRecord }) => <CommentLevel1Item data={item} lv1Store={lv1Store} />,
    [lv1Store],
  )
  return (
    <Page CustomTitleBar={<CommentCount lv1Store={lv1Store} />}>
      <KTFlatList
        listRef={listRef}
        data={lv1Store.commentList}
        keyExtractor={keyOf}
        renderItem={drawRow}
        onEndReached={lv1Store.loadMoreComments}
        onEndReachedThreshold={0.5}
        keyboardShouldPersistTaps="handled"
        // Without comments it has the page to itself.
        ListFooterComponentStyle={lv1Store.commentList.length > 0 ? undefined : alone}
        ListFooterComponent={<Level1End lv1Store={lv1Store} onRetry={onRetry} onWrite={onWrite} />}
      />
      {children}
    </Page>
  )
})

const CommentCount = observer(function CommentCount({ lv1Store: { total } }: Pick<Props, 'lv1Store'>) {
  return <TitleBar title={total > 0 ? `${total}条评论` : '全部评论'} />
})
