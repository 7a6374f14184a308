/*
 * Draws the head of the recruiter tab from the one tab object it is given, and keeps no state of
 * its own. The search bar gets the whole tab, the menu just the fields it draws. Two optional
 * banners follow: the first needs a title in its data, the second an empty list of recommended
 * talents. Being an observer, it draws again when observable state that it read has changed.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { AdBannerCard } from '@/page/ad/AdBannerCard'
import { JobListBannerCard } from '@/page/job/list/JobListBannerCard'
import { RecruiterSearchBar } from '@/page/recruit/home/RecruiterSearchBar'
import type { RecruiterTab } from '@/page/recruit/home/RecruiterTab'
import { TalentSignalMenu } from '@/page/recruit/home/TalentSignalMenu'

const { Top, Banner } = makeParts(() => ({
  Top: view({ paddingTop: 8, paddingHorizontal: 12 }),
  Banner: view({ marginTop: 12 }),
}))

/** What stands above the talents in the older face: search, the ways to positions and groups, banners. */
export const RecruiterTop = observer(function RecruiterTop({ tab }: { tab: RecruiterTab }) {
  const { talentData, recruiterGalleryEntrances, recruiterBannerData, banner, jds } = tab
  // Talents stand in the place of the ads.
  const hasAds = jds.recommendTalentData.length === 0
  return (
    <>
      <Top>
        <RecruiterSearchBar tab={tab} />
        <TalentSignalMenu
          tabData={{ isShow: talentData?.isShow, unreadBadge: talentData?.unreadBadge }}
          entrances={recruiterGalleryEntrances}
          openJdNum={jds.openJdNum}
        />
      </Top>
      {recruiterBannerData?.title ? (
        <Banner>
          <JobListBannerCard data={recruiterBannerData} pos="list" />
        </Banner>
      ) : null}
      {hasAds ? <AdBannerCard data={banner} sidesWidth={24} viewStyle={aboveAd} /> : null}
    </>
  )
})

/**
 * Kept outside the component, so that the card gets the same style object at every render.
 */
const aboveAd = { marginTop: 12 }
