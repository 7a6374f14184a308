import { createElement, isValidElement, type Ref, useImperativeHandle, useRef } from 'react'
import type { FlatList, FlatListProps, StyleProp, ViewStyle } from 'react-native'
import { KTFlatList, type KTFlatListProps } from '@/components/list/KTFlatList'
import { type LoadMoreState, useLoadMore } from '@/components/list/useLoadMore'
import { type PullRefresh, usePullRefresh } from '@/components/list/usePullRefresh'
import { FooterLoader } from '@/components/loader/FooterLoader'

export interface PullRefreshListHandle<Item> {
  /** Loads the list anew, for a reason that the caller knows, and shows it from its top. */
  onForceRefresh: (reason?: string) => void
  /** The same as a pull. */
  onPullRefresh: () => void
  getFlatListRef: () => FlatList<Item> | null
  loadMoreView: { resetLoadMoreStatus: (state?: LoadMoreState) => void }
}

interface Props<Item> extends Omit<KTFlatListProps<Item>, 'ref'> {
  ref?: Ref<PullRefreshListHandle<Item>>
  canPullRefresh?: boolean
  onPullRefreshData?: PullRefresh
  canLoadMore?: boolean
  onLoadMoreData?: (done: (result?: LoadMoreState) => void) => void
  /** Says after the last row that there are no more. */
  showEmptyMore?: boolean
  footerStyle?: StyleProp<ViewStyle>
  listProps?: Partial<FlatListProps<Item>>
}

/**
 * For callers who name it: a list that is pulled to load it anew, and that asks its owner for the next page.
 * `PagedFlatList` is the usual one.
 */
export function PullRefreshList<Item>({
  ref,
  canPullRefresh,
  onPullRefreshData,
  canLoadMore = false,
  onLoadMoreData,
  showEmptyMore = false,
  footerStyle,
  listProps,
  onEndReached,
  ListFooterComponent,
  ...props
}: Props<Item>) {
  const list = useRef<FlatList<Item>>(null)
  const length = props.data?.length ?? 0
  const more = useLoadMore({ length, canLoadMore, onLoadMoreData })
  const { refresh, ...refreshState } = usePullRefresh(onPullRefreshData, more.resetLoadMoreStatus)

  const onPullRefresh = () => refresh('user_refresh')
  useImperativeHandle(ref, () => ({
    onForceRefresh(reason = 'force_refresh') {
      list.current?.scrollToOffset({ offset: 0, animated: false })
      refresh(reason)
    },
    onPullRefresh,
    getFlatListRef: () => list.current,
    loadMoreView: more,
  }))

  const loader = (
    <FooterLoader
      status={footerStatus(more.load_more_status, { canLoadMore, showEmptyMore, hasRoom: Boolean(footerStyle) })}
      errorText={more.error_msg ? `${more.error_msg}，点击重试` : undefined}
      onErrorClick={more.loadMore}
      wrapperStyle={footerStyle}
    />
  )
  const ownFooter =
    !ListFooterComponent || isValidElement(ListFooterComponent)
      ? ListFooterComponent
      : createElement(ListFooterComponent)
  return (
    <KTFlatList
      {...props}
      {...listProps}
      {...refreshState}
      ref={list}
      onRefresh={canPullRefresh ? onPullRefresh : undefined}
      onEndReached={event => {
        more.loadMore()
        onEndReached?.(event)
      }}
      ListFooterComponent={
        <>
          {length > 0 ? loader : null}
          {ownFooter}
        </>
      }
    />
  )
}

interface Rest {
  canLoadMore: boolean
  showEmptyMore: boolean
  /** The caller keeps room there, such as for a bar over the list. */
  hasRoom: boolean
}

function footerStatus(status: LoadMoreState['load_more_status'], { canLoadMore, showEmptyMore, hasRoom }: Rest) {
  if (status === 'fetching') return 'loading'
  if (status === 'error') return 'error'
  if (!canLoadMore && showEmptyMore) return 'empty'
  return canLoadMore || hasRoom ? 'idle' : 'success'
}
