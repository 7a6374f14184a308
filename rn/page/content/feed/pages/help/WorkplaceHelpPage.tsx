/*
 * Opens one theme's help page: a head and its numbers scroll above a list of posts, while a title
 * bar, the rules and, if the theme asks for it, a second copy of the numbers lie over them. The
 * store brings posts and theme together with the first page, and the page renders from its
 * `configData`. Scrolling goes another way: each offset is written into one animated value and
 * handed to the title bar through its ref. A pull refreshes the store and then resets the list's
 * footer.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useRef, useState } from 'react'
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarHandle } from '@/components/bar/FadingTitleBarProps'
import { PullRefreshList, type PullRefreshListHandle } from '@/components/list/PullRefreshList'
import type { PullRefresh } from '@/components/list/usePullRefresh'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { useTheme } from '@/components/theme/useTheme'
import { readRoute } from '@/core/config/routeFields'
import { hearAll } from '@/core/events/broadcastOf'
import { addTopTabListener } from '@/core/events/hostListeners'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { FeedCardHost } from '@/page/content/feed/cards/host/FeedCardHost'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { FeedListWithLoader } from '@/page/content/feed/list/FeedListWithLoader'
import { FeedListActionTopTab } from '@/page/content/feed/list/feedListActions'
import type { StoreFeedListHandle } from '@/page/content/feed/list/StoreFeedList'
import { AskButton } from '@/page/content/feed/pages/help/AskButton'
import { HelpHead } from '@/page/content/feed/pages/help/HelpHead'
import { HelpRules } from '@/page/content/feed/pages/help/HelpRules'
import { HelpStats } from '@/page/content/feed/pages/help/HelpStats'
import { PinnedStats, pinnedFrom } from '@/page/content/feed/pages/help/PinnedStats'
import { WorkplaceHelpStore } from '@/page/content/feed/pages/help/WorkplaceHelpStore'
import { cardInset } from '@/page/post/cardInset'
import { RuleBarParts } from '@/styles/content/RuleBarParts'

const route = record({ mid: text, fr: text })

/**
 * `pinnedFrom` is one term of the top margin of `Stats`, so raising it by 10 also moves the
 * numbers in the list down by 10. The two copies then still meet at the moment the pinned one
 * takes over.
 */
const { Frame, Stats, Gap } = makeParts(() => ({
  Frame: view({ flex: 1 }),
  // Scrolled by `pinnedFrom`, they are where the pinned ones appear. The list begins over the lower part of the head.
  Stats: view({ marginTop: STATUS_BAR_HEIGHT + 44 + 14 + pinnedFrom - 210, marginBottom: 12 }),
  Gap: view({ height: 8 }),
}))

/** Its cards are of many kinds, which would begin in different places. */
const card = { marginTop: cardInset, paddingLeft: cardInset, paddingRight: cardInset, paddingBottom: 4 }
const bold = { fontWeight: 'bold' } as const

/**
 * The gap depends on the card above it alone: after a card whose style is not supported there is
 * none, so such an entry leaves no empty band between its neighbours.
 */
const CardGap = ({ leadingItem }: { leadingItem?: FeedCardStore }) =>
  FeedCardHost.isSupportStyle(leadingItem?.data) ? <Gap /> : null

/**
 * `onPrepareData` has to run before the first refresh, because `onRefreshData` reads the `mid` it
 * keeps and sends it with both the posts and the theme request.
 */
function openStore(req: PageContextValue['req']) {
  const { mid, fr } = readRoute(req, route)
  const store = new WorkplaceHelpStore()
  store.onPrepareData(mid)
  store.setRequestExtra({ fr })
  return store
}

/** Questions from work, and who knows an answer: the posts of one theme. */
const WorkplaceHelpPage = observer(function WorkplaceHelpPage() {
  const { req, react_id } = usePageContext()
  // Built once for each mounting. A later change of `req` does not open another theme, and `store`
  // stays the same object for the effect and the callbacks below.
  const [store] = useState(() => openStore(req))
  const [animateScrollY] = useState(() => new Animated.Value(0))
  const titleBar = useRef<FadingTitleBarHandle>(null)
  const page = useRef<PullRefreshListHandle<string>>(null)
  // The inner list of posts, whereas `page` is the outer list that scrolls and is pulled.
  const list = useRef<StoreFeedListHandle<FeedCardStore>>(null)
  const { isDark, tokens } = useTheme()

  // What is returned is the effect's cleanup, so both the store's listeners and the tab listener
  // end with the page, or when `react_id` changes.
  useEffect(() => {
    const onClickTopTab = () => page.current?.onForceRefresh(FeedListActionTopTab)
    return hearAll(store.listen(), addTopTabListener({ react_id, onClickTopTab }).remove)
  }, [store, react_id])

  // Runs very often while scrolling, so it sets no React state: the value and the ref move the
  // head, the bars and the rules without rendering the page again.
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset
    animateScrollY.setValue(y)
    titleBar.current?.updateByScrollY(y)
  }
  // `done` gets its tip only after the store has answered. The footer is reset last, since a list
  // that had reached its end may have more to load after a refresh.
  const refresh: PullRefresh = async (action, done) => {
    done({ refreshTip: await store.pages.refresh(action) })
    list.current?.scrollView?.loadMoreView.resetLoadMoreStatus()
  }

  const { page_tab: scene, configData } = store
  // `configData` is an empty object until the first page arrives, so at first there is no ask
  // button and no pinned copy of the numbers.
  const { bg_color, btn_url, rank_bar, rules, stats } = configData
  // The theme's colour counts in light mode only. In dark mode, or when the theme names none, the
  // page colour of the tokens is used.
  const ground = { backgroundColor: (!isDark && bg_color) || tokens['bg-page'] }
  // Kept between renders so that the cards get the same object until the scene or the ask link
  // changes.
  const itemProps = useMemo(
    () => ({
      ...{ scene, isV6: true, marginHorizontal: cardInset, style: card, showAskBtn: Boolean(btn_url) },
      operateView: btn_url ? <AskButton url={btn_url} /> : undefined,
    }),
    [scene, btn_url],
  )
  // The outer list has just one row, which holds all posts. Its key contains the scene, so when
  // the theme brings another `page_tab` the row gets a new key.
  const renderFeeds = () => (
    <FeedListWithLoader
      ref={list}
      dataStore={store}
      itemProps={itemProps}
      listProps={{ scene }}
      ItemSeparatorComponent={CardGap}
      useFeedHomeLoading
      showEmptyMore
      style={ground}
    />
  )

  // The title bar, pinned numbers and rules come after the scrolling container, as its siblings:
  // they are drawn over it and do not scroll along.
  return (
    <Frame style={ground}>
      <ExposureContainer exposureMode="scrollView">
        <PullRefreshList
          ref={page}
          data={[`feedList${scene}`]}
          keyExtractor={String}
          renderItem={renderFeeds}
          ListHeaderComponent={
            <>
              <HelpHead {...configData} animateScrollY={animateScrollY} />
              <Stats>
                <HelpStats stats={stats} />
              </Stats>
            </>
          }
          isMainScrollView
          scrollEventThrottle={3}
          showsVerticalScrollIndicator={false}
          onScroll={handleScroll}
          canPullRefresh={store.enable_pull_refresh}
          onPullRefreshData={refresh}
        />
      </ExposureContainer>
      <RuleBarParts.Title>
        <FadingTitleBar
          ref={titleBar}
          title="职场帮帮忙"
          leftIconColor="black"
          style={bold}
          transparentStatusBarBg
          fullMode
          useSetNativeProps
          immerseMode
        />
      </RuleBarParts.Title>
      {rank_bar === '1' ? (
        <PinnedStats animateScrollY={animateScrollY}>
          <HelpStats stats={stats} />
        </PinnedStats>
      ) : null}
      <HelpRules rules={rules} animateScrollY={animateScrollY} />
    </Frame>
  )
})

export default WorkplaceHelpPage
