import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { uniqueId } from '@/core/util/uniqueId'
import { tellJobsOnce } from '@/page/company/job/CompanyJobCard'
import type { JobQuestion } from '@/page/company/job/CompanyJobFilters'
import { getCompanyJobs, getJobTitles, getMajorInfo } from '@/page/company/job/companyJobRequests'
import { type JobPlace, placesIn } from '@/page/company/job/companyPlaces'
import { followJobs } from '@/page/job/card/followJobs'
import type { JobSlides } from '@/page/job/card/openJob'
import { DEFAULT_OPTIONS } from '@/page/job/filter/defaultOptions'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

interface JobSelectOption {
  label: string
  value: string
  count?: number
  province?: string
  city?: string
}

/** One thing that is asked of a job, and what is chosen there. */
interface JobSelect {
  name: string
  value: string
  province?: string
  city?: string
  list: readonly JobSelectOption[]
}

const all = '全部'
const everywhere = { label: all, value: all, province: all, city: all }

/** Position, city, experience and salary. The first two have their options from the server. */
const selects: readonly JobSelect[] = DEFAULT_OPTIONS.map(({ name, value, list }, place) => ({
  name,
  value,
  ...(place === 1 && { province: all, city: all }),
  list: place < 2 ? [] : list.map(({ label }) => ({ label, value: label })),
}))

const placeOption = ({ name, province, city }: JobPlace): JobSelectOption => ({
  label: name,
  value: city === all ? province : city,
  province,
  city,
})

/** Looks for jobs of one company by their title. */
export class CompanySearchJobStore {
  /** What is typed. */
  inputVal = ''
  sugList: readonly { text: string }[] = []
  /** Of the latest suggestions. */
  sid = ''
  selectData = selects
  /** As it begins. */
  defaultSelectData = selects
  selectStatus: LoadStatus = 'loading'
  feeds: readonly JobCardRecord[] = []
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  /** Records of the cards. */
  ping = tellJobsOnce()
  private extra_params: object = {}
  /** For which title `feeds` are, whatever is typed meanwhile. */
  private job_title = ''

  readonly pages = new StorePages(this, {
    ask: async (page: number) => [await getCompanyJobs({ ...this.getQuery(), page }), page + 1] as const,
    take: ({ list }, isFirst) => {
      this.feeds = isFirst ? list : [...this.feeds, ...list]
    },
    keyOf: ({ ejid, id }) => ejid ?? id,
    follow: followJobs,
  })

  constructor() {
    makeObservable(this, {
      inputVal: observable,
      sugList: observableRef,
      sid: observable,
      selectData: observableRef,
      selectStatus: observable,
      feeds: observableRef,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  /** Answers how to end what it began. */
  readonly listen = () =>
    hearAll(
      followJobs(change => change(this.feeds)),
      this.pages.close,
    )

  /** What follows an empty field is another text: its suggestions are to come. */
  readonly setInputVal = (inputVal: string) =>
    runInAction(() => Object.assign(this, { inputVal, ...(inputVal ? {} : { sugList: [] }) }))

  /** Go with every search. */
  setExtraParams(extra_params: object) {
    this.extra_params = extra_params
  }

  readonly getSelectData = async (company: object) => {
    runInAction(() => (this.selectStatus = 'loading'))
    try {
      const { search_recs = [], cities } = await getMajorInfo(company)
      const positions = search_recs.map(name => ({ label: name, value: name, count: 0 }))
      const lists = [
        [{ label: all, value: '', count: 0 }, ...positions],
        [everywhere, ...placesIn(cities).map(placeOption)],
      ]
      const selectData = this.selectData.map((select, place) => ({ ...select, list: lists[place] ?? select.list }))
      runInAction(() => Object.assign(this, { selectData, defaultSelectData: selectData, selectStatus: 'success' }))
    } catch (error) {
      runInAction(() => (this.selectStatus = 'error'))
      toast_error_handler(error)
    }
  }

  readonly getSugResult = async () => {
    const sid = uniqueId()
    runInAction(() => (this.sid = sid))
    try {
      const { suggestions = [] } = await getJobTitles(this.inputVal)
      // Those for an earlier text may come last.
      if (sid === this.sid) runInAction(() => (this.sugList = suggestions))
    } catch (error) {
      if (sid === this.sid) toast_error_handler(error)
    }
  }

  /** With another title all other wishes begin anew. */
  readonly search = (job_title: string, position = '') => {
    this.job_title = job_title
    const [first, ...others] = this.defaultSelectData
    return this.getSearchResult(first ? [{ ...first, value: position }, ...others] : others)
  }

  readonly choose = (select: number, option: number) => {
    const { label: _, count: __, ...chosen } = this.selectData[select]?.list[option] ?? {}
    return this.getSearchResult(this.selectData.map((it, place) => (place === select ? { ...it, ...chosen } : it)))
  }

  /** For the row of filters. */
  get questions(): JobQuestion[] {
    return this.selectData.map(({ name: title, value, city, list }, place) => {
      const chosen = list.findIndex(option => option.value === value && option.city === city)
      const active = value !== this.defaultSelectData[place]?.value
      return { title, name: active ? value : title, active, options: list.map(({ label }) => label), chosen }
    })
  }

  /** The list around a job, for its page to leaf on. */
  readonly getSlides = (): JobSlides => ({
    ejids: this.feeds.flatMap(({ ejid, hidden }) => (ejid && !hidden ? ejid : [])),
    hasMore: false,
  })

  /** No job of an earlier search stays. */
  private getSearchResult(selectData: readonly JobSelect[]) {
    this.ping = tellJobsOnce()
    runInAction(() => Object.assign(this, { selectData, feeds: [] }))
    return this.pages.load()
  }

  private getQuery() {
    const [position, place, years, salary] = this.selectData
    return {
      ...this.extra_params,
      salary: salary?.value,
      search_rec: position?.value,
      work_times: years?.value,
      province: place?.province,
      city: place?.city,
      job_title: this.job_title,
    }
  }
}
