/*
 * Draws the applicant card: a status row on top and, below it, the row of counts or the module
 * cards that replace it. Everything comes in through props, and empty objects stand in for what
 * has not arrived. Taps on the counts and on the settings button share one handler, which hands
 * the entrance to openEntrance together with the props, the page and the ping. Changes to the data
 * leave through the callbacks in the props, so nothing is stored here.
 */
import type { Ref } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'
import { toJson } from '@/core/host/Json'
import type { UserV3 } from '@/core/member/UserV3'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { GalleryEntrance, GalleryEntranceData } from '@/page/job/home/GalleryEntrance'
import { GalleryRow } from '@/page/job/home/header/GalleryRow'
import { HuntingStatusRow } from '@/page/job/home/header/HuntingStatusRow'
import { type EntrancePlace, openEntrance, type UpdateEntrance } from '@/page/job/home/header/openEntrance'
import { VajraModules } from '@/page/job/home/header/VajraModules'
import type { HuntingData } from '@/page/job/home/JobHeaderStore'
import { type JobPing, ping as sharedPing } from '@/page/job/jobPing'

interface Props {
  galleryEntrances?: GalleryEntranceData
  huntingData?: HuntingData
  uinfo?: UserV3
  loading?: boolean
  /** It shows what the last visit left: nothing of that is recorded. */
  isFromLastVisit?: boolean
  /** The member has chats that nobody has looked at here. */
  showRecentJobsContactNew?: boolean
  updateRecentJobsContactNew?: () => void
  updateGalleryEntrance: UpdateEntrance
  setHuntingData: (data: HuntingData) => void
  /** An assistant can mend the attached resume. */
  showAiResumeBadge?: boolean
  /** Cards that say how things stand, in the place of the row of counts. */
  modules?: { push_state_count: number }
  /** The row of counts. */
  galleryRef?: Ref<View>
  style?: StyleProp<ViewStyle>
}

const { Card, Waiting } = makeParts(tokens => ({
  Card: view({ marginHorizontal: 12, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Waiting: view({ gap: 8, padding: 12 }),
}))

/** How the member's search for work stands, and the ways to the resume, the chats and what was sent. */
export function ApplicantTab(props: Props) {
  const { galleryEntrances = {}, huntingData = {}, uinfo = {}, loading = false } = props
  const { showRecentJobsContactNew = false, isFromLastVisit = false, style } = props
  const page = usePageContext()
  const { huntingConfigInfo, job_hunting_entrance_enhanced } = huntingData
  // Adds the hunting data on screen to each event sent by the status row or by openEntrance.
  // `fields` is spread last, so a caller's value wins over a common one with the same key.
  const ping: JobPing = (event, fields) =>
    sharedPing(event, {
      req: page.req,
      scene: 'JobList',
      jobHuntingEntranceFromApi: toJson(job_hunting_entrance_enhanced),
      huntingConfigInfoFromNode: toJson(huntingConfigInfo),
      ...fields,
    })
  // The props go along whole, so openEntrance can reach callbacks such as
  // updateRecentJobsContactNew, which this component does not call itself.
  const handleTab = useTapOnce((entrance: GalleryEntrance, place: EntrancePlace) =>
    openEntrance(entrance, place, { ...props, page, ping }),
  )

  // `loading` stands for data that is missing, isFromLastVisit for older data that is already
  // drawn. In the second case the rows are visible and can be tapped, but their showing is not
  // recorded.
  const isRecorded = !loading && !isFromLastVisit
  const { basicInfo, galleryEntranceConfig = [] } = galleryEntrances
  // This looks at the entrances and not at `loading`: an empty list keeps the skeleton even after
  // loading has ended. The status row is not mounted then either.
  if (galleryEntranceConfig.length === 0) {
    return (
      <Card style={style}>
        <Waiting>
          <SkeletonBlock width="46%" height={20} />
          <SkeletonBlock height={44} bottom={0} />
        </Waiting>
      </Card>
    )
  }
  // With `modules` the counts are not mounted, so nothing attaches to galleryRef and handleTab
  // serves the settings button alone.
  return (
    <Card style={style}>
      <HuntingStatusRow
        huntingData={huntingData}
        avatar={uinfo.avatar}
        loading={loading}
        isRecorded={isRecorded}
        ping={ping}
        setHuntingData={props.setHuntingData}
        onMore={() => handleTab(basicInfo?.moreSettings ?? {}, { type: 'moreSettings', tab: 'moreSettings' })}
      />
      {props.modules ? (
        <VajraModules
          galleryEntrances={galleryEntrances}
          push_state_count={props.modules.push_state_count}
          updateGalleryEntrance={props.updateGalleryEntrance}
        />
      ) : (
        <View ref={props.galleryRef}>
          <GalleryRow
            entrances={galleryEntranceConfig}
            loading={loading}
            isRecorded={isRecorded}
            showRecentJobsContactNew={showRecentJobsContactNew}
            showAiResumeBadge={props.showAiResumeBadge}
            onPress={handleTab}
          />
        </View>
      )}
    </Card>
  )
}
