/*
 * Keeps the chosen cities, options and majors for each expected position and turns those of the
 * current one into a query. Each choice puts a new record in place of the old one and then calls
 * `onChange`, so the list asks with the new values. Cities and options are also written to the
 * memory of the run under the member, from where `setPositions` reads them back; majors are not.
 * `setPositions` itself does not call `onChange`, so its caller has to see to the reload.
 */
import { mapValues } from 'es-toolkit'
import { makeObservable, observableRef, runInAction } from 'mobx'
import { currentPage } from '@/core/page/currentPage'
import { forRun } from '@/core/storage/runMemory'
import {
  type ActiveFilter,
  type ChosenCities,
  type ChosenOptions,
  collectActiveFilters,
  type DreamPositions,
  type RelatedMajor,
} from '@/page/job/home/filter/collectActiveFilters'
import {
  chosenLabels,
  listKinds,
  type MoreOptions,
  noMoreOptions,
  noSalary,
  transfromMoreOptionDataToQueryParams,
  withLabels,
} from '@/page/job/home/filter/MoreOptions'
import { type Place, toPlaceText } from '@/page/job/home/filter/places'

/** What was chosen by position, as long as the app runs, by member. */
const chosenInRun = forRun(() => ({
  jobs_chosen_expect_citys: new Map<string, Record<string, ChosenCities>>(),
  jobs_chosen_more_options: new Map<string, Record<string, ChosenOptions>>(),
}))

/**
 * Both defaults are shared by all slots without a choice, so they must be replaced and never
 * edited in place.
 */
const noCities: ChosenCities = { city: [], hasFilter: false }
const noOptions: ChosenOptions = { options: noMoreOptions, hasFilterCount: 0 }

/** The one list of who has no several positions. */
const onlyList = ''

/** What narrows the jobs of the tab. Each expected position has its own. */
export class JobFilters {
  /**
   * Its keys are the positions and their order is the order of the lists. The `checked` flags of
   * the majors are the filter.
   */
  lv3Position: DreamPositions = {}
  /** Whose list is shown. */
  currentLv3Position = onlyList
  /**
   * Has one entry for each position, or a single one under `onlyList` when there are none.
   */
  selectCitys: Record<string, ChosenCities> = {}
  moreOptions: Record<string, ChosenOptions> = {}

  constructor(
    /** The list asks anew. */
    private readonly onChange: () => void,
  ) {
    // Observed by reference: assigning a new record is noticed, writing into the present one is
    // not. That is why the methods below spread and assign.
    makeObservable(this, {
      lv3Position: observableRef,
      currentLv3Position: observableRef,
      selectCitys: observableRef,
      moreOptions: observableRef,
    })
    // Gives the records their first slot, filled from the memory of the run if this member chose
    // something before.
    this.setPositions({})
  }

  /** Whether there is a list for each of several positions. */
  get hasPositions() {
    return Object.keys(this.lv3Position).length > 0
  }

  /** The first list, narrowed by nothing. */
  get isAtStart() {
    // Without positions the default makes `onlyList` the first, which is also the current one
    // then.
    const [first = onlyList] = Object.keys(this.lv3Position)
    return this.currentLv3Position === first && this.active.length === 0
  }

  get majors(): readonly RelatedMajor[] {
    return this.lv3Position[this.currentLv3Position] ?? []
  }

  get cities() {
    return this.selectCitys[this.currentLv3Position] ?? noCities
  }

  get options() {
    return this.moreOptions[this.currentLv3Position] ?? noOptions
  }

  get active() {
    return collectActiveFilters(this.currentLv3Position, this.lv3Position, this.selectCitys, this.moreOptions)
  }

  /** What the list is asked with. */
  get query() {
    // Spreading `false` adds nothing, so a filter that is not set leaves its parameter out. With
    // positions, `mutual_majors` is sent even if no major is checked.
    const { currentLv3Position: level_three_position, cities, options, majors } = this
    // Unchecked majors fall out: A checked, B not and C checked give `A,C`.
    const mutual_majors = majors.flatMap(({ name, checked }) => (checked ? name : [])).join(',')
    return {
      ...(this.hasPositions && { level_three_position, mutual_majors }),
      ...(cities.hasFilter && { cities: cities.city.map(toPlaceText).join(',') }),
      ...transfromMoreOptionDataToQueryParams(options.options).params,
    }
  }

  /** The positions that the member looks for. What was chosen for one that stays is kept. */
  readonly setPositions = (positions: DreamPositions) => {
    // Taken before the records change. If the current position is gone, the first of the new ones
    // takes its place below.
    const isStillThere = this.currentLv3Position in positions
    const keys = Object.keys(positions)
    const slots = keys.length > 0 ? keys : [onlyList]
    const { jobs_chosen_expect_citys: cities, jobs_chosen_more_options: options } = chosenInRun()
    // Builds entries for the present slots alone. With A and B remembered and B and C coming in, B
    // keeps its choice, C gets `none` and A is left out; A leaves the memory too once the next
    // choice stores the record.
    const slotsOf = <Entry>(chosen: Record<string, Entry> = {}, none: Entry) =>
      Object.fromEntries(slots.map(key => [key, chosen[key] ?? none]))

    // One action for all records, so no observer sees new positions with the old slots.
    runInAction(() => {
      this.lv3Position = mapValues(positions, (majors, position) => {
        // `this.lv3Position` is still the old record while the new one is being built. A major is
        // matched by name and ends up checked if it comes in checked or was checked before.
        const before = this.lv3Position[position]?.filter(({ checked }) => checked) ?? []
        return majors.map(major => ({
          ...major,
          checked: major.checked || before.some(({ name }) => name === major.name),
        }))
      })
      this.selectCitys = slotsOf(cities.get(member()), noCities)
      this.moreOptions = slotsOf(options.get(member()), noOptions)
      if (!isStillThere) this.currentLv3Position = slots[0] ?? onlyList
    })
  }

  readonly choosePosition = (position: string) => {
    // The current position or an unknown one changes nothing and causes no request.
    if (position === this.currentLv3Position || !(position in this.lv3Position)) return
    this.change(() => (this.currentLv3Position = position))
  }

  readonly chooseMajors = (majors: readonly RelatedMajor[]) =>
    this.change(() => (this.lv3Position = { ...this.lv3Position, [this.currentLv3Position]: majors }))

  readonly chooseCities = (city: readonly Place[]) =>
    this.change(() => {
      // Submitting no city is how the filter is taken off: `hasFilter` turns false and the query
      // drops `cities`.
      this.selectCitys = { ...this.selectCitys, [this.currentLv3Position]: { city, hasFilter: city.length > 0 } }
      // The record of all slots is stored, after the assignment above, so the choices for other
      // positions are kept with it.
      chosenInRun().jobs_chosen_expect_citys.set(member(), this.selectCitys)
    })

  readonly chooseOptions = (options: MoreOptions) =>
    this.change(() => {
      // The salary counts as one and each label as one: a salary with two degrees gives 3.
      const { hasFilterCount } = transfromMoreOptionDataToQueryParams(options)
      this.moreOptions = { ...this.moreOptions, [this.currentLv3Position]: { options, hasFilterCount } }
      chosenInRun().jobs_chosen_more_options.set(member(), this.moreOptions)
    })

  /** Takes one away. */
  readonly clear = ({ type, sourceData }: ActiveFilter) => {
    // Majors and places are compared by identity, so `sourceData` must be the very object held
    // here; a copy would match nothing and leave the filter on. Labels are strings and compare by
    // value.
    const { options } = this.options
    if (type === 'mutual_major') {
      this.chooseMajors(this.majors.map(major => (major === sourceData ? { ...major, checked: false } : major)))
    } else if (type === 'city') this.chooseCities(this.cities.city.filter(place => place !== sourceData))
    else if (type === 'salary') this.chooseOptions({ ...options, salaryInfo: noSalary })
    else {
      const kind = listKinds.find(({ name }) => name === type)
      if (!kind) return
      // When the last label goes, `withLabels` puts the kind's `all` label back: `['本科']` without
      // 本科 becomes `['全部']`.
      const left = chosenLabels(options, kind).filter(label => label !== sourceData)
      this.chooseOptions(withLabels(options, kind, left))
    }
  }

  /**
   * `onChange` runs after the action has ended, so the query it leads to already holds the new
   * choice.
   */
  private change(apply: () => void) {
    runInAction(apply)
    this.onChange()
  }
}

/**
 * Read at each call and not kept, so a change of member leads to another entry in the memory.
 * Without an id, one fallback key serves.
 */
const member = () => String(currentPage.auth_info.u ?? '')
