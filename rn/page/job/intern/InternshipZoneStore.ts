import { isEqual, uniqBy, xor } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { err_to_msg } from '@/core/request/RequestError'
import type { Outcome } from '@/page/job/campus/CampusJobs'
import { askFilled, pagesOf } from '@/page/job/campus/pagesOf'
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

interface InternListState extends ReturnType<typeof buildInternRecommendListParams> {
  total: number
  /** 1 when more pages exist. */
  remain: number
  recid: string
  jtk: string
  algo_result?: unknown
  data: readonly InternJob[]
  status: State
}

const mostDirections = 2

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
  listState: InternListState = {
    ...buildInternRecommendListParams(),
    total: 0,
    remain: 0,
    recid: '',
    jtk: '',
    data: [],
    status: 'loading',
  }
  /** Only the answer to the latest request for the list counts. */
  private listSequence = 0
  private isOpening = false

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
      listState: observableRef,
    })
  }

  /** A step back would lose what was chosen. */
  get isChanged() {
    const { onboardingStep, hasPreference, preference, selectedInterestCodes: codes, selectedCities: cities } = this
    if (!hasPreference) return onboardingStep === 'direction' && codes.length > 0
    const chosen = [codes, cities, this.selectedDays, this.selectedDuration]
    const { interest_codes = [], cities: saved = [], days, duration } = preference
    return onboardingStep !== 'list' && !isEqual(chosen, [interest_codes, saved, days, duration])
  }

  get pages() {
    const { data, remain, status } = this.listState
    return pagesOf(
      { data, remain, isLoading: status === 'loading', hasFailed: status === 'error' },
      { load: () => this.refreshList(), loadMore: this.loadMoreList },
    )
  }

  readonly loadPreference = async () => {
    this.set({ pageStatus: 'loading', errorMessage: '' })
    try {
      const { has_preference, preference = {} } = await fetchInternPreferenceInfo()
      if (has_preference) {
        this.set({ hasPreference: true, preference, onboardingStep: 'list' })
        await this.refreshList()
        return
      }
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

  readonly refreshList = async ({ mode = this.listState.mode, position = this.listState.position } = {}) => {
    const asked = buildInternRecommendListParams({ mode, position, count: this.listState.count })
    const sequence = ++this.listSequence
    this.setList({ ...asked, remain: 0, status: 'loading', data: [] })
    try {
      const reply = await this.ask(asked)
      if (sequence !== this.listSequence) return
      const { page, total = 0, remain = 0, recid = '', jtk = '', algo_result, data = [] } = reply
      this.setList({ ...asked, page, total, remain, recid, jtk, algo_result, data, status: 'finished' })
      this.set({ pageStatus: 'finished' })
    } catch (error) {
      if (sequence !== this.listSequence) return
      this.setList({ status: 'error' })
      this.set({ pageStatus: 'error', errorMessage: '实习职位加载失败，请稍后重试' })
      toast_error_handler(error)
    }
  }

  readonly loadMoreList = async () => {
    const { mode, position, count, page, status, remain, data: shown, ...known } = this.listState
    if (status === 'loading' || remain !== 1) return
    const asked = buildInternRecommendListParams({ mode, position, count, page: page + 1 })
    const sequence = ++this.listSequence
    this.setList({ status: 'loading' })
    try {
      const reply = await this.ask(asked)
      if (sequence !== this.listSequence) return
      const { total = known.total, recid = known.recid, jtk = known.jtk, algo_result = known.algo_result } = reply
      const { remain = 0, data = [] } = reply
      const next = { total, remain, recid, jtk, algo_result, data: uniqBy([...shown, ...data], ({ id }) => id) }
      this.setList({ page: reply.page, ...next, status: 'finished' })
    } catch (error) {
      if (sequence !== this.listSequence) return
      this.setList({ status: 'error' })
      toast_error_handler(error)
    }
  }

  /** One direction more or less; the one that means all stands alone. */
  readonly toggleInterest = (code: string): Outcome => {
    const { interest_options = [] } = this.options
    const isAll = (code: string) =>
      code === 'unlimited' || interest_options.some(option => option.code === code && option.is_all)
    const chosen = this.selectedInterestCodes
    const others = chosen.filter(other => !isAll(other))
    if (chosen.includes(code)) this.set({ selectedInterestCodes: xor(chosen, [code]) })
    else if (isAll(code)) this.set({ selectedInterestCodes: [code] })
    else if (others.length >= mostDirections) return { success: false, message: `最多选择${mostDirections}个方向` }
    else this.set({ selectedInterestCodes: [...others, code] })
    return { success: true }
  }

  readonly toggleCity = (city: string) => this.set({ selectedCities: xor(this.selectedCities, [city]) })
  readonly setDays = (selectedDays: number) => this.set({ selectedDays })
  readonly setDuration = (selectedDuration: string) => this.set({ selectedDuration })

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

  readonly completeRequirements = async (): Promise<Outcome> => {
    if (this.selectedCities.length === 0) return { success: false, message: '请选择实习城市' }
    if (this.selectedDays === undefined) return { success: false, message: '请选择每周到岗天数' }
    if (this.selectedDuration === undefined) return { success: false, message: '请选择实习时长' }
    return this.savePreference()
  }

  /** Back to one of the forms, with what was saved. */
  readonly startEdit = (onboardingStep: 'direction' | 'requirement') =>
    this.open(async () => {
      await this.ensureOptions()
      this.resetSelectionsFromPreference()
      this.set({ onboardingStep })
    })

  /** To the form before, or from an edit to the list. */
  readonly goBackStep = () => this.set({ onboardingStep: this.hasPreference ? 'list' : 'direction' })

  readonly openFilter = () =>
    this.open(async () => {
      this.set({ selectedPosition: this.listState.position || DEFAULT_POSITION, filterKeyword: '' })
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
    await showProgressWhenSlow(show()).catch(toast_error_handler)
    this.isOpening = false
  }

  private async ensureOptions() {
    if (!hasInternOptions(this.options)) await this.loadOptions()
  }

  private async loadOptions() {
    const options = await fetchInternPreferenceOptions()
    // A form without anything to choose leads nowhere.
    if (!hasInternOptions(options)) throw new Error('实习选项加载失败，请稍后重试')
    this.set({ options })
  }

  private missingDirection(): Outcome | undefined {
    return this.selectedInterestCodes.length === 0 ? { success: false, message: '请选择职位方向' } : undefined
  }

  private async savePreference(): Promise<Outcome> {
    const { selectedInterestCodes, selectedCities, selectedDays: days, selectedDuration: duration } = this
    if (this.isSaving) return { success: false }
    this.set({ isSaving: true })
    try {
      const wishes = { interestCodes: selectedInterestCodes, cities: selectedCities, days, duration }
      await saveInternPreference(buildSaveInternPreferencePayload(wishes))
      const preference = { interest_codes: [...selectedInterestCodes], cities: [...selectedCities], days, duration }
      this.set({ preference, hasPreference: true, onboardingStep: 'list' })
      this.refreshList()
      return { success: true }
    } catch (error) {
      return { success: false, message: err_to_msg(error, '保存失败，请稍后重试') }
    } finally {
      this.set({ isSaving: false })
    }
  }

  private ask(asked: ReturnType<typeof buildInternRecommendListParams>) {
    const ask = async (page: number) => ({ ...(await fetchInternRecommendList({ ...asked, page })), page })
    return askFilled(ask, asked.page)
  }

  private setList(state: Partial<InternListState>) {
    this.set({ listState: { ...this.listState, ...state } })
  }

  private set(fields: Partial<InternshipZoneStore>) {
    runInAction(() => Object.assign(this, fields))
  }
}
