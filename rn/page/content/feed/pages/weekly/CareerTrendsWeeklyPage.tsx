/*
 * Shows the weekly report of what friends did, with a title bar, a summary line and a list of
 * cards. The page makes one store from its route, loads it on mount and passes a successful reply
 * on to the subscription hook, which decides under which card the offer stands. A tap on a card
 * goes back to that hook with the index of the card and can move the offer. The loading state of
 * the store decides which of loader, list or expired notice is drawn.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { pt } from '@/components/scale/base375'
import { calcBarHeight } from '@/components/scale/design750'
import { readRoute } from '@/core/config/routeFields'
import { hearAll } from '@/core/events/broadcastOf'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { StoreFeedList } from '@/page/content/feed/list/StoreFeedList'
import { useWeeklySubscription } from '@/page/content/feed/pages/weekly/useWeeklySubscription'
import { WeeklyCard } from '@/page/content/feed/pages/weekly/WeeklyCard'
import { WeeklyReportStore } from '@/page/content/feed/pages/weekly/WeeklyReportStore'
import { WeeklySubscribeCard } from '@/page/content/feed/pages/weekly/WeeklySubscribeCard'
import { WeeklyTitleBar } from '@/page/content/feed/pages/weekly/WeeklyTitleBar'
import ground from '@/resource/network/guide/ground.png'
import { WeeklyReportHeaderStyles } from '@/styles/profile/WeeklyReportHeaderStyles'

const route = record({ tab: words, date: words })

const { HeaderImageBackground } = WeeklyReportHeaderStyles
const { Frame, Summary, Gap } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Summary: text({ margin: 16, fontSize: 20, lineHeight: 30, fontWeight: '600', color: tokens['common-primary'] }),
  Gap: view({ height: 12 }),
}))

/**
 * Defined outside the component, so the cards get the same object at each render.
 */
const itemProps = { isV6: true, isAlign: true, isFromFriendFeed: true }
/** The picture begins at the edge of the screen. */
const underStatusBar = { height: pt(233) + calcBarHeight(), marginTop: 0 }
/**
 * Lets the header picture show through behind the list.
 */
const seeThrough = { backgroundColor: 'transparent' }

/** What the member's friends did in a week. */
const CareerTrendsWeeklyPage = observer(function CareerTrendsWeeklyPage() {
  const context = usePageContext()
  // Tab and date are put into the store before the first load, because each request adds them to
  // its query. They are read once, when the page opens.
  const [store] = useState(() => {
    const report = new WeeklyReportStore()
    const { tab, date } = readRoute(context.req, route)
    report.initStore({ tab, date, context })
    return report
  })
  const subscription = useWeeklySubscription()
  const { subscribeShowUnderIndex, subscribeWeeklyOnCard, deriveToSubScribeState } = subscription
  // Serves the first load and the retry alike. A failed load gives no report, and then the
  // subscription state is left as it is.
  const load = useEffectEvent(async () => {
    const report = await store.initDataIfNeed()
    if (report) deriveToSubScribeState(report)
  })
  // The cleanup ends the listening and closes the store, so that a reply still under way no longer
  // shows a toast or tracks a view.
  useEffect(() => {
    load()
    return hearAll(store.listen(), store.close)
  }, [store])

  // Both handlers are wrapped because renderItem leaves them out of its dependencies and would
  // otherwise hold on to those of an earlier render.
  const subscribe = useEffectEvent(subscribeWeeklyOnCard)
  const clickWeeklyCard = useEffectEvent(subscription.clickWeeklyCard)
  // Gets a new identity when the offer moves to another index, which is when the cards have to be
  // drawn again. With an index of 2 the offer follows the third card.
  const renderItem = useCallback(
    ({ item, index }: { item: FeedCardStore; index: number }) => (
      <>
        <WeeklyCard
          dataStore={item}
          idx={index}
          itemProps={itemProps}
          onClickCardAnyWhere={() => clickWeeklyCard(index)}
        />
        {index === subscribeShowUnderIndex ? <WeeklySubscribeCard subscribeWeeklyOnCard={subscribe} /> : null}
      </>
    ),
    [subscribeShowUnderIndex],
  )

  const { loading_status, loading_error_msg, result, feeds } = store
  // There is no result before the first reply, hence the empty objects.
  const { header_field, body_field, isvalid } = result ?? {}
  const { change, friend_num } = body_field ?? {}
  // The store starts with an empty status, which has to look like loading and not like a blank
  // page.
  const status = loading_status === 'fetching' || loading_status === '' ? 'loading' : loading_status
  // A success without cards is an expired report and gets its own notice, as the first loader has
  // nothing to say in that state. Until a load succeeds the title bar is told isvalid 0, the same
  // as for an expired report. The summary needs both numbers: 8 friends and 6 changes give a line,
  // while a 0 or a missing number gives none.
  return (
    <Frame>
      <HeaderImageBackground source={ground} style={underStatusBar} />
      <WeeklyTitleBar title={header_field?.title} isvalid={status === 'success' ? isvalid : 0} {...subscription} />
      <BlockLoader
        status={status}
        loaderErrorTitle={loading_error_msg}
        emptyText={loading_error_msg}
        onErrorClick={load}
      />
      {status === 'success' && feeds.length > 0 ? (
        <StoreFeedList
          dataStore={store}
          renderItem={renderItem}
          itemProps={itemProps}
          showEmptyMore
          style={seeThrough}
          ItemSeparatorComponent={Gap}
          ListHeaderComponent={
            change && friend_num ? <Summary>{`${friend_num} 位好友中，\n${change} 位有了新变化`}</Summary> : null
          }
        />
      ) : null}
      {status === 'success' && feeds.length === 0 ? (
        <BlockLoader status="empty" emptyText="这份周报已经看不到了" />
      ) : null}
    </Frame>
  )
})

export default CareerTrendsWeeklyPage
