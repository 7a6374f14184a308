import { isEmptyObject } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { readRoute } from '@/core/config/routeFields'
import { hearAll } from '@/core/events/broadcastOf'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { besideRecord } from '@/core/list/besideRecord'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { currentPage } from '@/core/page/currentPage'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { readBooleanByUser, writeBooleanByUser } from '@/core/storage/memberMarks'
import { uniqueId } from '@/core/util/uniqueId'
import type { JobFilterOptions } from '@/page/job/filter/getJobFilter'
import type { HuntingPreference } from '@/page/job/HuntingPreference'
import { JobHeaderStore } from '@/page/job/home/JobHeaderStore'
import { JobListStore } from '@/page/job/home/JobListStore'
import { keepPart, readPart } from '@/page/job/home/jobTabCache'
import {
  fetchDataByUrl,
  getBanner,
  getCompleteBanner,
  getEntryCardData,
  getFilterOptions,
  getJobApplicationData,
  type JobApplicationData,
} from '@/page/job/home/jobTabRequests'
import { JobScroll } from '@/page/job/home/list/JobScroll'
import { JobExposure } from '@/page/job/home/list/jobExposure'
import { type JobPing, ping as sharedPing } from '@/page/job/jobPing'
import { expChanged } from '@/page/person/editExperience'

const route = record({ from: text })

const tipTime = 4000
const refusalOf = (lack: number) => `job_tab_completion_refused_${lack}`

type Plain = Record<string, unknown>

/** The job tab as its parts share it: the header and the guides are handed this, and nothing else of the page. */
export class JobTab {
  /** Names the tab in its records. */
  readonly sid = uniqueId()
  private readonly opened: Record<string, unknown>
  readonly header: JobHeaderStore
  readonly list: JobListStore
  readonly scroll = new JobScroll()
  readonly exposure: JobExposure

  /** What came for the header, the search bar and the dialogs of a start. */
  application: JobApplicationData = {}
  /** All that a start asks for beside the list has answered: what the tab opens by itself waits for it. */
  isLoaded = false
  banner: Plain = {}
  /** The way for members who recruit too. */
  recruiterBannerData: Plain = {}
  /** What the profile lacks most: 1 a job, 2 studies, 3 the basic information. */
  completeBannerType = 0
  /** The member is to learn, at the next scroll, that a tap on the tab's icon refreshes it. */
  shouldUpdateShowTips = false
  showTips = false
  /** The host has a sign of its own for what it asks. */
  isHostRefreshing = false
  private options?: Promise<JobFilterOptions>
  /** The way to the preference has come to the top. */
  private hasStuck = false

  constructor(req: Partial<RouteRecord>) {
    this.opened = readRoute(req, route)
    this.header = new JobHeaderStore(this.ping)
    this.list = new JobListStore(this.sid)
    this.exposure = new JobExposure(this.list, this.ping, this.sid)
    makeObservable(this, {
      application: observableRef,
      isLoaded: observable,
      banner: observableRef,
      recruiterBannerData: observableRef,
      completeBannerType: observable,
      shouldUpdateShowTips: observable,
      showTips: observable,
      isHostRefreshing: observable,
    })
  }

  /** The member has not said what work to look for. */
  get isHunttingEmpty() {
    const { huntingData } = this.application
    return huntingData !== undefined && !huntingData.position_info?.length
  }

  /** Experiments are fields of the route. */
  readonly isInExperiment = (name: string) => number(this.opened[name]) === 1

  /** Ads are for members without a membership, once that is known. */
  get showAdTest() {
    const { mem_st } = this.header.uinfo
    return mem_st !== undefined && mem_st !== 1
  }

  /** Shows what the last visit left, and asks for all anew. Answers how to end what it began. */
  readonly open = () => {
    this.ping('jobs_list_show', { type: 'tab1' })
    this.header.applyLastLeaveCache()
    readPart<Plain>('BANNER').then(kept => kept && isEmptyObject(this.banner) && this.take({ banner: kept }))
    this.list.isAsked.then(this.loadBeside)
    return hearAll(
      this.list.open(),
      this.exposure.open(),
      expChanged.hear(this.loadCompleteBanner),
      userInfoChanged.hear(this.header.setUinfo),
    )
  }

  /** A record of the page. */
  readonly ping: JobPing = (event_name, fields) =>
    sharedPing(event_name, {
      sid: this.sid,
      fr: 'joblist',
      from: this.opened.from,
      scene: 'jobList',
      showNewUserGuide: this.isInExperiment('showNewUserGuide'),
      filterIndex: this.list.filterIndex,
      ...fields,
    })

  /** Asks for all that stands beside the list. Each part shows as soon as it is here. */
  readonly loadBeside = async () => {
    await Promise.all([
      this.loadPreference(),
      this.header.refreshApplicantTabData(),
      getBanner().then(({ banner }) => {
        if (!banner) return
        this.take({ banner })
        keepPart('BANNER', banner)
      }),
      getEntryCardData().then(({ banner }) => banner && this.take({ recruiterBannerData: banner })),
      this.loadCompleteBanner(),
      getMyInfoPromise('SeekerJobIndex').then(own => own && this.header.setUinfo(own)),
      this.getFilterOptions().catch(() => {}),
    ])
    this.take({ isLoaded: true })
  }

  /** The member taps the tab's icon. */
  readonly refreshForHost = async () => {
    // A question to answer first stands in the place of the jobs.
    if (!this.scroll.listRef.current) return
    this.allScrollToTop()
    this.take({ isHostRefreshing: true })
    await this.refreshAll()
    this.take({ isHostRefreshing: false })
  }

  readonly refreshAll = () => Promise.all([this.list.refresh(), this.refreshBeside()])

  /** Once more what has failed: the next page, or all that the first one came with. */
  readonly retry = async () => {
    const { pages, listData } = this.list
    if (pages.next === undefined) {
      this.refreshBeside()
      await this.list.refresh()
    }
    // The end of the jobs of the last time is in view already, and the list does not tell of it again.
    if (listData.length > 0) await pages.loadMore()
  }

  /** The member looks for other work now. What was saved shows, whether the rest comes or not. */
  readonly followPreference = ({ hunt_state }: Pick<HuntingPreference, 'hunt_state'>) => {
    if (hunt_state) this.header.setHuntingData({ ...this.header.huntingData, hunt_state })
    void this.list.followPositions(true)
    void this.loadPreference()
  }

  readonly allScrollToTop = () => this.scroll.toTop()

  /** Asked once, unless it fails. */
  readonly getFilterOptions = () => {
    this.options ??= getFilterOptions().catch(error => {
      this.options = undefined
      throw error
    })
    return this.options
  }

  /** The list scrolls. */
  readonly follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.scroll.follow(event)
    if (this.isHunttingEmpty && !this.hasStuck && this.scroll.isPastHeader) {
      this.hasStuck = true
      sharedPing('job_index_of_c_end.stroke_up_expected_null.show')
    }
    if (!this.shouldUpdateShowTips || !this.scroll.isPastHeader) return
    this.take({ shouldUpdateShowTips: false, showTips: true })
    fetchDataByUrl('sdk/jobs/push/showTip', { data: '0' }).catch(() => {})
    setTimeout(() => this.take({ showTips: false }), tipTime)
  }

  /** The member does not want to be asked for that again. */
  readonly refuseCompletion = () => {
    writeBooleanByUser(refusalOf(this.completeBannerType), true)
    this.take({ completeBannerType: 0 })
  }

  /** What a start without a network missed is asked for again. */
  private readonly refreshBeside = () =>
    this.application.huntingData ? this.header.refreshApplicantTabData() : this.loadBeside()

  private readonly loadCompleteBanner = besideRecord(
    () => getCompleteBanner(currentPage.auth_info.u),
    answer => {
      const lack = answer?.lack
      if (lack === undefined) return
      readBooleanByUser(refusalOf(lack), false, isRefused => this.take({ completeBannerType: isRefused ? 0 : lack }))
    },
  )

  private readonly loadPreference = besideRecord(getJobApplicationData, (application = {}) => {
    const { huntingData, huntingConfigInfo } = application
    if (!huntingData) return
    this.take({ application })
    this.header.setHuntingData({ ...huntingData, huntingConfigInfo })
  })

  private take(fields: Partial<JobTab>) {
    runInAction(() => Object.assign(this, fields))
  }
}
