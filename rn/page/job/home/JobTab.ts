import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { createRef } from 'react'
import type { FlatList } from 'react-native'
import { hostGlobals } from '@/core/host/hostGlobals'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { currentPage } from '@/core/page/currentPage'
import { uniqueId } from '@/core/util/uniqueId'
import { JobHeaderStore } from '@/page/job/home/JobHeaderStore'
import { JobListStore } from '@/page/job/home/JobListStore'
import {
  getBanner,
  getCompleteBanner,
  getEntryCardData,
  getJobApplicationData,
  type JobApplicationData,
} from '@/page/job/home/jobTabRequests'
import { type JobPing, ping as sharedPing } from '@/page/job/jobPing'

type Plain = Record<string, unknown>

/** The job tab as its parts share it: the header and the guides are handed this, and nothing else of the page. */
export class JobTab {
  /** Names the tab in its records. */
  readonly sid = uniqueId()
  readonly header: JobHeaderStore
  readonly list: JobListStore
  readonly listRef = createRef<FlatList>()

  /** Missing until all of the first load has answered. What the tab opens by itself at its start waits for it. */
  application?: JobApplicationData = undefined
  banner: Plain = {}
  /** The way for members who recruit too. */
  recruiterBannerData: Plain = {}
  /** What the profile lacks most: 1 a job, 2 studies, 3 the basic information. */
  completeBannerType = 0
  /** The member is to learn, at the next scroll, that a tap on the tab's icon refreshes it. */
  shouldUpdateShowTips = false

  constructor(private readonly from: unknown) {
    this.header = new JobHeaderStore(this.ping)
    this.list = new JobListStore(this.sid, () => ({}))
    makeObservable(this, {
      application: observableRef,
      banner: observableRef,
      recruiterBannerData: observableRef,
      completeBannerType: observable,
      shouldUpdateShowTips: observable,
    })
  }

  /** A record of the page. */
  readonly ping: JobPing = (event_name, fields) =>
    sharedPing(event_name, {
      sid: this.sid,
      fr: 'joblist',
      from: this.from,
      scene: 'jobList',
      filterIndex: this.list.filterIndex,
      ...fields,
    })

  /** Asks for all that stands beside the list. */
  readonly loadBeside = async () => {
    const [application, { banner = {} }, { banner: recruiterBannerData = {} }, complete, own] = await Promise.all([
      getJobApplicationData(),
      getBanner(),
      getEntryCardData(hostGlobals.rn_ts_version ?? ''),
      getCompleteBanner(currentPage.auth_info.u),
      getMyInfoPromise('SeekerJobIndex'),
      this.header.refreshApplicantTabData(),
    ])
    const { huntingData, huntingConfigInfo } = application
    this.header.setHuntingData({ ...huntingData, huntingConfigInfo })
    if (own) this.header.setUinfo(own)
    const completeBannerType = complete.data?.show_banner ?? 0
    runInAction(() => Object.assign(this, { application, banner, recruiterBannerData, completeBannerType }))
  }

  readonly refreshAll = () => Promise.all([this.list.pages.refresh(), this.loadBeside()])

  readonly allScrollToTop = () => this.listRef.current?.scrollToOffset({ offset: 0 })
}
