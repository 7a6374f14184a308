/*
 * Shows the questions of the channel under a header made of a tip, an entrance card, ads and a
 * filter row, with a notice bubble floating near the bottom. The page creates one store, starts
 * its load in an effect and renders again from what it observes there. Broadcasts about published
 * posts and companies feed the same store, and their listeners end together with the page. With
 * questions at hand the header scrolls inside the list; without them it stands in a plain scroll
 * view above a loading, error or empty block.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { StatusLoader } from '@/components/loader/StatusLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { TipLine } from '@/components/tag/TipLine'
import { hearAll } from '@/core/events/broadcastOf'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { AdBannerSwiper } from '@/page/ad/AdBannerSwiper'
import { AskingChannelStore } from '@/page/content/asking/list/AskingChannelStore'
import { AskingEntrance } from '@/page/content/asking/list/AskingEntrance'
import { AskingFilterRow } from '@/page/content/asking/list/AskingFilterRow'
import { publishedQuestion } from '@/page/content/asking/list/publishedQuestion'
import { useNoticeBadge } from '@/page/content/asking/list/useNoticeBadge'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { FeedListActionTopTab } from '@/page/content/feed/list/feedListActions'
import { StoreFeedList, type StoreFeedListHandle } from '@/page/content/feed/list/StoreFeedList'
import { CompanyNoticeBubble } from '@/page/content/notice/company/CompanyNoticeBubble'
import { publishSucceeded } from '@/page/content/publish/publishListeners'
import { companySpaceConcern } from '@/page/network/followCompany'

const route = record({ noticeAB: text })

/** In this version the bubble lay over a button. */
const versionWithoutBubble = '6.1.87'

const { Body, Over } = makeParts(() => ({
  Body: view({ flex: 1 }),
  Over: view({ position: 'absolute', bottom: 32, right: 24, left: 24, pointerEvents: 'box-none' }),
}))

/** Questions to the people of all companies. */
const AskingChannelPage = observer(function AskingChannelPage() {
  const context = usePageContext()
  const { noticeAB } = useRoute(route)
  const badge = useNoticeBadge()
  // The function form builds the store on the first render only, so feeds and filter survive later
  // renders and the effect below keeps one store.
  const [store] = useState(() => new AskingChannelStore())
  const list = useRef<StoreFeedListHandle<FeedCardStore>>(null)

  useEffect(() => {
    store.onPrepareData()
    store.initData()
    return hearAll(
      store.listen(),
      publishSucceeded.hear(published => {
        const question = publishedQuestion(published)
        // The ref is read when the store calls this, not before. While there are no feeds the
        // ScrollView stands in for the list, the ref is null and the scroll is simply skipped.
        const showTop = () => list.current?.getFlatListRef()?.scrollToOffset({ offset: 0, animated: false })
        // Posts with another target, or without the question block, give undefined here and leave
        // the channel as it is.
        if (question) store.prependPublishTasks({ feeds: [question], showTop })
      }),
      companySpaceConcern.hear(() => store.getData(FeedListActionTopTab)),
      () => store.pages.close(),
    )
  }, [store])

  const { topEntry, adData, loading_status, loading_error_msg, filter_loading_status, mergedFeeds } = store
  // Tells a load after a change of filter from the first load: the small ring under the filter row
  // then takes the place of the large block.
  const isFiltering = filter_loading_status === 'loading'

  // The entrance also decides about the ads and the filter row: none of them shows until a first
  // page has brought topEntry. The store keeps the former one when a later reply has none, so the
  // row does not vanish while filtering.
  const top = (
    <>
      <TipLine label="【问员工】频道将在近期下线，全新问答会在【全部】频道中呈现" style={styles.apart} />
      {topEntry ? (
        <>
          <AskingEntrance entrance={topEntry} tab_dot={Boolean(badge?.tab_dot)} />
          <AdBannerSwiper adData={adData} />
          <AskingFilterRow store={store} />
          {isFiltering ? <StatusLoader status="fetching" imageStyle={styles.ring} style={styles.apart} /> : null}
        </>
      ) : null}
    </>
  )
  // A count of 0 hides the bubble just as a missing badge does. A count of 3 shows it, unless the
  // route carries noticeAB '1' or the version is the excluded one.
  const showsNotice = Boolean(badge?.count) && noticeAB !== '1' && context.auth_info.version !== versionWithoutBubble
  return (
    <Page pageTitle="问员工">
      <Body>
        {mergedFeeds.length > 0 ? (
          <StoreFeedList ref={list} dataStore={store} ListHeaderComponent={top} style={styles.ground} />
        ) : (
          <ScrollView contentContainerStyle={styles.whole}>
            {top}
            {isFiltering ? null : (
              <BlockLoader
                status={loading_status === 'error' || loading_status === 'loading' ? loading_status : 'empty'}
                loaderErrorTitle={loading_error_msg}
                emptyText={loading_error_msg || undefined}
                onErrorClick={() => store.retryInitData()}
              />
            )}
          </ScrollView>
        )}
        {badge && showsNotice ? (
          <Over>
            <CompanyNoticeBubble notice={badge} />
          </Over>
        ) : null}
      </Body>
    </Page>
  )
})

export default AskingChannelPage

const styles = StyleSheet.create({
  apart: { marginBottom: 12 },
  ring: { width: 15, height: 15 },
  whole: { flexGrow: 1 },
  ground: { backgroundColor: 'transparent' },
})
