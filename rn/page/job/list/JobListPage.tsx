/*
 * Puts the job list page together: filter row, paged list with an optional banner, filter sheet
 * and the request for skill tags. The filter store supplies the query, the jobs store loads by it,
 * and a change in the sheet starts the list anew. Independently of that, the tag listener collects
 * reasons to ask for skills, and the page takes them up when it appears.
 */
import { observer } from 'mobx-react-lite'
import { use, useEffect, useMemo, useRef, useState } from 'react'
import { View } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import { Page } from '@/components/page/Page'
import { AppConfig } from '@/core/config/AppConfig'
import { PageStateContext } from '@/core/page/PageStateContext'
import { readAs, record } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { uniqueId } from '@/core/util/uniqueId'
import { JobListCard } from '@/page/job/card/JobListCard'
import { JobFilterModalStore } from '@/page/job/filter/JobFilterModalStore'
import { JobFilterOptionModal } from '@/page/job/filter/JobFilterOptionModal'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { getLatestWorkExp, hasFewTags } from '@/page/job/latestWorkExp'
import { FilteredJobsStore } from '@/page/job/list/FilteredJobsStore'
import { type JobBanner, JobListBannerCard, jobBanner } from '@/page/job/list/JobListBannerCard'
import { JobListFilters } from '@/page/job/list/JobListFilters'
import { LatestWorkExpTagDialog } from '@/page/job/list/LatestWorkExpTagDialog'
import { useTagDialogListener } from '@/page/job/list/LatestWorkExpTagDialogListener'
import { serverPaths } from '@/page/job/serverPaths'

/**
 * Prefers ejid over id, as the store does in its own `keyOf`; the list needs text, hence the
 * conversion.
 */
const keyOf = ({ ejid, id }: JobCardRecord) => String(ejid ?? id)

const getBanner = () =>
  kel_get(serverPaths.tabBanner, null, AppConfig.node)
    .then(readAs(record({ banner: jobBanner })))
    .then(({ banner }) => banner)

/** All jobs, by what the member asks of them. */
const JobListPage = observer(function JobListPage() {
  // Made once, so the cards of this page share one id for as long as it is mounted.
  const [sid] = useState(uniqueId)
  const [filter] = useState(() => new JobFilterModalStore())
  // The function is passed without its object and the store calls it as its own `getQuery`, so it
  // must not depend on `this` being the filter at the call.
  const [store] = useState(() => new FilteredJobsStore(filter.getSearchQuery))
  const modal = useRef<OverlayHandle>(null)
  // `open` starts the first load and answers the cleanup, which React runs on unmount.
  useEffect(() => store.open(), [store])
  const isLoading = store.loaderStatus === 'loading'
  useEffect(() => {
    // Runs again whenever loading starts or ends, so options still missing are asked for with the
    // next load from the start.
    if (isLoading && !filter.isLoaded) filter.setOptions()
  }, [filter, isLoading])

  const [banner, setBanner] = useState<JobBanner>()
  // The banner is an extra: if it fails, the list simply goes without it.
  useEffect(() => void getBanner().then(setBanner, () => {}), [])

  // After tags were changed from the dialog, the listener calls this refresh with a short delay.
  const tags = useTagDialogListener(store.pages.refresh)
  const [asksForTags, askForTags] = useState(false)
  const { appearKey } = use(PageStateContext)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time the page is in front again
  useEffect(() => {
    // Taking the reason clears it, so one reason leads to at most one question. It is used up even
    // when the latest job already has three tags and no dialog follows.
    if (tags.takeReason()) getLatestWorkExp().then(exp => exp && hasFewTags(exp) && askForTags(true))
  }, [tags, appearKey])

  // Neither dependency changes while the page lives, so rows get the same function and a redraw of
  // the page gives the list no new one.
  const renderJob = useMemo(
    () =>
      ({ item, index }: { item: JobCardRecord; index: number }) => (
        <JobListCard value={item} cardIndex={index} sid={sid} showFeedbackEntrance getSlides={store.getSlides} />
      ),
    [sid, store],
  )
  return (
    <Page pageTitle="职位">
      <JobListFilters filter={filter} jobs={store} openModal={() => modal.current?.show()} />
      <PagedFlatList
        pages={store.pages.of(store.jobs)}
        keyExtractor={keyOf}
        renderItem={renderJob}
        ListHeaderComponent={banner?.title ? <Banner banner={banner} /> : null}
        contentContainerStyle={room}
        emptyText="没有符合条件的职位，换个条件试试"
        footerText="没有更多职位了"
      />
      <JobFilterOptionModal ref={modal} dataStore={filter} onChange={store.startAnew} />
      {asksForTags ? <LatestWorkExpTagDialog onHide={() => askForTags(false)} /> : null}
    </Page>
  )
})

/**
 * Mounted once a title has arrived, so the card records its showing with real data.
 */
const Banner = ({ banner }: { banner: JobBanner }) => (
  <View style={aboveJobs}>
    <JobListBannerCard data={banner} pos="list" />
  </View>
)

const aboveJobs = { marginBottom: 8 }
const room = { paddingTop: 8 }

export default JobListPage
