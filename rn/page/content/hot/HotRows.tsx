import type { ReactNode } from 'react'
import { EmptyRefreshTips } from '@/components/empty/EmptyRefreshTips'
import { KTFlatList, type KTFlatListProps } from '@/components/list/KTFlatList'
import { BlockLoader } from '@/components/page/BlockLoader'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { useWhenInFront } from '@/page/content/feed/list/useWhenInFront'
import { HotRankListFooter } from '@/page/content/hot/HotRankListFooter'

interface Props<Row> extends Omit<KTFlatListProps<Row>, 'data' | 'onEndReached'> {
  data?: readonly Row[]
  /** There is nothing to see, neither rows nor what belongs to them in the header. */
  isEmpty?: boolean
  loaderStatus: LoadStatus
  errorMsg?: string
  /** More rows follow while it is set. */
  remain?: number
  onErrorClick: () => void
  onEndReached?: () => void
  onFooterPress: () => void
  /** Another end of the list than the way to the next tab. */
  renderFooter?: () => ReactNode
  /** What the order rests on, in words: below the rows. */
  rules?: ReactNode
}

/** The rows of a tab. They scroll with the page; its footer leads on to the next tab. */
export function HotRows<Row>({
  data = [],
  isEmpty = data.length === 0,
  loaderStatus,
  errorMsg,
  remain,
  onErrorClick,
  onEndReached,
  onFooterPress,
  renderFooter,
  rules,
  ...list
}: Props<Row>) {
  // A hidden list takes its lost height for its end.
  const whenInFront = useWhenInFront()
  const isWaiting = loaderStatus === 'loading' || loaderStatus === 'error'
  const inPlaceOfRows = isWaiting ? (
    <BlockLoader status={loaderStatus} loaderErrorTitle={errorMsg} onErrorClick={onErrorClick} />
  ) : (
    <EmptyRefreshTips emptyTips="榜单正在更新中，先看看其他的吧" />
  )
  const below = isEmpty ? inPlaceOfRows : rules
  return (
    <ExposureContainer exposureMode="virtualList">
      <KTFlatList
        scrollEnabled={false}
        onEndReachedThreshold={0.3}
        {...list}
        data={data}
        onEndReached={onEndReached && (() => whenInFront(onEndReached))}
        ListFooterComponent={
          <>
            {below}
            {renderFooter?.()}
            {renderFooter || (isEmpty && isWaiting) ? null : (
              <HotRankListFooter {...{ onFooterPress, loaderStatus, remain, errorMsg, onErrorClick }} />
            )}
          </>
        }
      />
    </ExposureContainer>
  )
}
