/*
 * Draws an exposure list as a page: the feed, above it an introduction and a bar to choose the
 * order, and a button at the foot if it has a text. What is shown comes from the observed store,
 * and retries, further pages and changes of order go back to it as calls. Once the introduction
 * has scrolled away, a second copy of the bar lies over the list, so that the order stays within
 * reach.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ifIphoneX } from '@/core/device/screen'
import { GossipCardMap } from '@/page/content/anonymous/list/GossipCardMap'
import { sorts2 } from '@/page/content/anonymous/list/sorts'
import { TabSortCore } from '@/page/content/anonymous/list/TabSort'
import type { InternExposureListStore } from '@/page/content/circle/intern/InternExposureListStore'
import { FeedList } from '@/page/content/feed/list/FeedList'

interface Props {
  store: InternExposureListStore
  title: string
  /** Without it there is no button. */
  buttonText?: string
  onPressButton: () => void
}

/**
 * Serves both as the height of the text and as the offset at which the floating bar appears. If
 * the two differed, the bar would come too early or leave a gap.
 */
const introductionHeight = 32

/**
 * `Floating` is positioned against `Body`, outside the list, and so does not move with the rows.
 */
const { Body, Introduction, Bar, BarTitle, Floating, Foot } = makeParts(tokens => ({
  Body: view({ flex: 1 }),
  Introduction: text({
    height: introductionHeight,
    paddingHorizontal: 16,
    paddingTop: 8,
    fontSize: 13,
    lineHeight: 20,
    color: tokens['common-secondary'],
  }),
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingLeft: 16,
    backgroundColor: tokens['bg-page'],
  }),
  BarTitle: text({ fontSize: 15, fontWeight: '600', color: tokens['common-primary'] }),
  Floating: view({ position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 }),
  Foot: view({
    paddingTop: 8,
    paddingHorizontal: 16,
    paddingBottom: ifIphoneX(34, 8),
    backgroundColor: tokens['bg-card'],
  }),
}))

/** The server numbers the two orders. */
const sorts = sorts2.map((sort, index) => ({ ...sort, id: String(index) }))

/**
 * Drawn in the header and again floating above it. Both copies read the order from the same store
 * and so agree. The ids of `sorts` are texts, '0' and '1', hence the `String`.
 */
const SortBar = observer(function SortBar({ store }: Pick<Props, 'store'>) {
  return (
    <Bar>
      <BarTitle>已选择你司的同学</BarTitle>
      <TabSortCore
        activeSortId={String(store.query.sortMode)}
        sorts={sorts}
        clickItem={({ id }) => store.changeSort(id)}
        semanticTheme={useTheme()}
      />
    </Bar>
  )
})

/**
 * These objects live outside the component so that scrolling, which may draw it again, does not
 * hand the list new ones each time.
 */
const ofOwn = { showRightIcon: true, exposurehide: true }
const ofOthers = {}
const info = { tab: 'big_company_exposure_list', fr: 'big_company_exposure_list' }

export const ExposureListView = observer(function ExposureListView({ store, title, buttonText, onPressButton }: Props) {
  const { listType } = store.query
  // An empty list alone is not enough. A change of order empties it too, but the status is then
  // 'loading', so the header and its bar stay where they are.
  const isMissing = store.list.length === 0 && (store.loaderStatus === 'error' || store.loaderStatus === 'empty')
  // Of the three requests only the one for 'expose' sends the order, so the other lists get no
  // bar.
  const hasOrders = listType === 'expose' && !isMissing
  const [isFloating, setFloating] = useState(false)
  // At an offset of 32 the introduction is just out of sight and the header's bar touches the top
  // edge, where the floating copy covers it. At 31 the copy is still hidden.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setFloating(nativeEvent.contentOffset.y >= introductionHeight)
  // `isFloating` keeps its last value when `onScroll` is taken away, for example when a reload
  // fails after scrolling. That is why the floating bar asks for `hasOrders` as well.
  return (
    <Page pageTitle={title}>
      <Body>
        <FeedList
          data={store.list}
          feedCardMap={GossipCardMap}
          itemProps={listType === 'mine' ? ofOwn : ofOthers}
          extraFeedInfo={info}
          ListHeaderComponent={
            hasOrders ? (
              <>
                <Introduction>他们把简历递到了你的公司。点开看看，顺手帮一把。</Introduction>
                <SortBar store={store} />
              </>
            ) : null
          }
          onScroll={hasOrders ? follow : undefined}
          loaderStatus={store.loaderStatus}
          loaderErrorMsg={store.loaderErrorMsg}
          retryOnInitError={store.initData}
          loadMoreStatus={store.loadMoreStatus}
          onEndReached={store.loadMoreData}
          emptyText="还没有帖子，过些时候再来看看"
        />
        {hasOrders && isFloating ? (
          <Floating>
            <SortBar store={store} />
          </Floating>
        ) : null}
      </Body>
      {buttonText ? (
        <Foot>
          <Button type="button_xl_block_blue_round" onClick={onPressButton}>
            {buttonText}
          </Button>
        </Foot>
      ) : null}
    </Page>
  )
})
