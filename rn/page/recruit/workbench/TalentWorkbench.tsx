/*
 * Draws one tab of the recruiter's workbench as a single list in which tabs, notices, an ad and
 * the last-seen line are rows among the people. The data and its loading live in `WorkbenchStore`;
 * as an observer the component renders again when store fields it read change. `workbenchRows`
 * turns them into rows, and `renderRow` picks a component for each. The surrounding providers give
 * the cards the facts, tracking data and dialogs they share. While the first load runs or has
 * failed, a loader stands in for everything.
 */
import { observer } from 'mobx-react-lite'
import { type ComponentProps, useCallback, useMemo, useRef } from 'react'
import type { FlatList, ListRenderItemInfo } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { AdBannerCard } from '@/page/ad/AdBannerCard'
import { showTalentGroupDialog } from '@/page/recruit/bank/showTalentGroupDialog'
import { TalentListProvider } from '@/page/recruit/contact/TalentListProvider'
import { pingWithSeat } from '@/page/recruit/contact/talentRecords'
import { useRecentDynamics } from '@/page/recruit/contact/useRecentDynamics'
import { openPublishJobForm } from '@/page/recruit/openPublishJobForm'
import { ApplicantResumeCard } from '@/page/recruit/resume/ApplicantResumeCard'
import { getNewCommonPingData } from '@/page/recruit/resume/getNewCommonPingData'
import { NotFitProvider } from '@/page/recruit/resume/NotFitProvider'
import { APPLY_TAB_KEY, INAPPROPRIATE_TAB, TAB } from '@/page/recruit/talent/applicantTabs'
import { changeTalent } from '@/page/recruit/talent/followTalents'
import { PingScenes } from '@/page/recruit/talent/PingScenes'
import { talentKey } from '@/page/recruit/talent/TalentItem'
import type { TalentListFacts } from '@/page/recruit/talent/TalentListContext'
import { LastSeenLine } from '@/page/recruit/workbench/LastSeenLine'
import { RecommendedNotice } from '@/page/recruit/workbench/RecommendedNotice'
import { WorkbenchEmpty } from '@/page/recruit/workbench/WorkbenchEmpty'
import { WorkbenchNotices } from '@/page/recruit/workbench/WorkbenchNotices'
import { size, type WorkbenchStore } from '@/page/recruit/workbench/WorkbenchStore'
import { WorkbenchTabHeader } from '@/page/recruit/workbench/WorkbenchTabHeader'
import { WorkbenchTop } from '@/page/recruit/workbench/WorkbenchTop'
import { VISITOR_TYPE } from '@/page/recruit/workbench/workbenchLists'
import { leastHeight, type Row, workbenchRows } from '@/page/recruit/workbench/workbenchRows'

/** What the tab tells all its lists. */
type TabFact = 'communicateNowCommercializeSwitch' | 'jumpMemberCenterFr' | 'showMatchTags' | 'initFrom'

/**
 * Besides the props used here, the picked facts are passed on unread to `TalentListProvider`.
 */
interface Props extends Pick<TalentListFacts, TabFact> {
  store: WorkbenchStore
  /** The ads of the tab. */
  bannerData?: ComponentProps<typeof AdBannerCard>['data']
  /** Opens the way to a new position. It learns where the recruiter was. */
  openJdPublishment?: (source: string) => void
  /** A false answer keeps talent search closed. */
  guardRecruitSearch?: () => boolean
}

const { Frame } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
}))

const scenes = {
  [TAB.APPLY]: PingScenes.workbenchApply,
  [TAB.RECOMMEND]: PingScenes.workbenchRecommend,
  [TAB.INTERACTIVE]: PingScenes.workbenchInteraction,
}

/**
 * Names of the applicant lists for tracking. A list without an entry is reported as `pending`.
 */
const statuses: Record<number, string | undefined> = {
  [APPLY_TAB_KEY.chat]: 'pass',
  [APPLY_TAB_KEY.inappropriate]: 'not_suitable',
}

/** What the records of a tab's cards have in common. */
function pingDataOf({ selectTab, filter, positionTotal }: WorkbenchStore) {
  // Without an `rtype` the lookup uses 0. The chat list gives `pass`, the unsuitable one
  // `not_suitable`.
  if (selectTab === TAB.APPLY) return { status: statuses[filter.rtype ?? 0] ?? 'pending' }
  // Without a position others are recommended all the same.
  return selectTab === TAB.INTERACTIVE ? {} : { have_job: Number(positionTotal > 0) }
}

/**
 * Special rows are plain strings and serve as their own keys, so each may occur only once in a
 * list. People get the key of their talent.
 */
const keyOf = (row: Row) => (typeof row === 'string' ? row : talentKey(row))
/**
 * Sticky indices count the list header as 0, so 1 is the first data row, and `workbenchRows` has
 * to put the tabs there. `scrollToIndex` counts data rows alone, which is why `showFirst` uses 0
 * for the same row.
 */
const underTop = [1]

/** The people of a recruiter's positions. */
export const TalentWorkbench = observer(function TalentWorkbench({
  store,
  bannerData,
  openJdPublishment,
  guardRecruitSearch,
  ...facts
}: Props) {
  const page = usePageContext()
  const list = useRef<FlatList<Row>>(null)
  const { showMoves, sheet } = useRecentDynamics()
  // Reading the fields during render is what subscribes the observer to them. A `loadMoreStatus`
  // of `success` means the next page may be fetched: only then does reaching the end load more,
  // and the footer shows it as `idle`.
  const { selectTab, selectPosition, dataList, last_viewed, pages, filter, tips, loaderStatus, loadMoreStatus } = store
  // An unset tab is treated as the recommended one in the tracking and on the cards.
  const fr = selectTab || TAB.RECOMMEND
  // On the interactive tab any other type, or none, counts as the list of people who can be
  // written to. Other tabs have no `subFr` at all.
  const isVisitors = filter.job_application_type === VISITOR_TYPE
  const subFr = fr === TAB.INTERACTIVE ? INAPPROPRIATE_TAB[isVisitors ? 'VISITOR' : 'CANCHAT'] : undefined

  const publish = useEffectEvent((source: string) => {
    // A handler from the owner replaces the usual form entirely. In both cases `source` tells
    // where the recruiter came from.
    if (openJdPublishment) openJdPublishment(source)
    else openPublishJobForm(page, 'publish_v2', { fr: source })
  })
  const searchBarClickCallback = useTapOnce(() => {
    // Only an exact `false` stops here; a missing guard or an undefined answer goes on. The check
    // comes before the tracking, so a refused tap is not recorded as a search.
    if (guardRecruitSearch?.() === false) return
    pingWithSeat('recuiter_searchbar_click', {})
    openSchemaThrottle(page, screenRoute('JobTalentSearch', { searchValue: '', show_result: 1 }))
  })

  const pingData = pingDataOf(store)
  const hasAd = Boolean(bannerData?.ad_list?.length)
  // The dependencies are compared by identity, so the rows are rebuilt when the store hands over
  // another array, not when a field within one person changes.
  const rows = useMemo(() => workbenchRows({ dataList, hasAd, last_viewed }), [dataList, hasAd, last_viewed])
  // Under the pinned tabs the new rows begin at their top.
  const showFirst = useEffectEvent(() => list.current?.scrollToIndex({ index: 0, animated: false }))
  // Kept stable so the list is not given a new renderer at each render. `publish` and `showFirst`
  // are absent from the dependencies, which relies on `useEffectEvent` calling their newest
  // version.
  const renderRow = useCallback(
    ({ item: row }: ListRenderItemInfo<Row>) => {
      // The string rows must be handled before the card below, which takes whatever is left as a
      // person. A new kind of special row needs its own branch here.
      if (row === 'tabs') return <WorkbenchTabHeader store={store} onChoose={showFirst} />
      if (row === 'notices') {
        return <WorkbenchNotices store={store} search={searchBarClickCallback} publish={publish} />
      }
      if (row === 'ad') return <AdBannerCard data={bannerData} sidesWidth={24} viewStyle={underAd} />
      if (row === 'lastSeen') return <LastSeenLine />
      return (
        <ApplicantResumeCard
          item={row}
          fr={fr}
          subFr={subFr}
          size={size}
          updateReadStatus={store.updateReadStatus}
          onShowMoves={showMoves}
        />
      )
    },
    [store, bannerData, fr, subFr, showMoves, searchBarClickCallback],
  )

  // This return has to stay below all hooks, since React needs the same hooks in every render. It
  // replaces the tabs as well, so after a failure the way on is the retry through `pages.load`.
  if (loaderStatus === 'loading' || loaderStatus === 'error') {
    return (
      <Frame>
        <BlockLoader status={loaderStatus} loaderErrorTitle={store.loaderErrorMsg} onErrorClick={pages.load} />
      </Frame>
    )
  }
  // `talents` is a function, so whoever calls it gets the store's list of that moment and not the
  // one of this render. The group dialog likewise looks up `store.dataList` when a group is
  // chosen, and changes the person with the same `uid` there.
  return (
    <TalentListProvider
      talents={() => store.dataList}
      pingScene={scenes[fr]}
      fr={fr}
      sid={store.sid}
      position={selectPosition}
      pingData={pingData}
      talentBankFeature
      {...facts}
      openGroups={talent =>
        showTalentGroupDialog(talent, group_name => changeTalent(store.dataList, talent.uid, { group_name }), {
          widgetParams: getNewCommonPingData(talent, { position: selectPosition, pingData, fr }),
        })
      }
    >
      <NotFitProvider>
        <Frame>
          <ExposureContainer exposureMode="virtualList">
            <KTFlatList
              listRef={list}
              data={rows}
              keyExtractor={keyOf}
              renderItem={renderRow}
              leastHeight={leastHeight}
              isMainScrollView
              stickyHeaderIndices={underTop}
              ListHeaderComponent={<WorkbenchTop search={searchBarClickCallback} publish={publish} />}
              refreshing={pages.refreshing}
              refreshTips={store.refreshTip}
              onRefresh={store.refresh}
              onEndReachedThreshold={0.5}
              onEndReached={() => {
                // What has failed waits for a tap.
                if (loadMoreStatus === 'success') pages.loadMore()
              }}
              ListFooterComponent={
                dataList.length === 0 ? (
                  <WorkbenchEmpty store={store} search={searchBarClickCallback} publish={publish} />
                ) : (
                  <FooterLoader
                    status={loadMoreStatus === 'success' ? 'idle' : loadMoreStatus}
                    errorText={`${store.loaderErrorMsg}，点击重试`}
                    onErrorClick={pages.loadMore}
                    wrapperStyle={foot}
                  />
                )
              }
            />
          </ExposureContainer>
          {selectTab === TAB.RECOMMEND ? <RecommendedNotice count={tips.showRecomendNumber} /> : null}
        </Frame>
        {sheet}
      </NotFitProvider>
    </TalentListProvider>
  )
})

/**
 * Styles outside the component stay the same objects between renders, so they give the children no
 * new props.
 */
const underAd = { marginBottom: 12 }
/**
 * Reserves room below the last person, so the footer keeps at least this height whatever its
 * status.
 */
const foot = { minHeight: 152 }
