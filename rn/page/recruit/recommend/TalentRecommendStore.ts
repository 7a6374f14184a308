import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { addPhoneStates } from '@/page/recruit/contact/addPhoneStates'
import { fetchRecommended, type Recommended } from '@/page/recruit/recommend/fetchRecommended'
import { getJobFilterMap, type JobFilterMap } from '@/page/recruit/recommend/recommendFilters'
import { askVersionOnce } from '@/page/recruit/talent/fetchWorkbenchVersion'
import { followTalents } from '@/page/recruit/talent/followTalents'
import { type TalentItem, talentKey } from '@/page/recruit/talent/TalentItem'

export interface RecommendKey {
  ejid?: string
  tsid?: number | string
  /** 1 for the talents with moves. */
  currentListType?: 0 | 1
  forceRefresh?: boolean
}

/** Who is recommended for a position or a subscription, and who of them has moved lately. */
export class TalentRecommendStore {
  recommendList: readonly TalentItem[] = []
  currentListType: 0 | 1 = 0
  /** Whom the server has found in all. */
  total = 0
  dynamicLimit = 0
  /** Of the recruiter's workbench. Phone states are asked for by it. */
  dataVersion = 4
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  /** Of what they are recommended for, and which kind of key that is. */
  xid?: number | string = undefined
  xidType?: 'ejid' | 'tsid' = undefined
  private jobFilterMap = getJobFilterMap()
  readonly pages = new StorePages<Recommended>(this, {
    ask: async page => [await this.ask(page), page + 1],
    take: (page, isFirst) => this.take(page, isFirst),
    keyOf: talentKey,
    follow: followTalents,
  })

  constructor(private readonly fetchVersion: () => Promise<number> = askVersionOnce()) {
    makeObservable(this, {
      recommendList: observableRef,
      currentListType: observable,
      total: observable,
      dynamicLimit: observable,
      dataVersion: observable,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
      xid: observable,
      xidType: observable,
    })
  }

  /** Answers how to end what it began. */
  readonly open = () =>
    hearAll(
      followTalents(change => change(this.recommendList)),
      this.pages.close,
    )

  /** Shows other talents: nobody of those before stays. The same ones load anew only when that is asked for. */
  readonly refreshList = ({ ejid, tsid, currentListType = 0, forceRefresh = false }: RecommendKey) => {
    const xid = ejid || tsid
    const isShown = typeof xid === 'string' && xid === this.xid && currentListType === this.currentListType
    if (isShown && !forceRefresh) return
    runInAction(() => {
      if (xid !== undefined) {
        this.xid = xid
        this.xidType = ejid ? 'ejid' : 'tsid'
      }
      this.currentListType = currentListType
      this.recommendList = []
      this.total = 0
      this.dynamicLimit = 0
    })
    return this.pages.startOver()
  }

  /** For the next `refreshList`. */
  readonly setFilter = (filter: JobFilterMap) => {
    this.jobFilterMap = filter
  }

  /** What the records of the list have in common. */
  readonly getCommonPingData = (log_sid = '') => ({
    recommend_list_type: this.currentListType === 1 ? 'talentDynamic' : 'talentRecommend',
    recommend_jd_type: this.xidType === 'ejid' ? 'job' : 'subscription',
    log_sid,
    ...this.key,
  })

  private get key() {
    return this.xidType ? { [this.xidType]: this.xid } : {}
  }

  private ask(page: number) {
    return fetchRecommended({ ...this.key, ...this.jobFilterMap, list_type: this.currentListType, page })
  }

  private take({ list = [], total = 0, dynamic_limit = 0 }: Recommended, isFirst: boolean) {
    this.recommendList = isFirst ? list : [...this.recommendList, ...list]
    this.total = total
    this.dynamicLimit = dynamic_limit
    this.addPhoneStates(list)
    return undefined
  }

  private async addPhoneStates(talents: readonly TalentItem[]) {
    const dataVersion = await this.fetchVersion()
    runInAction(() => (this.dataVersion = dataVersion))
    await addPhoneStates(talents, { dataVersion })
  }
}
