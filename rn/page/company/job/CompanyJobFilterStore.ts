/*
 * Holds the filters for a company's jobs: four tabs, their options, what is chosen, and an id for
 * the current search. Position and city options come from the given source, experience and salary
 * from fixed defaults. The row of filters reads questions and reports back by place through ask
 * and choose; a choice passes through updateModalResSource, which also renews sid. getSearchQuery
 * then turns the choices into the query, in the way the source wants it.
 */
import { makeObservable, observable, runInAction } from 'mobx'
import { type FilterTab, FilterTabsStore, filterTab } from '@/components/picker/FilterTabsStore'
import { uniqueId } from '@/core/util/uniqueId'
import type { JobQuestion } from '@/page/company/job/CompanyJobFilters'
import type {
  CompanyJobChoice,
  CompanyJobFilterKind,
  CompanyJobSource,
  JobOption,
} from '@/page/company/job/companyJobSources'
import { handleLocals } from '@/page/company/job/companyPlaces'
import { DEFAULT_OPTIONS } from '@/page/job/filter/defaultOptions'

type Options = Record<CompanyJobFilterKind, readonly JobOption[]>
type Chosen = Partial<Record<CompanyJobFilterKind, JobOption>>

const tabs: readonly FilterTab<CompanyJobFilterKind>[] = [
  filterTab('position', '职位'),
  filterTab('locals', '城市'),
  filterTab('work_times', '经验'),
  filterTab('salary', '薪资'),
]

const nameOf = ({ name }: JobOption) => name

const all = '全部'
const noChoice: CompanyJobChoice = { position: '', locals: all, work_times: all, salary: all }

/**
 * The label serves as both name and value. A title that is not among the defaults gives an empty
 * list.
 */
const fixedOptions = (title: string) =>
  DEFAULT_OPTIONS.find(({ name }) => name === title)?.list.map(({ label }) => ({ name: label, value: label })) ?? []
const otherOptions = { work_times: fixedOptions('经验'), salary: fixedOptions('薪资') }

/** By what the jobs of a company are filtered. */
export class CompanyJobFilterStore extends FilterTabsStore<CompanyJobFilterKind, Options, CompanyJobChoice, Chosen> {
  /** Of the list: each choice is a search of its own. */
  sid = uniqueId()

  constructor(
    private readonly source: CompanyJobSource,
    private readonly webcid?: string,
  ) {
    super(tabs, noChoice)
    // Declares just the field that this class adds.
    makeObservable(this, { sid: observable })
  }

  protected override async askOptions() {
    const { version, u } = this.auth_info ?? {}
    // The fixed options are spread last, so they win should the source send the same kinds.
    return { ...(await this.source.getOptions({ version, u, webcid: this.webcid })), ...otherOptions }
  }

  protected override fieldsOf(kind: CompanyJobFilterKind) {
    return [kind]
  }

  /**
   * Reduces an option to its value: a city { name: 'A', value: '1' } becomes { locals: '1' }.
   * Without an option nothing is changed.
   */
  protected override valuesOf(kind: CompanyJobFilterKind, { [kind]: option }: Chosen) {
    return option ? { [kind]: option.value } : {}
  }

  protected override nameOf({ value: kind }: FilterTab<CompanyJobFilterKind>, { [kind]: option }: Chosen) {
    // No name comes back for 全部, since it narrows nothing.
    if (!option || option.name === all) return
    return kind === 'locals' ? handleLocals(option.name).name : option.name
  }

  /** For the row of filters. */
  get questions(): JobQuestion[] {
    // Name and active are fallbacks that the live tab at the same place overrides; title, options
    // and chosen come after it and stand. Both tab lists must therefore keep the same order.
    // chosen is -1 when no option has the current value.
    return this.inmutable_tab_data.map(({ value: kind, name: title }, place) => {
      const options = this.option_data[kind] ?? []
      const chosen = options.findIndex(({ value }) => value === this.modal_res_source[kind])
      return { name: title, active: false, ...this.tab_data[place], title, options: options.map(nameOf), chosen }
    })
  }

  get isFiltered() {
    return this.tab_data.some(({ active }) => active)
  }

  /**
   * Arrow functions, here and below, can be handed to a component as they are. A place without a
   * tab is ignored.
   */
  readonly ask = (question: number) => {
    const kind = this.tab_data[question]?.value
    if (kind) this.openModal(kind)
  }

  readonly choose = (question: number, option: number) => {
    const kind = this.tab_data[question]?.value
    if (kind) this.updateModalResSource(kind, { [kind]: this.option_data[kind]?.[option] })
  }

  override updateModalResSource(kind: CompanyJobFilterKind, choice: Chosen) {
    super.updateModalResSource(kind, choice)
    // After the choice is taken in, so whoever reacts to the new id finds the new filters. Wrapped
    // in an action because sid is observable.
    runInAction(() => (this.sid = uniqueId()))
  }

  readonly getSearchQuery = () => this.source.toQuery(this.modal_res_source)
}
