/*
 * Puts four lists of the member's own content into tabs, under a bar with what the member may
 * spend. Two requests run apart: the tabs wait for the first tab to be known, while the bar
 * appears once its own data is there. Each change of tab is saved, and a spent pack makes the bar
 * ask again.
 */
import { useMemo, useState } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useRecord } from '@/core/list/useRecord'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { getEquity } from '@/page/content/creator/api/ownContentApi'
import { OwnContentList } from '@/page/content/creator/content/OwnContentList'
import { askArticles, askFeeds, askGossips, askJobAnswers } from '@/page/content/creator/content/ownContent'
import { TabPage } from '@/page/content/creator/content/TabPage'
import { readAnswer } from '@/page/content/creator/readAnswer'
import { CreatorContentStorage } from '@/page/content/creator/spread/CreatorContentStorage'
import { publishBar } from '@/page/content/creator/spread/PublishBar'
import { PublishBarRows } from '@/page/content/creator/spread/PublishBarRows'
import { packSpent } from '@/page/content/creator/spread/TrafficPacks'
import { SmallFeedCardMap } from '@/page/content/feed/cards/maps/SmallFeedCardMap'
import { useShareAnswers } from '@/page/content/feed/useShareAnswers'

const route = record({ tab: text })

/**
 * The record wraps the bar in `data`, which is why the page reads `bar.data.data`: the first is
 * the answer, the second the bar in it.
 */
const getPublishBar = () => getEquity().then(readAnswer(record({ data: publishBar })))

async function askFirstTab(named?: string) {
  if (!named) return { tab: await CreatorContentStorage.getLastTab() }
  // The route gives text: '2' opens tab 2, and what is no number becomes NaN and then 0. '0' is
  // not empty, so it counts as named and wins over the saved tab.
  const tab = Number(named) || 0
  // Not awaited, so the page need not wait for the storage before it opens.
  CreatorContentStorage.saveLastTab(tab)
  return { tab }
}

const lists = { feedCardMap: SmallFeedCardMap, extraFeedInfo: { tab: 'creator_content' } }

/** All that the member has written, by kind. It opens on the kind that its route names, or the one that was last seen. */
export default function CreatorContent() {
  const context = usePageContext()
  const { tab } = useRoute(route)
  // The tab comes wrapped in an object, so the check of `first.data` below also passes for tab 0.
  const first = useRecord({ fetcher: askFirstTab, filter: tab })
  const bar = useRecord({ fetcher: getPublishBar })
  const [hasSeenPacks, setSeenPacks] = useState(false)
  useShareAnswers()
  useBroadcast(packSpent, bar.retry)
  // Made once for the member of the first render, so the list of articles gets the same function
  // each time.
  const [ask] = useState(() => askArticles(context.auth_info.u))

  // Lets a component further down clear the red point through the context. That sets local state,
  // which overrides `show_red_point` without another request. The memo keeps the context value the
  // same between renders, so its readers are not drawn again for nothing.
  const appContext = useMemo(() => ({ ...context, removeEquityRedPoint: () => setSeenPacks(true) }), [context])
  // Tabs are saved by their place, 0 to 3. Another order would make a saved number, or one in a
  // route, open a different list.
  return (
    <Page pageTitle="我的内容" appContext={appContext}>
      {bar.data?.data ? (
        <PublishBarRows data={hasSeenPacks ? { ...bar.data.data, show_red_point: false } : bar.data.data} />
      ) : null}
      {first.data ? (
        <ScrollableTabView initialPage={first.data.tab} onChangeTab={({ i }) => CreatorContentStorage.saveLastTab(i)}>
          <TabPage tabLabel="动态">
            <OwnContentList {...lists} ask={askFeeds} emptyText="还没有发布动态" />
          </TabPage>
          <TabPage tabLabel="匿名动态">
            <OwnContentList {...lists} ask={askGossips} emptyText="还没有发布匿名动态" />
          </TabPage>
          <TabPage tabLabel="职问">
            <OwnContentList {...lists} ask={askJobAnswers} emptyText="还没有参与职问" />
          </TabPage>
          <TabPage tabLabel="文章">
            <OwnContentList {...lists} ask={ask} emptyText="还没有发布文章" />
          </TabPage>
        </ScrollableTabView>
      ) : (
        <BlockLoader status="loading" />
      )}
    </Page>
  )
}
