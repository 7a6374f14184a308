import { computed, makeObservable, observableRef, runInAction } from 'mobx'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import {
  type Country,
  getCountrysApi,
  getFeedListApi,
  saveCountryApi,
} from '@/page/content/feed/pages/overseas/overseasRequests'
import { ChosenFeedStore } from '@/page/content/feed/pages/profession/ChosenFeedStore'
import type { FeedEnvelope } from '@/page/content/record/feed/FeedEnvelope'

/** What members write about one country. */
export class OverseasFeedListStore extends ChosenFeedStore {
  allCountry: readonly Country[] = []
  curCountry: FeedEnvelope['current_country'] = undefined

  constructor() {
    super()
    makeObservable(this, { allCountry: observableRef, curCountry: observableRef, extraFeedInfo: computed })
  }

  get extraFeedInfo() {
    return { tab: 'overseas_feed_list', country_id: this.curCountry?.id ?? '0' }
  }

  /** With a country, it is a switch. */
  override readonly initList = async (country?: Country['id']) => {
    const [envelope] = await Promise.all([this.load(country, country !== undefined), this.getCountrys()])
    return envelope
  }

  override readonly refreshData = async (tellStart = false) => {
    if (this.refreshing || !this.curCountry?.id) return
    this.getCountrys()
    return this.refresh('', tellStart)
  }

  readonly getCountrys = async () => {
    const { data = [] } = await getCountrysApi().catch(() => ({ data: [] }))
    if (data.length > 0) runInAction(() => (this.allCountry = data))
  }

  /** The server begins with this country the next time. */
  readonly saveCountry = async (country: Country['id']) => {
    await saveCountryApi(country).catch(toast_error_handler)
  }

  protected get current() {
    return this.curCountry?.id
  }

  /** Without a country there is no telling which posts would follow. */
  protected override get hasMore() {
    return super.hasMore && Boolean(this.current)
  }

  protected override askFor(country_id: Country['id'] | undefined, page: number) {
    return getFeedListApi({ page, country_id })
  }

  protected override takeChoice({ current_country }: FeedEnvelope) {
    this.curCountry = current_country
  }
}
