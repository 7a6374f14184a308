import { isEqual } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { hearAll } from '@/core/events/broadcastOf'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { forRun } from '@/core/storage/runMemory'
import { Timers } from '@/core/util/Timers'
import { getVariables } from '@/core/variables/getVariables'
import { compareVersionV6 } from '@/core/variables/uiVersion'
import { getAdData } from '@/page/ad/getAdData'
import type { JobBanner } from '@/page/job/list/JobListBannerCard'
import { ifShowCareerVipDialog } from '@/page/member/ifShowCareerVipDialog'
import { checkWorkbenchTeam } from '@/page/recruit/checkWorkbenchTeam'
import { pingWithSeat } from '@/page/recruit/contact/talentRecords'
import { hearReloads } from '@/page/recruit/hearReloads'
import { askEntrances, lastEntrances } from '@/page/recruit/home/galleryEntrances'
import { JdListStore } from '@/page/recruit/home/JdListStore'
import { RecruiterTeam } from '@/page/recruit/home/RecruiterTeam'
import {
  fetchJobMovingConfig,
  fetchRecruiterBanner,
  fetchSearchKeywords,
  fetchTalentSignals,
  getChangeTabsData,
  type HotWord,
  type RecruiterGalleryEntrance,
  type SearchKeyword,
  type TalentSignals,
} from '@/page/recruit/home/recruiterTabRequests'
import { StartDialogs } from '@/page/recruit/home/StartDialogs'
import { fetchJobHoldNoticeState, markNoticeShown } from '@/page/recruit/limit/jobHoldNotice'
import { getJobHoldNotice, type JobLimitNotice, showJobHoldNoticeDialog } from '@/page/recruit/limit/jobPostLimit'
import { teamChanged } from '@/page/recruit/recruiterBroadcasts'
import { fetchRecruiterStatus, type RecruiterStatus } from '@/page/recruit/talent/recruiterStatus'

type Page = Pick<PageContextValue, 'auth_info' | 'react_id'>
type Ads = Awaited<ReturnType<typeof getAdData>>

const switches = {
  communicate_now_commercialize_limit: '',
  jobs_talent_list_show_match_tags: 'default',
  recruiter_with_new_sys_visitors: '',
  communicate_now_commercialize_switch: '',
  job_talent_list_hide_key_tags: '',
  recruiter_show_vipcenter_entry_pos: '',
  KT_41513_recruiter_search_key_words_list: '',
  recruiter_rn_searchbar_more_words: '',
  vir_phone_consultation_for_jobIndex_recommended: '',
}

/** The tip is asked for once in a run. */
const tabTip = forRun(() => ({ hadShowJobView: false }))

const movingDelay = 500
const tipTime = 5000

/** The recruiters' tab as both of its faces share it. */
export class RecruiterTab {
  /** Nothing until it is known which face the tab has. */
  status?: RecruiterStatus = undefined
  banner: Ads = {}
  recruiterBannerData?: JobBanner = undefined
  recruiterGalleryEntrances: readonly RecruiterGalleryEntrance[] = lastEntrances().list
  talentData?: TalentSignals = undefined
  searchBarKeyWordsData: readonly SearchKeyword[] = []
  searchBarHotWordsList: readonly HotWord[] = []
  variables: Partial<Record<keyof typeof switches, unknown>> = {}
  changeTabTip = ''
  showRecruitSearchLimitDialog = false
  /** What the career membership offers now. */
  popUp?: object = undefined
  /** The company has taken the seat back: what was shown is not the recruiter's any more. */
  isSeatLost = false
  readonly dialogs = new StartDialogs()
  readonly jds = new JdListStore(() => this.getBanner())
  readonly team: RecruiterTeam
  private readonly timers = new Timers()
  private inBadgeRequest = false
  private holdNotice?: JobLimitNotice

  constructor(private readonly page: Page) {
    this.team = new RecruiterTeam({
      page,
      offerChoice: () => this.dialogs.offer('team'),
      reloadSubscriptions: () => this.jds.getSubscribeLists(),
    })
    makeObservable(this, {
      status: observableRef,
      banner: observableRef,
      recruiterBannerData: observableRef,
      recruiterGalleryEntrances: observableRef,
      talentData: observableRef,
      searchBarKeyWordsData: observableRef,
      searchBarHotWordsList: observableRef,
      variables: observableRef,
      changeTabTip: observable,
      showRecruitSearchLimitDialog: observable,
      popUp: observableRef,
      isSeatLost: observable,
    })
  }

  /** The face of the workbench, unless the server says otherwise. */
  get newRecruitorStyle() {
    return Boolean(this.status?.newRecruitorStyle ?? this.isUIV6)
  }

  get isUIV6() {
    return compareVersionV6(this.page.auth_info.version)
  }

  get useKeywordList() {
    return Number(this.variables.KT_41513_recruiter_search_key_words_list) === 1
  }

  /** Answers how to end what it began. */
  readonly open = () => {
    const { react_id } = this.page
    const lifeCycle = addLifeCycleListener({ react_id, onHostResume: this.fetchUserInfo })
    this.start()
    return hearAll(
      teamChanged.hear(this.hearTeam),
      hearReloads(({ isNewTeam }) => isNewTeam && this.team.getWorkbenchData()),
      () => lifeCycle.remove(),
      this.team.close,
      this.dialogs.close,
      this.timers.clear,
    )
  }

  /** The seat may be there again. */
  readonly startAnew = () => {
    this.take({ isSeatLost: false, status: undefined })
    this.start()
  }

  /** What the member has paid for may change on other pages. */
  readonly fetchUserInfo = async () => {
    const status = await fetchRecruiterStatus().catch(() => this.status ?? {})
    if (!isEqual(status, this.status)) this.take({ status })
  }

  readonly getBanner = async () => this.take({ banner: await getAdData({ z: 35, api_version: '1.0.1' }) })

  /** Whether talent search may open. If not, the member is told for whom it is. */
  readonly guardRecruitSearch = () => {
    if (!this.status?.search_limited) return true
    this.take({ showRecruitSearchLimitDialog: true })
    return false
  }

  readonly closeLimit = () => this.take({ showRecruitSearchLimitDialog: false })
  readonly closeTabTip = () => this.take({ changeTabTip: '' })

  /** That open positions will be taken down, if it is still so. */
  readonly showNotice = (context: PageContextValue) => {
    const { release } = this.dialogs
    const options = { context, dot: pingWithSeat, sourcePage: 'recruiter_index', onCancel: release, onConfirm: release }
    if (!showJobHoldNoticeDialog(this.holdNotice, options)) return release()
    markNoticeShown(this.holdNotice?.frequency_key, context)
  }

  /** What only the older face draws. None of it is missed when it fails. */
  readonly loadOlderFace = () => {
    this.loadGallery()
    fetchTalentSignals().then(
      talentData => isEqual(talentData, this.talentData) || this.take({ talentData }),
      () => {},
    )
    fetchRecruiterBanner().then(
      recruiterBannerData => this.take({ recruiterBannerData }),
      () => {},
    )
    fetchSearchKeywords().then(
      ({ keywords = [], hotwords = [] }) =>
        this.take({ searchBarKeyWordsData: keywords, searchBarHotWordsList: hotwords }),
      () => {},
    )
    this.loadMoving()
  }

  private async start() {
    checkWorkbenchTeam(this.page)
    // Records before the seat is loaded tell the one of the last start.
    pingWithSeat('job_recruitor_show', { type: 'newtab' })
    await this.fetchUserInfo()
    this.team.getWorkbenchData()
    // The older face asks once it knows its list.
    if (this.newRecruitorStyle) this.getBanner()
    getVariables(switches).then(variables => this.take({ variables }))
    this.loadTabTip()
    fetchJobHoldNoticeState(this.page).then(reply => {
      this.holdNotice = getJobHoldNotice(reply)
      if (this.holdNotice) this.dialogs.offer('notice')
    })
    ifShowCareerVipDialog({ popup_fr: 'zhaopin' }).then(({ ret, pop_up }) => {
      if (ret !== 0 || !pop_up) return
      this.take({ popUp: pop_up })
      this.dialogs.offer('popup')
    })
  }

  private readonly hearTeam = (data: unknown) => {
    // So says a reply that has found no seat; a page that changes the team tells a record.
    if (data === 1) this.take({ isSeatLost: true })
  }

  private async loadGallery() {
    if (this.inBadgeRequest) return
    this.inBadgeRequest = true
    try {
      this.take({ recruiterGalleryEntrances: await askEntrances() })
    } catch {
      // The ways of the last time stay.
    } finally {
      this.inBadgeRequest = false
    }
  }

  private async loadTabTip() {
    if (!this.isUIV6 || tabTip().hadShowJobView) return
    tabTip().hadShowJobView = true
    const { tips = '' } = await getChangeTabsData().catch((): { tips?: string } => ({}))
    if (!tips) return
    this.take({ changeTabTip: this.newRecruitorStyle ? '职位、订阅、人才库、设置功能搬家到这里了' : tips })
    this.timers.later(tipTime, this.closeTabTip)
  }

  private async loadMoving() {
    try {
      const { need_guide } = await fetchJobMovingConfig()
      if (need_guide) this.timers.later(movingDelay, () => this.dialogs.offer('moving'))
    } catch (error) {
      toast_error_handler(error)
    }
  }

  private take(fields: Partial<RecruiterTab>) {
    runInAction(() => Object.assign(this, fields))
  }
}
