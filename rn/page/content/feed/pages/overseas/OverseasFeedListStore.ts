import { computed, makeObservable, observableRef, runInAction } from 'mobx'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { PublishTaskListStore } from '@/page/content/feed/list/queue/PublishTaskListStore'
import {
  type Country,
  getCountrysApi,
  getFeedListApi,
  saveCountryApi,
} from '@/page/content/feed/pages/overseas/overseasRequests'
import { asReadOnly } from '@/page/content/feed/pages/profession/asReadOnly'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedIntake } from '@/page/record/feed/FeedIntake'

/** What members write about one country. */
export class OverseasFeedListStore extends PublishTaskListStore {
  allCountry: readonly Country[] = []
  curCountry: FeedEnvelope['current_country'] = undefined
  override template_id: FeedEnvelope['template_id'] = 0
  protected override readonly mayHaveNone = true
  /** Whose posts are wanted. At first the server chooses. */
  private countryId?: Country['id']

  constructor() {
    super()
    makeObservable(this, { allCountry: observableRef, curCountry: observableRef, extraFeedInfo: computed })
  }

  get extraFeedInfo() {
    return { tab: 'overseas_feed_list', country_id: this.curCountry?.id ?? '0' }
  }

  /** The same as `repeated`, as callers of this list know it. */
  get feedSet() {
    return this.repeated
  }

  /** The first load or, with a country, a switch to it. Answers nothing when it fails. */
  readonly initList = async (country?: Country['id']) => {
    this.countryId = country ?? this.countryId
    const loading = country === undefined ? this.loadFirst('') : this.startOver()
    const [envelope] = await Promise.all([loading, this.getCountrys()])
    return envelope
  }

  readonly refreshData = async (tellStart = false) => {
    if (this.refreshing || !this.curCountry?.id) return
    this.getCountrys()
    return this.refresh('', tellStart)
  }

  /** Without a country there is no telling which posts would follow. */
  override readonly loadMoreData = async () => {
    if (this.curCountry?.id) await this.pages.loadMore()
  }

  readonly getCountrys = async () => {
    const { data = [] } = await getCountrysApi().catch(() => ({ data: [] }))
    if (data.length > 0) runInAction(() => (this.allCountry = data))
  }

  /** The server begins with this country the next time. */
  readonly saveCountry = async (country: Country['id']) => {
    await saveCountryApi(country).catch(toast_error_handler)
  }

  protected override askPage(page: number) {
    return getFeedListApi({ page, country_id: this.countryId })
  }

  protected override onFirstPage({ current_country }: FeedEnvelope, isRefresh: boolean) {
    if (isRefresh) return
    this.curCountry = current_country
    this.countryId = current_country?.id
  }

  protected override prepareItems(envelope: FeedEnvelope, intake: FeedIntake) {
    return asReadOnly(super.prepareItems(envelope, intake))
  }
}
