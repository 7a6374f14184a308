/*
 * Draws a circle's page from the store that `useCircle` gives; both components here are observers,
 * so a change in a store field they read draws them again. The outer one builds the scrolling
 * frame and hands scroll events on to the header and the page. `OpenTab` fills the last row: it
 * rules out a switch, a first load, a failure and a circle with nothing to read, in that order,
 * before it draws posts. Retrying is left to the page, whose `refreshPage` is passed down.
 */
import { observer } from 'mobx-react-lite'
import { type ReactElement, type Ref, useMemo } from 'react'
import { Animated, type FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { KTFlatList } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { CircleAlternativeContent } from '@/page/content/circle/company/CircleAlternativeContent'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { CircleEntranceBlock } from '@/page/content/circle/company/CircleEntranceBlock'
import { CircleHeader } from '@/page/content/circle/company/CircleHeader'
import { CircleTabContentList } from '@/page/content/circle/company/CircleTabContentList'
import { canBeSorted } from '@/page/content/circle/company/ContentTabsWithSort'
import { openCircleEditor } from '@/page/content/circle/company/openCircleEditor'
import { useCircleHeader } from '@/page/content/circle/company/useCircleHeader'
import { CircleTipsOnce } from '@/page/content/circle/item/CircleTipsOnce'
import { InCircle } from '@/page/content/circle/item/InCircle'
import { SubscribeNoticeCard } from '@/page/content/notice/badge/SubscribeNoticeCard'

interface Props {
  onScroll: (offset: number) => void
  onScrollBeginDrag: () => void
  goShare: () => void
  beforeTabCallback: (index: number) => void
  refreshPage: () => void
}

/**
 * The least height of `Content` keeps the last row at 480 or more while it holds only a loader or
 * a short tab.
 */
const { Ground, Natural, Content } = makeParts(tokens => ({
  Ground: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  /** As high as what it holds: within a highest height, one with `flex` has none on the device. */
  Natural: view({}),
  Content: view({ flex: 1, minHeight: 480, backgroundColor: tokens['bg-page'] }),
}))

/**
 * Rows are finished elements, so drawing one is handing it back. The element's own key serves as
 * the list's key: a row without one would become "null" and could clash with another.
 */
const drawRow = ({ item }: { item: ReactElement }) => item
const keyOfRow = ({ key }: ReactElement) => String(key)
/**
 * Position in `rows` of the row that sticks. It has to change if a row is ever put before the
 * header.
 */
const withHeader = [0]
const underOrders = { position: 'absolute', top: '100%', left: 12 } as const
const onGround = { backgroundColor: 'transparent' }

/** One list of three rows: the header with the tabs, which stays in sight, an offer, and the open tab. */
export const CompanyCircleView = observer(function CompanyCircleView(props: Props) {
  const circle = useCircle()
  const { isDark } = useTheme()
  useStatusBarStyle({ barLightStyle: !isDark })
  // Three parts work together: `onLayout` reports the size, `follow` takes the scroll events,
  // `style` goes to the animated wrapper. The measured view lies inside that wrapper, so its own
  // height is reported and not the one the wrapper is given.
  const header = useCircleHeader(circle)
  const { hideNormalContent, showSubscribeEntry, isOwnCompanyShown, pageConfig, getActiveTab, activeSort } = circle
  // False for an empty sort, no open tab, or a tab with a fixed order. The tip about sorting then
  // counts as covered, since there is no order to point at.
  const hasOrders = Boolean(activeSort && getActiveTab && canBeSorted(getActiveTab))

  // Made anew at each drawing so that the rows hold current props; the fixed keys let what is
  // mounted inside them keep its state.
  const rows = [
    <Ground key="header">
      <Animated.View style={header.style}>
        <Natural onLayout={header.onLayout}>
          <CircleHeader />
        </Natural>
      </Animated.View>
      {hideNormalContent || circle.tabs.length === 0 ? null : (
        <>
          <CircleEntranceBlock goShare={props.goShare} beforeTabCallback={props.beforeTabCallback} />
          <CircleTipsOnce
            id={circle.selectedWebcid}
            isCovered={circle.wishCardStore.showPublishWishModal || !hasOrders}
            tips="点这里，换一种顺序看帖子"
            position="topLeft"
            containerStyle={underOrders}
          />
        </>
      )}
    </Ground>,
    <Ground key="subscribe_entry">
      {showSubscribeEntry && isOwnCompanyShown ? (
        <SubscribeNoticeCard text="订阅圈子动态，第一时间知道同事在聊什么" onSubscribe={circle.subscribe} />
      ) : null}
    </Ground>,
    <Content key="list">
      <OpenTab refreshPage={props.refreshPage} />
    </Content>,
  ]
  // The list takes one scroll handler and two parties need it: the header gets the whole event,
  // the page only the vertical offset.
  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    header.follow(event)
    props.onScroll(event.nativeEvent.contentOffset.y)
  }
  return (
    <Ground>
      {pageConfig === 'second_page' ? <TitleBar title="同事圈" style={onGround} /> : null}
      <ExposureContainer exposureMode="scrollView">
        <KTFlatList
          listRef={circle.scrollViewRef as Ref<FlatList<ReactElement>>}
          isMainScrollView
          data={rows}
          keyExtractor={keyOfRow}
          renderItem={drawRow}
          stickyHeaderIndices={withHeader}
          scrollEventThrottle={16}
          onScroll={follow}
          onScrollBeginDrag={props.onScrollBeginDrag}
        />
      </ExposureContainer>
    </Ground>
  )
})

const OpenTab = observer(function OpenTab({ refreshPage }: Pick<Props, 'refreshPage'>) {
  const circle = useCircle()
  const { circleSwitching, pageStatus, pageErrorMsg, tabs, hideNormalContent, noAuth } = circle
  const page = usePageContext()
  // Keeps the same object until the page or the right changes, so readers of the context are not
  // drawn again for nothing. While it is unknown whether the member may publish, `noAuth` is false
  // and `has_authority` true. The hook must stay above the early returns.
  const context = useMemo(() => ({ ...page, has_authority: !noAuth }), [page, noAuth])
  // Has to come first: during a switch `pageStatus` may still say "success" from the circle just
  // left. The store empties `circleSwitching` when the load that counts ends, also when it fails.
  if (circleSwitching) return <FooterLoader status="loading" />
  if (pageStatus === 'loading') return <BlockLoader status="loading" loadingType="skeleton" />
  // A failure takes the whole row only when there are no tabs. With tabs at hand the code goes on
  // to the posts, so a failed reload does not wipe out what can be read.
  if (pageStatus === 'error' && tabs.length === 0)
    return <BlockLoader status="error" loaderErrorTitle={pageErrorMsg} onErrorClick={refreshPage} />
  if (hideNormalContent) return <CircleAlternativeContent refreshPage={refreshPage} />
  return (
    <InCircle
      webcid={circle.selectedWebcid}
      circle_type={5}
      from="company_circle"
      page_config={circle.pageConfig}
      publishGossip={chosen => openCircleEditor(circle, chosen)}
    >
      <PageContext value={context}>
        <CircleTabContentList />
      </PageContext>
    </InCircle>
  )
})
