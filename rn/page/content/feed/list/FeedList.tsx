import { type ReactElement, type ReactNode, useRef } from 'react'
import type { ListRenderItemInfo, StyleProp, ViewStyle } from 'react-native'
import { KTFlatList, type KTFlatListProps } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { textOrElement } from '@/components/loader/textOrElement'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { usePageContext } from '@/core/page/PageContext'
import { makeStyles } from '@/core/theme/makeStyles'
import { useDeepCompareMemo } from '@/core/util/useDeepCompareMemo'
import type { FeedCellHandle } from '@/page/content/feed/cards/host/FeedCell'
import { hideCell, showCell } from '@/page/content/feed/list/cellShows'
import { asRow, FeedRow } from '@/page/content/feed/list/FeedRow'
import { isAdVideo } from '@/page/content/feed/list/isAdVideo'
import { itemKeyOf } from '@/page/content/feed/list/ListEntry'
import { cardOf, feedOf, useDrawn } from '@/page/content/feed/list/useDrawn'
import { useViewedCells, viewabilityConfig } from '@/page/content/feed/list/useViewedCells'
import { useWhenInFront } from '@/page/content/feed/list/useWhenInFront'
import { useShareAnswers } from '@/page/content/feed/useShareAnswers'
import { useVerificationPrompt } from '@/page/content/feed/useVerificationPrompt'
import type { ExtraFeedInfo, FeedCardMap } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

export interface FeedListProps<Row extends object> extends Partial<Omit<KTFlatListProps<Row>, 'renderItem'>> {
  /** Items, or records that hold one as `data`. */
  data: readonly Row[]
  feedCardMap?: FeedCardMap
  /** Draws the rows for which it returns an element, and leaves the others to the list. */
  renderItem?: (info: ListRenderItemInfo<Row>) => ReactElement | null | undefined
  /** Goes into the records of the cards. Its `tab` names the list. */
  extraFeedInfo?: ExtraFeedInfo
  /** For every card. Made outside of the component, or each drawing of the list draws all of them. */
  itemProps?: object
  /** The state of the first page. */
  loaderStatus?: LoadStatus
  /** What the store says of a first page that has failed or is empty. */
  loaderErrorMsg?: string
  retryOnInitError?: () => void
  emptyText?: string
  /** Of what stands in the place of missing rows. */
  loadViewStyle?: StyleProp<ViewStyle>
  loadMoreStatus?: LoadStatus
  loaderMoreStyle?: StyleProp<ViewStyle>
  footerText?: ReactNode
  /** The video in the middle of the screen plays by itself. */
  videoAutoPlay?: boolean
  /** The same, for ads alone. */
  adVideoAutoPlay?: boolean
  /** The list stands inside another's exposure container. */
  disablePingContext?: boolean
}

const { Frame, CardGap, End } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  CardGap: view({ height: 8 }),
  End: text({ fontSize: 14, color: tokens['common-tertiary'] }),
}))

/** Of all that belongs to the list, unless its caller gives another one. */
const useStyles = makeStyles(tokens => ({ ground: { backgroundColor: tokens['bg-page'] } }))

interface Block {
  imgs?: unknown[]
  pics?: unknown[]
  video?: object
}

/** Of a card with pictures or a video, and of one with words alone. */
const leastHeight = (row: object) =>
  Object.values(feedOf(row)).some((block?: Block) => block?.imgs?.length || block?.pics?.length || block?.video)
    ? 300
    : 150

const defaultKey = (row: object) => itemKeyOf(feedOf(row))

/** Draws the posts of a feed, each by the card of its style. Its caller loads them. */
export function FeedList<Row extends object = FeedItem>({
  data,
  feedCardMap,
  renderItem,
  keyExtractor = defaultKey,
  extraFeedInfo: givenInfo,
  itemProps,
  loaderStatus = 'success',
  loaderErrorMsg = '',
  retryOnInitError,
  emptyText = (loaderStatus === 'empty' && loaderErrorMsg) || '没有数据',
  loadViewStyle,
  loadMoreStatus = 'success',
  loaderMoreStyle,
  footerText = '暂无更多内容，稍后再来吧',
  videoAutoPlay = false,
  adVideoAutoPlay = false,
  disablePingContext,
  style,
  contentContainerStyle,
  ListEmptyComponent,
  onEndReached,
  ...listProps
}: FeedListProps<Row>) {
  const context = usePageContext()
  const { ground } = useStyles()
  // Callers make it anew each time, and it goes to every card.
  const extraFeedInfo = useDeepCompareMemo(() => givenInfo, givenInfo)
  const whenInFront = useWhenInFront()
  const latestAsk = useRef(onEndReached)
  latestAsk.current = onEndReached
  const askNext = (info: { distanceFromEnd: number }) => whenInFront(() => latestAsk.current?.(info))
  useShareAnswers()
  useVerificationPrompt()
  const drawn = useDrawn({ data, feedCardMap, drawsAll: Boolean(renderItem), loadMoreStatus, askNext })

  const { refOf, listProps: viewProps } = useViewedCells<Row, FeedCellHandle>({
    onShow: (row, position, cell) =>
      showCell({
        ...{ context, feed: feedOf(row), position, extraFeedInfo },
        renderer: cardOf(row, feedCardMap),
        card: cell?.cardRef,
      }),
    onHide: (row, position, cell) => hideCell({ feed: feedOf(row), position, extraFeedInfo, card: cell?.cardRef }),
    videoOf(row, getCell) {
      const getVideo = () => getCell()?.cardRef?.getVideoRef?.()
      const isAd = isAdVideo(feedOf(row))
      return (videoAutoPlay || (adVideoAutoPlay && isAd)) && getVideo()?.getNode() ? { getVideo, isAd } : undefined
    },
    handlers: listProps,
  })

  const drawRow = (info: ListRenderItemInfo<Row>) => {
    const { item: row, index } = info
    const given = { cellRef: refOf(keyExtractor(row, index)), extraFeedInfo, itemProps }
    const own = renderItem?.(info)
    if (own) return asRow(own, given)
    return feedCardMap ? <FeedRow {...given} row={row} index={index} feedCardMap={feedCardMap} /> : null
  }

  const isListed = drawn.length > 0
  // What the member has just posted may stand there without a first page.
  const hasFirst = loaderStatus === 'success'
  const retry = () => (hasFirst ? askNext({ distanceFromEnd: 0 }) : retryOnInitError?.())
  const list = (
    <KTFlatList
      onEndReachedThreshold={1}
      nestedScrollEnabled
      viewabilityConfig={viewabilityConfig}
      contentInsetAdjustmentBehavior="automatic"
      ItemSeparatorComponent={CardGap}
      leastHeight={leastHeight}
      ListFooterComponent={
        isListed ? (
          <FooterLoader
            status={hasFirst ? loadMoreStatus : loaderStatus}
            footerText={textOrElement(End, footerText)}
            onErrorClick={retry}
            wrapperStyle={[ground, loaderMoreStyle]}
          />
        ) : null
      }
      {...listProps}
      {...viewProps}
      style={[ground, style]}
      contentContainerStyle={[ground, contentContainerStyle]}
      data={drawn}
      keyExtractor={keyExtractor}
      renderItem={drawRow}
      onEndReached={askNext}
      ListEmptyComponent={
        ListEmptyComponent && (loaderStatus === 'success' || loaderStatus === 'empty') ? (
          ListEmptyComponent
        ) : (
          <BlockLoader
            status={statusOfNone(loaderStatus, loadMoreStatus)}
            loadingType="skeleton"
            loaderErrorTitle={loaderErrorMsg}
            onErrorClick={retry}
            emptyText={emptyText}
            wrapperStyle={[ground, loadViewStyle]}
          />
        )
      }
    />
  )
  return (
    <Frame>{disablePingContext ? list : <ExposureContainer exposureMode="scrollView">{list}</ExposureContainer>}</Frame>
  )
}

/** While nothing is listed, the next page may still bring something. */
const statusOfNone = (first: LoadStatus, next: LoadStatus) => {
  if (first !== 'success') return first
  return next === 'success' ? 'empty' : next
}
