import { uniqBy } from 'es-toolkit'
import { type ComponentProps, memo, type ReactElement, type ReactNode, useCallback, useEffect, useMemo } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { KTFlatList, type KTFlatListProps } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import type { PagedListState } from '@/core/list/usePagedList'
import { useEffectEvent } from '@/core/util/useEffectEvent'

type RenderRow<Item> = (info: ListRenderItemInfo<Item>) => ReactElement | null

interface Pages<Item> extends Pick<PagedListState<Item>, 'list' | 'status' | 'moreStatus' | 'errorMsg' | 'refreshing'> {
  /** Without it the list cannot be pulled. */
  refresh?: () => unknown
  fetchMore: () => unknown
}

interface Props<Item> extends Omit<KTFlatListProps<Item>, 'data' | 'renderItem' | 'keyExtractor'> {
  /** The whole answer of `usePagedList`, or what a store's `StorePages` says of its rows. */
  pages: Pages<Item>
  /** One made outside of the component draws each row once, however many pages follow. */
  renderItem: RenderRow<Item>
  keyExtractor: (item: Item) => string
  /** Names the row itself, if not by what tells one item from another. */
  rowKey?: (item: Item, index: number) => string
  /** In the place of the spinner while the first page loads. */
  skeleton?: ReactNode
  emptyText?: ReactNode
  /** The address of a picture above it, in the place of the kit's own. */
  emptyImg?: string
  /** After the last row. */
  footerText?: ReactNode
  /** The footer while a further page loads, or after it has failed. */
  loadingFooter?: Pick<ComponentProps<typeof FooterLoader>, 'loadingText' | 'imageStyle' | 'errorText'>
}

/** A list in pages: the first one, what keeps it away, the next ones, the end, and a pull for newer rows. */
export function PagedFlatList<Item>({
  pages,
  renderItem,
  keyExtractor,
  rowKey = keyExtractor,
  skeleton,
  emptyText,
  emptyImg,
  footerText,
  loadingFooter,
  extraData,
  ...props
}: Props<Item>) {
  const { list, status, moreStatus, errorMsg, refreshing, refresh, fetchMore } = pages
  // When new rows have come at the top meanwhile, the server's next page begins with the last ones of this.
  const data = useMemo(() => uniqBy(list, item => keyExtractor(item)), [list, keyExtractor])
  // The member may have taken out all rows: then the next page is the first to be seen, and nobody scrolls to its place.
  const firstStatus = status === 'success' ? moreStatus : status
  const isNextFirst = data.length === 0 && firstStatus === 'success'
  const showNext = useEffectEvent(fetchMore)
  useEffect(() => {
    if (isNextFirst) showNext()
  }, [isNextFirst])
  const drawRow = useCallback(
    (info: ListRenderItemInfo<Item>) => <Row {...info} renderItem={renderItem} extraData={extraData} />,
    [renderItem, extraData],
  )

  return (
    <KTFlatList
      onEndReachedThreshold={0.5}
      {...props}
      data={data}
      extraData={extraData}
      keyExtractor={rowKey}
      renderItem={drawRow}
      refreshing={refreshing}
      onRefresh={refresh}
      onEndReached={() => {
        // What has failed waits for a tap.
        if (moreStatus === 'success') fetchMore()
      }}
      ListEmptyComponent={
        <BlockLoader
          status={firstStatus === 'success' ? 'loading' : firstStatus}
          CustomLoadingView={skeleton}
          loaderErrorTitle={errorMsg}
          onErrorClick={fetchMore}
          emptyText={emptyText}
          emptyImg={emptyImg}
        />
      }
      ListFooterComponent={
        data.length > 0 ? (
          <FooterLoader
            status={moreStatus === 'success' ? 'idle' : moreStatus}
            errorText={`${errorMsg}，点击重试`}
            onErrorClick={fetchMore}
            footerText={footerText}
            {...loadingFooter}
          />
        ) : null
      }
    />
  )
}

interface RowProps<Item> extends ListRenderItemInfo<Item> {
  renderItem: RenderRow<Item>
  extraData: unknown
}

/** The platform's list draws its rows whenever it is drawn itself. */
const Row = memo(RowOnce) as typeof RowOnce

function RowOnce<Item>({ renderItem, extraData, ...info }: RowProps<Item>) {
  return renderItem(info)
}
