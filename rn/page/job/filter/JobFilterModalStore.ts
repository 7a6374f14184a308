/*
 * Keeps the values by which a list of jobs is filtered and makes the query from them.
 * `FilterTabsStore` runs the steps; the overrides here tell it what to ask for, which fields a
 * kind covers and how a tab is worded. Tabs and query read `modal_res_source`, while a choice goes
 * to the modal cache first. The salary is held twice, as a text among the values and as the
 * slider's numbers, so changes made here go through `setSalary` to keep both in line.
 */
import { makeObservable, observable, runInAction } from 'mobx'
import { type FilterTab, FilterTabsStore, filterTab } from '@/components/picker/FilterTabsStore'
import { getJobFilter, type JobFilterOptions } from '@/page/job/filter/getJobFilter'
import { type JobFilterValues, noJobFilter, toJobQuery } from '@/page/job/filter/JobFilterValues'
import { anySalary, type SalaryRange, salaryRangeOf, salaryRangeText } from '@/page/job/filter/salaryRanges'

/** What the modal asks for at a time. */
export type JobFilterKind = 'locals' | 'position' | 'compsize' | 'sortby' | 'new_position' | 'profession'

const jobFilterTabs: readonly FilterTab<JobFilterKind>[] = [
  filterTab('locals', '地区'),
  filterTab('position', '职位要求'),
  filterTab('compsize', '公司'),
  filterTab('profession', '行业'),
]

const all = '全部'
const rnVersion = '20231208'

/**
 * The slider's step grows with the amount: 1 below 30, 5 from 30, 10 from 100. So 45 gives 5 and
 * 100 gives 10.
 */
const stepAt = (salary: number) => (salary >= 100 ? 10 : salary >= 30 ? 5 : 1)

/**
 * Both position kinds share this very array: `resetModalResSource` compares by identity, and a
 * copy would leave the slider where it was.
 */
const ofPosition = ['salary', 'degree', 'work_times'] as const
const fieldsOfKind: Record<JobFilterKind, readonly (keyof JobFilterValues)[]> = {
  locals: ['province', 'city'],
  position: ofPosition,
  new_position: ofPosition,
  compsize: ['finances', 'company_scales'],
  profession: ['profession', 'pf', 'major', 'mj'],
  sortby: ['sortby'],
}

/** By what a list of jobs is filtered. A salary is chosen by a slider as well as from those offered. */
export class JobFilterModalStore extends FilterTabsStore<JobFilterKind, JobFilterOptions, JobFilterValues> {
  modal_salary_text = all
  readonly modal_salary_min = anySalary[0]
  readonly modal_salary_max = anySalary[1]
  modal_salary_low = anySalary[0]
  modal_salary_high = anySalary[1]
  modal_salary_step = 1

  constructor(tabs = jobFilterTabs) {
    super(tabs, noJobFilter)
    makeObservable(this, {
      modal_salary_text: observable,
      modal_salary_low: observable,
      modal_salary_high: observable,
      modal_salary_step: observable,
    })
  }

  protected override async askOptions() {
    const { version, u } = this.auth_info ?? {}
    const { data = {} } = await getJobFilter({ version, u, rnVersion })
    return data
  }

  protected override fieldsOf(kind: JobFilterKind) {
    return fieldsOfKind[kind]
  }

  protected override valuesOf(_kind: JobFilterKind, choice: Partial<JobFilterValues>) {
    return choice
  }

  /** A tab says what is chosen there as far as it is one thing, else how much. */
  protected override nameOf({ value, name }: FilterTab<JobFilterKind>) {
    const chosen = chosenIn(value, this.modal_res_source)
    // Nothing chosen gives undefined, not an empty text.
    if (chosen.length === 0) return
    // Place and industry show the narrowest name: '浙江' and '杭州' give '杭州', and with '全部' as the
    // city '浙江' remains. The others count, as in '职位要求·2'.
    return value === 'locals' || value === 'profession' ? chosen.at(-1) : `${name}·${chosen.length}`
  }

  /** The slider was moved. */
  readonly updateSalaryByRange = (low: number, high: number) => {
    // Compared before `setSalary` overwrites the old ends. From 20–50 to 20–120 the upper end
    // moved, so the step follows 120 and becomes 10. If both moved the lower counts; if neither, 0
    // gives step 1.
    const moved = low !== this.modal_salary_low ? low : high !== this.modal_salary_high ? high : 0
    this.setSalary([low, high], salaryRangeText([low, high]), stepAt(moved))
  }

  /** One of the ranges that are offered was chosen. */
  readonly updateSalaryByOption = (text: string) => this.setSalary(salaryRangeOf(text), text, this.modal_salary_step)

  override dismiss() {
    // The slider's fields lie outside the filter values, so they are set back here from the
    // confirmed text. This also writes to the cache, and so comes before the store's own
    // dismissal.
    this.updateSalaryByOption(this.modal_res_source.salary)
    super.dismiss()
  }

  override resetModalResSource(kind: JobFilterKind) {
    super.resetModalResSource(kind)
    if (fieldsOfKind[kind] === ofPosition) this.updateSalaryByOption(noJobFilter.salary)
  }

  readonly getSearchQuery = () => toJobQuery(this.modal_res_source)

  private setSalary([modal_salary_low, modal_salary_high]: SalaryRange, salary: string, modal_salary_step: number) {
    const range = { modal_salary_low, modal_salary_high, modal_salary_text: salary, modal_salary_step }
    // One action for the four fields, so no observer sees a new lower end with the old upper one.
    // The cache gets the text alone; `salaryRangeOf` has to make the numbers from it again.
    runInAction(() => Object.assign(this, range))
    this.updateModalCache(this.modal_cache_key, { salary })
  }
}

/**
 * Values that stand for no choice. They are not counted and do not name a tab.
 */
const nothing: readonly unknown[] = [undefined, '', all, '全国', '推荐城市', 'default']

function chosenIn(kind: JobFilterKind, values: JobFilterValues) {
  const { province, city, profession = '', major = '', salary, degree, work_times } = values
  // The whole table is built before one kind is picked, so `work_times`, `finances` and
  // `company_scales` must be lists even when the place is asked for.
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
