import { observer } from 'mobx-react-lite'
import { type ReactNode, useCallback } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { TitleBar } from '@/components/bar/TitleBar'
import { useClosePage } from '@/components/bar/useClosePage'
import { KTFlatList, type KTFlatListProps } from '@/components/list/KTFlatList'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { Level2End } from '@/page/content/comment/page/Level2End'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { CommentReplyRow } from '@/page/content/comment/row/CommentReplyRow'
import type { CommentLv2Store } from '@/page/content/comment/store/CommentLv2Store'

interface Props {
  lv2Store: CommentLv2Store
  listProps?: Pick<KTFlatListProps<CommentRecord>, 'listRef' | 'onScrollToIndexFailed'>
  onRetry: () => void
  /** Begins an answer. */
  onWrite: () => void
  /** The input. */
  children: ReactNode
}

const { Box, AllReplies } = makeParts(tokens => ({
  Box: view({
    paddingBottom: 10,
    borderBottomWidth: 8,
    borderBottomColor: tokens['bg-page'],
    backgroundColor: tokens['bg-card'],
  }),
  AllReplies: text({
    paddingTop: 14,
    paddingBottom: 6,
    paddingHorizontal: 16,
    fontSize: 15,
    fontWeight: '600',
    color: tokens['common-primary'],
    backgroundColor: tokens['bg-card'],
  }),
}))

const keyOf = ({ id }: CommentRecord) => String(id)

/** A comment with all its answers. */
export const CommentLevel2View = observer(function CommentLevel2View(props: Props) {
  const { lv2Store, listProps, onRetry, onWrite, children } = props
  const { srcComment, commentList, loaderStatus, loaderErrorMsg, total, query, loadMoreComments } = lv2Store
  const close = useClosePage()
  const drawRow = useCallback(
    ({ item }: { item: CommentRecord }) => <CommentReplyRow data={item} lv2Store={lv2Store} />,
    [lv2Store],
  )
  // Where the host shows the page as a panel, that is closed rather than left.
  const isPanel = query.level2_titlebar_icon !== 'back'
  return (
    <Page
      CustomTitleBar={
        <TitleBar
          title={total > 0 ? `${total}条回复` : '评论详情'}
          leftComponent={
            isPanel ? <ImageIcon source={DefaultIcons.close} label="关闭" onPress={close} /> : <BackButton />
          }
        />
      }
      loaderStatus={loaderStatus}
      loaderErrorTitle={loaderErrorMsg}
      onErrorClick={onRetry}
    >
      <KTFlatList
        {...listProps}
        isMainScrollView
        data={commentList}
        keyExtractor={keyOf}
        renderItem={drawRow}
        onEndReached={loadMoreComments}
        onEndReachedThreshold={0.5}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          <>
            {srcComment ? (
              <Box>
                <CommentReplyRow data={srcComment} lv2Store={lv2Store} />
              </Box>
            ) : null}
            {commentList.length > 0 ? <AllReplies accessibilityRole="header">全部回复</AllReplies> : null}
          </>
        }
        ListFooterComponent={<Level2End lv2Store={lv2Store} onWrite={onWrite} />}
      />
      {children}
    </Page>
  )
})
