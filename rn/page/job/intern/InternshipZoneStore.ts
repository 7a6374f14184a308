/*
 * Keeps the whole state of a student's way to an internship: saved preference, options, current
 * choices, step and found jobs. loadPreference comes first and leads either to the list or,
 * without a preference, to the direction form. The forms change only the selected fields;
 * savePreference sends them, makes them the preference and reloads the list. The list's question
 * and answer live together in listed, which refreshList resets and StorePages fills page by page.
 * Form checks and saving report through an Outcome instead of throwing, so the caller can show the
 * message.
 */
import { isEqual, xor } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { err_to_msg } from '@/core/request/RequestError'
import type { Outcome } from '@/page/job/campus/CampusJobs'
import {
  buildInternRecommendListParams,
  buildSaveInternPreferencePayload,
  DEFAULT_POSITION,
  fetchInternPreferenceInfo,
  fetchInternPreferenceOptions,
  fetchInternRecommendList,
  saveInternPreference,
} from '@/page/job/intern/internApi'
import type { InternJob, InternOptions, InternPreference } from '@/page/job/intern/internRecords'

type State = 'loading' | 'finished' | 'error'

/** The directions first, then all else that a student wishes for, then the internships. */
type OnboardingStep = 'direction' | 'requirement' | 'list'

/** Internships, what they were asked for with, and what the server said of them with the page that came last. */
interface ListedInterns extends ReturnType<typeof buildInternRecommendListParams> {
  total: number
  /** 1 when more pages exist. */
  remain: number
  recid: string
  jtk: string
  algo_result?: unknown
  data: readonly InternJob[]
}

/**
 * The answer part of listed before anything has arrived. It is spread over old values, so no total
 * or recid of a former question stays.
 */
const nothing = { total: 0, remain: 0, recid: '', jtk: '', data: [] }

/**
 * Counts single directions only; the option that means all is not measured against it.
 */
const mostDirections = 2

/**
 * One filled list is enough. Of the cities only the default ones count, so options with other
 * cities alone are taken as none.
 */
export const hasInternOptions = ({ interest_options, city_options, days_options, duration_options }: InternOptions) =>
  [interest_options, city_options?.default, days_options, duration_options].some(list => list && list.length > 0)

/** A student's way to an internship. */
export class InternshipZoneStore {
  pageStatus: State = 'loading'
  errorMessage = ''
  hasPreference = false
  preference: InternPreference = {}
  options: InternOptions = {}
  onboardingStep: OnboardingStep = 'direction'
  selectedInterestCodes: readonly string[] = []
  selectedCities: readonly string[] = []
  selectedDays?: number = undefined
  selectedDuration?: string = undefined
  /** What is chosen in the open filter. */
  selectedPosition = DEFAULT_POSITION
  filterKeyword = ''
  filterVisible = false
  isSaving = false
  /**
   * Holds the question next to its answer, so that later pages are asked with the same mode,
   * position and count as the first.
   */
  listed: ListedInterns = { ...buildInternRecommendListParams(), ...nothing }
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  /**
   * Not observable, as it is only a lock for open and nothing is drawn from it.
   */
  private isOpening = false

  /**
   * fetchPage supplies a page, take merges it into listed, and onFail handles what went wrong. The
   * loader fields of this store tell how far the loading is.
   */
  readonly pages = new StorePages(this, {
    ask: (page: number) => this.fetchPage(page),
    take: ({ list, ...told }, isFirst) => {
      const data = isFirst ? list : [...this.listed.data, ...list]
      // The order of the spreads matters: old values, then a clean slate for a first page, then
      // what the server told, then the rows. On a later page, a field absent from the reply keeps
      // its former value. When isFirst is false, spreading it adds nothing.
      this.listed = { ...this.listed, ...(isFirst && nothing), ...told, data }
      if (isFirst) this.pageStatus = 'finished'
    },
    keyOf: ({ id }) => id,
    onFail: error => {
      // Only a failed first page turns the whole page into an error. When a later page fails, the
      // rows already there stay and just the toast appears.
      const isFirst = this.loaderStatus === 'error'
      if (isFirst) this.set({ pageStatus: 'error', errorMessage: '实习职位加载失败，请稍后重试' })
      toast_error_handler(error)
    },
  })

  constructor() {
    makeObservable(this, {
      pageStatus: observable,
      errorMessage: observable,
      hasPreference: observable,
      preference: observableRef,
      options: observableRef,
      onboardingStep: observable,
      selectedInterestCodes: observableRef,
      selectedCities: observableRef,
      selectedDays: observable,
      selectedDuration: observable,
      selectedPosition: observable,
      filterKeyword: observable,
      filterVisible: observable,
      isSaving: observable,
      listed: observableRef,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  /** A step back would lose what was chosen. */
  get isChanged() {
    const { onboardingStep, hasPreference, preference, selectedInterestCodes: codes, selectedCities: cities } = this
    // From the requirement form, back leads to the directions with all choices kept, so nothing is
    // lost there. Only leaving the direction form with something chosen counts.
    if (!hasPreference) return onboardingStep === 'direction' && codes.length > 0
    const chosen = [codes, cities, this.selectedDays, this.selectedDuration]
    const { interest_codes = [], cities: saved = [], days, duration } = preference
    // The order within the arrays counts too: codes a, b against saved b, a are a change, and so
    // is taking a away and adding it again, which puts it last.
    return onboardingStep !== 'list' && !isEqual(chosen, [interest_codes, saved, days, duration])
  }

  get listState() {
    const statuses = [this.loaderStatus, this.loadMoreStatus]
    // Loading outranks an error, and an error outranks finished. A failed first load with a
    // further page under way is therefore still loading.
    const isLoading = this.pages.refreshing || statuses.includes('loading')
    const status: State = isLoading ? 'loading' : statuses.includes('error') ? 'error' : 'finished'
    return { ...this.listed, status }
  }

  readonly loadPreference = async () => {
    this.set({ pageStatus: 'loading', errorMessage: '' })
    try {
      const { has_preference, preference = {} } = await fetchInternPreferenceInfo()
      if (has_preference) {
        // Set before the list is asked for, so that retry knows the preference has arrived and
        // reloads only the list. pageStatus stays on loading until take gets the first page.
        this.set({ hasPreference: true, preference, onboardingStep: 'list' })
        await this.refreshList()
        return
      }
      // The form needs its options, so the page is finished only after they came. A failure here
      // ends in the catch below, like one of the preference itself.
      await this.loadOptions()
      this.set({ hasPreference: false, onboardingStep: 'direction', pageStatus: 'finished' })
    } catch (error) {
      this.set({ pageStatus: 'error', errorMessage: '实习偏好加载失败，请稍后重试' })
      toast_error_handler(error)
    }
  }

  /** Loads anew what the page could not do without. */
  readonly retry = () => {
    if (!this.hasPreference) return this.loadPreference()
    this.set({ pageStatus: 'loading', errorMessage: '' })
    return this.refreshList()
  }

  /**
   * What is not given is taken from the present question, so confirmFilter can change the position
   * and keep the mode.
   */
  readonly refreshList = async ({ mode = this.listed.mode, position = this.listed.position } = {}) => {
    const { count } = this.listed
    // Has to come before the load, because fetchPage reads its question from listed. The old rows
    // disappear at once.
    this.set({ listed: { ...buildInternRecommendListParams({ mode, position, count }), ...nothing } })
    await this.pages.load()
  }

  readonly loadMoreList = this.pages.loadMore

  /** One direction more or less; the one that means all stands alone. */
  readonly toggleInterest = (code: string): Outcome => {
    const { interest_options = [] } = this.options
    // Besides the fixed code, an option can mark itself as meaning all.
    const isAll = (code: string) =>
      code === 'unlimited' || interest_options.some(option => option.code === code && option.is_all)
    const chosen = this.selectedInterestCodes
    // Without the codes that mean all, so choosing a while "unlimited" is set gives just a.
    const others = chosen.filter(other => !isAll(other))
    // Taking away is tried first, so it works at the limit as well: with a and b chosen, a tap on
    // b leaves a, while a tap on c is refused and changes nothing.
    if (chosen.includes(code)) this.set({ selectedInterestCodes: xor(chosen, [code]) })
    else if (isAll(code)) this.set({ selectedInterestCodes: [code] })
    else if (others.length >= mostDirections) return { success: false, message: `最多选择${mostDirections}个方向` }
    else this.set({ selectedInterestCodes: [...others, code] })
    return { success: true }
  }

  /**
   * xor with one element works as a switch: x, y with y gives x, and x with y gives x, y.
   */
  readonly toggleCity = (city: string) => this.set({ selectedCities: xor(this.selectedCities, [city]) })
  readonly setDays = (selectedDays: number) => this.set({ selectedDays })
  readonly setDuration = (selectedDuration: string) => this.set({ selectedDuration })

  /**
   * Fields that the preference lacks become empty or undefined, which completeRequirements then
   * reports as missing.
   */
  readonly resetSelectionsFromPreference = () => {
    const { interest_codes = [], cities = [], days, duration } = this.preference
    this.set({
      selectedInterestCodes: interest_codes,
      selectedCities: cities,
      selectedDays: days,
      selectedDuration: duration,
    })
  }

  readonly goRequirementStep = (): Outcome => {
    const refusal = this.missingDirection()
    if (refusal) return refusal
    this.set({ onboardingStep: 'requirement' })
    return { success: true }
  }

  /** Other directions, everything else as it was. */
  readonly completeDirectionEdit = async (): Promise<Outcome> => this.missingDirection() ?? this.savePreference()

  /**
   * Names the first gap only, in the order city, days, duration. Days and duration are compared
   * with undefined, so a chosen 0 would count as chosen.
   */
  readonly completeRequirements = async (): Promise<Outcome> => {
    if (this.selectedCities.length === 0) return { success: false, message: '请选择实习城市' }
    if (this.selectedDays === undefined) return { success: false, message: '请选择每周到岗天数' }
    if (this.selectedDuration === undefined) return { success: false, message: '请选择实习时长' }
    return this.savePreference()
  }

  /** Back to one of the forms, with what was saved. */
  readonly startEdit = (onboardingStep: 'direction' | 'requirement') =>
    this.open(async () => {
      // The step changes last. When the options fail to load, open shows a toast and the student
      // stays where they were, with the selections untouched.
      await this.ensureOptions()
      this.resetSelectionsFromPreference()
      this.set({ onboardingStep })
    })

  /** To the form before, or from an edit to the list. */
  readonly goBackStep = () => this.set({ onboardingStep: this.hasPreference ? 'list' : 'direction' })

  readonly openFilter = () =>
    this.open(async () => {
      // Each opening starts from the position in use, not from one picked earlier and never
      // confirmed. An empty position also falls back to the default.
      this.set({ selectedPosition: this.listed.position || DEFAULT_POSITION, filterKeyword: '' })
      // Without options a word will do.
      await this.ensureOptions().catch(() => {})
      this.set({ filterVisible: true })
    })

  readonly closeFilter = () => this.set({ filterVisible: false })
  readonly setFilterKeyword = (filterKeyword: string) => this.set({ filterKeyword })
  readonly selectPosition = (selectedPosition: string) => this.set({ selectedPosition })

  readonly confirmFilter = () => {
    // The second tap of a double tap finds it on its way out.
    if (!this.filterVisible) return
    this.closeFilter()
    return this.refreshList({ position: this.selectedPosition })
  }

  /** The options may still be on their way: what was tapped first opens, and nothing else over it. */
  private async open(show: () => Promise<void>) {
    if (this.isOpening) return
    this.isOpening = true
    // The catch turns a failure into a toast, so the lock is released afterwards; otherwise no
    // form or filter could be opened any more.
    await showProgressWhenSlow(show()).catch(toast_error_handler)
    this.isOpening = false
  }

  private async ensureOptions() {
    // Once usable options are there, no further request is made.
    if (!hasInternOptions(this.options)) await this.loadOptions()
  }

  private async loadOptions() {
    // Stored only after the check, so an empty reply never replaces good options and the next
    // ensureOptions asks again.
    const options = await fetchInternPreferenceOptions()
    // A form without anything to choose leads nowhere.
    if (!hasInternOptions(options)) throw new Error('实习选项加载失败，请稍后重试')
    this.set({ options })
  }

  private missingDirection(): Outcome | undefined {
    return this.selectedInterestCodes.length === 0 ? { success: false, message: '请选择职位方向' } : undefined
  }

  private async savePreference(): Promise<Outcome> {
    // Taken before the request, so that the preference stored afterwards is what was sent, even if
    // a choice changes in the meantime.
    const { selectedInterestCodes, selectedCities, selectedDays: days, selectedDuration: duration } = this
    // A second call during a save is turned away without a message, so the caller has nothing to
    // show for it.
    if (this.isSaving) return { success: false }
    this.set({ isSaving: true })
    try {
      const wishes = { interestCodes: selectedInterestCodes, cities: selectedCities, days, duration }
      await saveInternPreference(buildSaveInternPreferencePayload(wishes))
      const preference = { interest_codes: [...selectedInterestCodes], cities: [...selectedCities], days, duration }
      this.set({ preference, hasPreference: true, onboardingStep: 'list' })
      // Not awaited: the save counts as done even while the list is loading, and trouble with the
      // list is handled by onFail.
      this.refreshList()
      return { success: true }
    } catch (error) {
      return { success: false, message: err_to_msg(error, '保存失败，请稍后重试') }
    } finally {
      this.set({ isSaving: false })
    }
  }

  private async fetchPage(page: number) {
    const { mode, position, count } = this.listed
    const asked = buildInternRecommendListParams({ mode, position, count, page })
    // data is renamed to list, which take appends to the rows it has; the remaining fields of the
    // reply pass through told into listed.
    const { data: list = [], remain, ...told } = await fetchInternRecommendList(asked)
    // The second element is the next page: after page 2 it is 3. A remain other than the number 1
    // becomes 0.
    return [{ ...told, list, page, remain: Number(remain === 1) }, page + 1] as const
  }

  /**
   * One action for all fields, so observers see them change together. It also covers writes after
   * an await, which no longer belong to an action begun before it.
   */
  private set(fields: Partial<InternshipZoneStore>) {
    runInAction(() => Object.assign(this, fields))
  }
}
