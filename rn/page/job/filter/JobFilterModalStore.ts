import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { getJobFilter, type JobFilterOptions } from '@/page/job/filter/getJobFilter'
import { type JobFilterValues, noJobFilter, toJobQuery } from '@/page/job/filter/JobFilterValues'
import { anySalary, type SalaryRange, salaryRangeOf, salaryRangeText } from '@/page/job/filter/salaryRanges'

/** What the modal asks for at a time. */
export type JobFilterKind = 'locals' | 'position' | 'compsize' | 'sortby' | 'new_position' | 'profession'

export interface JobFilterTab {
  value: JobFilterKind
  name: string
  active: boolean
}

const tab = (value: JobFilterKind, name: string): JobFilterTab => ({ value, name, active: false })

export const jobFilterTabs = [
  tab('locals', '地区'),
  tab('position', '职位要求'),
  tab('compsize', '公司'),
  tab('profession', '行业'),
]

const all = '全部'
const rnVersion = '20231208'

const stepAt = (salary: number) => (salary >= 100 ? 10 : salary >= 30 ? 5 : 1)

const noPosition = { salary: all, degree: all, work_times: [all] }
const valuesOfKind: Partial<Record<JobFilterKind, Partial<JobFilterValues>>> = {
  position: noPosition,
  new_position: noPosition,
  compsize: { finances: [all], company_scales: [all] },
}

/** By what a list of jobs is filtered, and what its modal is being asked meanwhile. */
export class JobFilterModalStore {
  isLoaded = false
  /** Of the member for whom the owner asks. */
  auth_info?: Partial<AuthInfo> = undefined
  /** Of the options. */
  loaderStatus: LoadStatus = 'loading'
  option_data: JobFilterOptions = {}
  tab_data: readonly JobFilterTab[]
  modal_type?: JobFilterKind = undefined
  modal_title = ''
  modal_cache_key = ''
  /** What has been confirmed. */
  modal_res_source = noJobFilter
  modal_salary_text = all
  readonly modal_salary_min = anySalary[0]
  readonly modal_salary_max = anySalary[1]
  modal_salary_low = anySalary[0]
  modal_salary_high = anySalary[1]
  modal_salary_step = 1
  /** What has been chosen in a modal, and not confirmed yet. */
  private readonly cache = new Map<string, Partial<JobFilterValues>>()

  constructor(readonly inmutable_tab_data: readonly JobFilterTab[] = jobFilterTabs) {
    this.tab_data = inmutable_tab_data
    makeObservable(this, {
      isLoaded: observable,
      loaderStatus: observable,
      option_data: observableRef,
      tab_data: observableRef,
      modal_type: observable,
      modal_title: observable,
      modal_res_source: observableRef,
      modal_salary_text: observable,
      modal_salary_low: observable,
      modal_salary_high: observable,
      modal_salary_step: observable,
    })
  }

  readonly setOptions = async () => {
    runInAction(() => (this.loaderStatus = 'loading'))
    try {
      const { version, u } = this.auth_info ?? {}
      const { data: option_data = {} } = await getJobFilter({ version, u, rnVersion })
      runInAction(() => Object.assign(this, { isLoaded: true, loaderStatus: 'success', option_data }))
    } catch {
      runInAction(() => (this.loaderStatus = 'error'))
    }
  }

  readonly openModal = (modal_type: JobFilterKind) => {
    if (!this.isLoaded) this.setOptions()
    const { name: modal_title = '' } = this.inmutable_tab_data.find(({ value }) => value === modal_type) ?? {}
    runInAction(() => Object.assign(this, { modal_type, modal_title, modal_cache_key: modal_type }))
  }

  /** The slider was moved. */
  readonly updateSalaryByRange = (low: number, high: number) => {
    const moved = low !== this.modal_salary_low ? low : high !== this.modal_salary_high ? high : 0
    this.setSalary([low, high], salaryRangeText([low, high]), stepAt(moved))
  }

  /** One of the ranges that are offered was chosen. */
  readonly updateSalaryByOption = (text: string) => this.setSalary(salaryRangeOf(text), text, this.modal_salary_step)

  readonly updateModalCache = (key: string, values: Partial<JobFilterValues>) =>
    void this.cache.set(key, { ...this.cache.get(key), ...values })

  readonly clearModalCache = () => this.cache.clear()

  readonly updateModalResSource = (kind: JobFilterKind, value: string | Partial<JobFilterValues>) => {
    const values = typeof value === 'string' ? { [kind]: value } : value
    runInAction(() => (this.modal_res_source = { ...this.modal_res_source, ...values }))
    this.nameTab(kind)
  }

  /** What the modal was told counts from now on. */
  readonly confirm = () => {
    const { modal_type, modal_cache_key } = this
    if (modal_type) this.updateModalResSource(modal_type, this.cache.get(modal_cache_key) ?? {})
    this.clearModalCache()
  }

  /** What the modal was told counts for nothing. */
  readonly dismiss = () => {
    this.updateSalaryByOption(this.modal_res_source.salary)
    this.clearModalCache()
  }

  readonly resetModalResSource = (kind: JobFilterKind) => {
    const none = valuesOfKind[kind]
    if (!none) return
    this.cache.delete(kind)
    this.updateModalResSource(kind, none)
    if (none.salary) this.updateSalaryByOption(none.salary)
  }

  readonly clearAll = () => {
    for (const { value } of this.inmutable_tab_data) this.resetModalResSource(value)
    this.clearModalCache()
    runInAction(() => Object.assign(this, { tab_data: this.inmutable_tab_data, modal_res_source: noJobFilter }))
  }

  readonly getSearchQuery = () => toJobQuery(this.modal_res_source)

  private setSalary([modal_salary_low, modal_salary_high]: SalaryRange, salary: string, modal_salary_step: number) {
    const range = { modal_salary_low, modal_salary_high, modal_salary_text: salary, modal_salary_step }
    runInAction(() => Object.assign(this, range))
    this.updateModalCache(this.modal_cache_key, { salary })
  }

  /** A tab says what was chosen there, as far as it is one thing. */
  private nameTab(kind: JobFilterKind) {
    const chosen = chosenIn(kind, this.modal_res_source)
    runInAction(() => {
      this.tab_data = this.tab_data.map((each, place) => {
        const initial = this.inmutable_tab_data[place] ?? each
        if (each.value !== kind) return each
        return chosen.length === 0 ? initial : { ...initial, active: true, name: nameOf(initial, chosen) }
      })
    })
  }
}

const nameOf = ({ value, name }: JobFilterTab, chosen: readonly string[]) =>
  value === 'locals' || value === 'profession' ? (chosen.at(-1) ?? name) : `${name}·${chosen.length}`

const nothing: readonly unknown[] = [undefined, '', all, '全国', '推荐城市', 'default']

function chosenIn(kind: JobFilterKind, values: JobFilterValues) {
  const { province, city, profession = '', major = '', salary, degree, work_times } = values
  const chosen = {
    locals: [province, city],
    profession: [profession, major],
    position: [salary, degree, ...work_times],
    new_position: [salary, degree, ...work_times],
    compsize: [...values.finances, ...values.company_scales],
    sortby: [values.sortby],
  }[kind]
  return chosen.filter(value => !nothing.includes(value))
}
