import { mapValues } from 'es-toolkit'
import { AppConfig } from '@/core/config/AppConfig'
import { hostGlobals } from '@/core/host/hostGlobals'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { filledText, flag, listOf, mapOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { getJobFilter } from '@/page/job/filter/getJobFilter'
import { huntingPreference } from '@/page/job/HuntingPreference'
import type { DreamPositions } from '@/page/job/home/filter/collectActiveFilters'
import { galleryEntranceData, mcEntranceConfig } from '@/page/job/home/GalleryEntrance'
import { serverPaths } from '@/page/job/serverPaths'
import { careerPopUp } from '@/page/member/ifShowCareerVipDialog'

/** Asks the web host, or the given one. An address that is missing is a mistake of the caller. */
export function fetchDataByUrl<Fields>(url: string, params: object = {}, host = AppConfig.node) {
  if (!url) throw new Error('url is exptected!')
  return kel_get<Fields>(url, params, host)
}

/** By the version of these scripts the server knows what they can show. */
export const rnVersion = () => hostGlobals.rn_ts_version ?? String(AppConfig.rn_req_version)

/**
 * The tab stands without any of what is asked beside its list. Where the server says that there is none of something, it
 * is empty: only after a failure it is missing, and what was known stays.
 */
const orEmpty = <Answer extends object>(answer: Promise<Answer>): Promise<Partial<Answer>> => answer.catch(() => ({}))

export const getGalleryEntranceData = (query: object = {}) =>
  kel_get('job/v3/job_tab/gallery_entrance_data', query, AppConfig.online_url).then(
    readAs(record({ galleryEntranceDataPlus: galleryEntranceData })),
  )

export const getMcEntranceConfig = () =>
  kel_get(serverPaths.opportunityEntrance).then(readAs(record({ mc_entrance_config: mcEntranceConfig })))

/** Both ways from the header, each empty when it cannot be read. */
export const getEntrances = () => Promise.all([orEmpty(getGalleryEntranceData()), orEmpty(getMcEntranceConfig())])

const huntingConfig = record({
  /** The way to the preference has news. */
  dot: flag,
  /** Tips by `entrance_tip_type`. */
  rightTextMap: mapOf(text),
  currentValue: record({}),
  timesInfo: record({ num: number }),
})

const applicationData = record({
  huntingData: huntingPreference,
  huntingConfigInfo: huntingConfig,
  /** Hints that roll in the search bar. */
  searchKeywords: listOf(filledText),
  showRecentJobsContactNew: flag,
  /** At most one of these opens at the start. */
  showMCGuidePopup: flag,
  mcGuidePopupConfig: record({}),
  inwardPositionDialogInfo: record({ show: flag }),
  careerVipDialogInfo: record({ ret: number, pop_up: careerPopUp }),
})

export interface JobApplicationData extends Shaped<typeof applicationData> {}

export const getJobApplicationData = (): Promise<JobApplicationData> =>
  orEmpty(
    kel_get(serverPaths.tabData, null, AppConfig.node)
      .then(readAs(applicationData))
      .then(({ huntingData = {}, ...answer }) => ({ ...answer, huntingData })),
  )

/** A record of the server that only its own view reads. */
const plain = record({})

export const getBanner = () =>
  orEmpty(
    kel_get(serverPaths.tabBanner, null, AppConfig.node)
      .then(readAs(record({ banner: plain })))
      .then(({ banner = {} }) => ({ banner })),
  )

/** What the jobs of the tab can be filtered by. */
export const getFilterOptions = () => getJobFilter({ rnVersion: rnVersion() }).then(({ data = {} }) => data)

export const getEntryCardData = () =>
  orEmpty(
    fetchDataByUrl('sdk/jobs/career/banner', { jobs_rn_version: rnVersion(), uiV6: true })
      .then(readAs(record({ banner: plain })))
      .then(({ banner = {} }) => ({ banner })),
  )

/** What the member's profile lacks most: 1 a job, 2 studies, 3 the basic information. */
export const getCompleteBanner = (uid?: number | string) =>
  orEmpty(
    kel_get('user/v5/complete_add_banner', { uid })
      .then(readAs(record({ data: record({ show_banner: number }) })))
      .then(({ data }) => ({ lack: data?.show_banner ?? 0 })),
  )

const majors = listOf(record({ name: filledText, checked: value => Boolean(flag(value)) }, 'name'))

/** By position, the related fields of work to choose from. */
const positions: Shape<DreamPositions> = value =>
  value && typeof value === 'object' ? mapValues({ ...value }, found => majors(found) ?? []) : undefined

const dreamPositions = record({ lv3Position: positions })

export const getListWithScreeningData = () =>
  orEmpty(
    kel_get(serverPaths.dreamPositions, null, AppConfig.node)
      .then(readAs(dreamPositions))
      .then(({ lv3Position = {} }) => ({ lv3Position })),
  )
