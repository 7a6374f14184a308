/*
 * Puts together what stands above the job filters: search bar, applicant card, banners,
 * opportunities card and tag card. It observes the tab, reads the application answer and the
 * header store from it, and passes their data down as props. Until the tab has loaded, it draws
 * what the store already holds and uses placeholders where that is empty. Changes travel back
 * through the store's own methods, while saving tags refreshes the list.
 */
import { isEmptyObject } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { type RefObject, useState } from 'react'
import { View } from 'react-native'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { loadLater } from '@/core/util/loadLater'
import { useTapOnce } from '@/core/util/useTapOnce'
import { atLeast } from '@/core/variables/uiVersion'
import { CarouselSearchBar } from '@/page/job/CarouselSearchBar'
import { ApplicantTab } from '@/page/job/home/header/ApplicantTab'
import { McEntrance } from '@/page/job/home/header/McEntrance'
import { TabBanner } from '@/page/job/home/header/TabBanner'
import type { JobTab } from '@/page/job/home/JobTab'
import { JobListBannerCard, jobBanner } from '@/page/job/list/JobListBannerCard'
import { JobIndexBuyExpBanner } from '@/page/member/JobIndexBuyExpBanner'

const TagCardRow = loadLater(() => import('@/page/job/home/guide/TagCardRow'))

interface Props {
  tab: JobTab
  /** The ways to the member's own, which a guide of the host points at. */
  galleryRef: RefObject<View | null>
  isShowPositionsReminder: boolean
  showAiResumeBadge: boolean
  /** New jobs that were pushed for the subscription. */
  push_state_count: number
}

/**
 * A test and not a result: it is called with the page's version at each render.
 */
const hasSearchBar = atLeast('5.1.88')

/** What stands above the filters of the job tab. */
export const JobTabHeader = observer(function JobTabHeader(props: Props) {
  const { tab, galleryRef, isShowPositionsReminder, showAiResumeBadge, push_state_count } = props
  const page = usePageContext()
  const { application, header, isLoaded, ping } = tab
  // updateGalleryEntrance and setHuntingData are later handed on without their object, as is the
  // list's refresh, so they must work when called unbound.
  const { galleryEntrances, mc_entrance_config, huntingData, uinfo } = header
  // The flag is half of the condition for the mark. The other half compares application with
  // seenIn by identity, so a new answer object with the flag set brings the mark back.
  const { searchKeywords = [], showRecentJobsContactNew = false } = application
  // The mark goes with the answer that it came with.
  const [seenIn, setSeenIn] = useState<object>()

  const search = useTapOnce((hint?: string) => {
    ping('job_index_search_click', { value: hint })
    openSchemaThrottle(page, screenRoute('BigSearchMain', { from: 'job_index', frm_tab: 'job', placeholder: hint }))
  })
  // Before loading ends, one missing part is enough to wait: stored huntingData with empty
  // galleryEntrances gives true. Once loaded this is false even if both are empty.
  const isWaiting = !isLoaded && (isEmptyObject(huntingData) || isEmptyObject(galleryEntrances))
  const entryCard = jobBanner(tab.recruiterBannerData)
  // The fallback is needed because TabBanner and the check below read banner.title directly.
  const banner = jobBanner(tab.banner) ?? {}
  // An empty mc_entrance_config means a placeholder card before loading ends and no card
  // afterwards. JobIndexBuyExpBanner needs a banner without a title, so it never stands beside
  // TabBanner's card. If the member closes a banner that has a title, neither shows, because the
  // title is still there.
  return (
    <View style={ends}>
      {hasSearchBar(page.auth_info.version) ? (
        <CarouselSearchBar
          isUIV6
          text="搜索感兴趣的职位"
          searchBarText="搜高薪"
          textList={searchKeywords}
          carousel={searchKeywords.length > 0}
          options={rolling}
          clickCallback={search}
          outStyle={aside}
        />
      ) : null}
      <ApplicantTab
        style={below}
        galleryRef={galleryRef}
        galleryEntrances={galleryEntrances}
        huntingData={huntingData}
        uinfo={uinfo}
        loading={isWaiting}
        isFromLastVisit={!isLoaded}
        showRecentJobsContactNew={Boolean(showRecentJobsContactNew) && seenIn !== application}
        updateRecentJobsContactNew={() => setSeenIn(application)}
        updateGalleryEntrance={header.updateGalleryEntrance}
        setHuntingData={header.setHuntingData}
        showAiResumeBadge={showAiResumeBadge}
        modules={tab.isInExperiment('isRedesginExp') ? { push_state_count } : undefined}
      />
      {entryCard?.title ? <JobListBannerCard data={entryCard} isHomeStyle /> : null}
      {isLoaded && isEmptyObject(mc_entrance_config) ? null : (
        <McEntrance
          mc_entrance_config={mc_entrance_config}
          loading={isEmptyObject(mc_entrance_config)}
          isShowPositionsReminder={isShowPositionsReminder}
          ping={ping}
        />
      )}
      <TabBanner banner={banner} isMember={uinfo.mem_st === 1} />
      {isLoaded && !banner.title ? <JobIndexBuyExpBanner isRedesginExp isSubscribeTrackExp2 /> : null}
      {isLoaded ? <TagCardRow saveCallback={tab.list.refresh} /> : null}
    </View>
  )
})

const rolling = { rolling: 'infinite' } as const
const ends = { paddingTop: 8, paddingBottom: 8 }
const aside = { marginHorizontal: 12 }
const below = { marginTop: 4 }
