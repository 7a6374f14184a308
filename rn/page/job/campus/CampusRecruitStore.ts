/*
 * Holds the state of the campus flow and moves it between intent, profile, list, search and edit.
 * One bootstrap request fills wishes, profile and options, and decides the first stage; from then
 * on taps replace these records, saves send them, and each save that succeeds leads to a fresh
 * list. Requests for jobs are built from the current fields, so a method sets stage, keyword and
 * filters before it refreshes. The two ways of saving share the savingProfile flag and shut each
 * other out.
 */
import { isEqual, xor } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { err_to_msg } from '@/core/request/RequestError'
import { CampusJobs, type LoadState, type Outcome } from '@/page/job/campus/CampusJobs'
import {
  buildJobsPayload,
  buildProfileSavePayload,
  fetchCampusBootstrap,
  fetchCampusPositionCategories,
  saveCampusProfile,
  saveTypes,
} from '@/page/job/campus/campusApi'
import {
  type CampusPositionGroup,
  getCampusPositionFilterLimitMessage,
  getCampusPositionGroupTitles,
} from '@/page/job/campus/campusDirections'
import {
  adaptOptions,
  adaptPreference,
  adaptProfile,
  type CampusOptions,
  type CampusPreference,
  type CampusProfile,
  type OptionValue,
  type PreferenceField,
} from '@/page/job/campus/campusRecords'
import { type CampusStage, resolveStage, validateIntent, validateProfile } from '@/page/job/campus/campusStages'

/**
 * Cities have no upper bound: no length reaches infinity, so the check for a full field stays
 * false for them.
 */
const limits: Record<PreferenceField, number> = { cities: Number.POSITIVE_INFINITY, industries: 3, positions: 3 }

/** A student's way to a first job: what is wished for, who asks, and the jobs. */
export class CampusRecruitStore extends CampusJobs {
  errorMessage = ''
  stage: CampusStage = 'intent'
  preference: CampusPreference = adaptPreference(undefined)
  profile: CampusProfile = adaptProfile(undefined)
  options: CampusOptions = {}
  /** How the student has come to the forms, and to the list. */
  intentEnterType = ''
  pageEntryType = ''
  editingFromList = false
  preferenceSnapshot?: CampusPreference = undefined
  profileSnapshot?: CampusProfile = undefined
  positionGroups: readonly CampusPositionGroup[] = []
  positionGroupsStatus: LoadState = 'finished'
  positionFilters: readonly string[] = []
  /** What is chosen in the open sheet. */
  positionFilterDraft: readonly string[] = []
  positionFilterVisible = false
  savingProfile = false
  search = { keyword: '' }
  private initSequence = 0
  /** As the server has it. */
  private loaded = { preference: this.preference, profile: this.profile }

  constructor() {
    super()
    // Fields left out here, such as search, pageEntryType and the snapshots, are plain ones:
    // changing them alone redraws nothing. Those held by reference are replaced whole, so changing
    // a record in place would go unnoticed.
    makeObservable(this, {
      errorMessage: observable,
      stage: observable,
      preference: observableRef,
      profile: observableRef,
      options: observableRef,
      positionGroups: observableRef,
      positionGroupsStatus: observable,
      positionFilters: observableRef,
      positionFilterDraft: observableRef,
      positionFilterVisible: observable,
      savingProfile: observable,
    })
  }

  /** There is something in the forms that leaving would lose. */
  get isChanged() {
    // Outside an edit the snapshots are undefined and the defaults compare with what was loaded.
    // The comparison is by value: adding a city and taking it away again counts as no change,
    // though the record is a new object by then.
    const { preferenceSnapshot = this.loaded.preference, profileSnapshot = this.loaded.profile } = this
    return !isEqual([this.preference, this.profile], [preferenceSnapshot, profileSnapshot])
  }

  readonly init = async () => {
    // Each call takes the next number. If a retry starts as 2 while 1 is still waiting, the answer
    // or failure of 1 finds 2 here and is dropped.
    const sequence = ++this.initSequence
    const { preference: known } = this
    this.set({ pageStatus: 'loading', errorMessage: '' })
    try {
      const { preference, intent, profile, options } = await fetchCampusBootstrap()
      if (sequence !== this.initSequence) return
      const student = { preference: adaptPreference(preference ?? intent), profile: adaptProfile(profile) }
      // Another page may have told newer wishes meanwhile, and their jobs are shown.
      const isOutdated = this.preference !== known
      runInAction(() => {
        // Group titles are spread last, so they replace the position options of the server once
        // groups are known. This happens even when the wishes turn out outdated, since options do
        // not depend on them.
        this.set({ options: { ...adaptOptions(options), ...this.positionOptions } })
        if (isOutdated) return
        this.loaded = student
        this.set({
          ...student,
          stage: resolveStage(student),
          search: { keyword: '' },
          intentEnterType: 'first_entry',
          pageStatus: 'finished',
        })
        this.endEdit()
        this.forgetJobs()
      })
      // Not awaited, so the list need not wait for the groups; a failed request is caught inside
      // and ends as a status.
      this.loadPositionGroups()
      if (this.stage === 'list' && !isOutdated) await this.refreshList()
    } catch (error) {
      if (sequence !== this.initSequence) return
      this.set({ pageStatus: 'error', errorMessage: '校招信息加载失败，请稍后重试' })
      toast_error_handler(error)
    }
  }

  readonly setStage = (stage: CampusStage) => this.set({ stage })
  readonly setPageEntryType = (pageEntryType: string) => this.set({ pageEntryType })
  readonly setProfile = (fields: Partial<CampusProfile>) => this.set({ profile: { ...this.profile, ...fields } })

  readonly togglePreference = (field: PreferenceField, value: OptionValue): Outcome => {
    const values = this.preference[field]
    // A full field still lets go of what it holds. With three positions, a fourth is refused with
    // 最多选择3项, while tapping one of the three passes, and xor takes it out.
    const isFull = values.length >= limits[field] && !values.includes(value)
    if (isFull) return { success: false, message: `最多选择${limits[field]}项` }
    this.set({ preference: { ...this.preference, [field]: xor(values, [value]) } })
    return { success: true }
  }

  /** On from what is wished for to who asks. */
  readonly submitIntent = (): Outcome => {
    const message = validateIntent(this.preference)
    if (message) return { success: false, message }
    this.setStage('profile')
    return { success: true }
  }

  /** Saves what was filled in, and shows the jobs. */
  readonly submitOnboarding = async (tellsSaved = true): Promise<Outcome> => {
    const message = validateIntent(this.preference) || validateProfile(this.profile)
    return message ? { success: false, message } : this.saveOnboarding(saveTypes.both, tellsSaved)
  }

  readonly startPreferenceEdit = () => {
    const { preference, profile, savingProfile } = this
    // A filter that cannot be saved gives back the wishes of before.
    if (savingProfile) return
    // The snapshots are the very records, not copies. That is enough because toggles and
    // setProfile build new objects instead of writing into these.
    this.set({ preferenceSnapshot: preference, profileSnapshot: profile, editingFromList: true, stage: 'edit' })
  }

  readonly cancelPreferenceEdit = () => {
    const { preferenceSnapshot = this.preference, profileSnapshot = this.profile } = this
    this.set({ preference: adaptPreference(preferenceSnapshot), profile: adaptProfile(profileSnapshot) })
    this.endEdit()
    this.set({ pageEntryType: 'back', stage: 'list' })
  }

  /** What another page has saved. */
  readonly applyExternalPreference = (preference: unknown, profile: unknown) => {
    this.set({ preference: adaptPreference(preference), profile: adaptProfile(profile), pageStatus: 'finished' })
    // Ends an edit that was open, so its older snapshots cannot be put back over the wishes just
    // received.
    this.endEdit()
    return this.showJobs()
  }

  readonly openSearch = () => {
    // Keep the list before the stage changes; closeSearch needs it to put the list back.
    this.kept.beforeSearch = this.listed
    this.setStage('search')
  }

  /** Among all jobs: those that were saved are no list of their own here. */
  readonly searchFor = (keyword: string) => {
    // The keyword must be set first, because jobsPayload reads it from the store when the refresh
    // asks for jobs.
    this.set({ search: { keyword } })
    this.forgetJobs('recommend')
    return this.refreshList()
  }

  /** The list stands there again as it was left, until a newer one has come. */
  readonly closeSearch = () => {
    const { beforeSearch } = this.kept
    // The stage goes back to the list before the refresh, or jobsPayload would still ask by
    // keyword only. The kept list is brought back after forgetJobs has cleared the search, and is
    // preserved during the refresh only if it had jobs in it.
    this.set({ search: { keyword: '' }, stage: 'list', pageEntryType: 'back' })
    this.forgetJobs()
    this.bringBack(beforeSearch)
    return this.refreshList(beforeSearch.mode, { preserveData: beforeSearch.data.length > 0 })
  }

  readonly loadPositionGroups = async () => {
    const { positionGroupsStatus: status, positionGroups: known } = this
    // The status starts as 'finished' with no groups, hence the check on length: the first call
    // goes through, later ones stop once groups are there. After an error a new call tries again.
    if (status === 'loading' || (status === 'finished' && known.length > 0)) return
    this.set({ positionGroupsStatus: 'loading' })
    const positionGroups = await fetchCampusPositionCategories().catch(() => [])
    // A failed request and an empty answer both arrive here as an empty list, and both end as an
    // error that can be retried.
    if (positionGroups.length === 0) return this.set({ positionGroupsStatus: 'error' })
    runInAction(() => {
      this.set({ positionGroups, positionGroupsStatus: 'finished' })
      this.set({ options: { ...this.options, ...this.positionOptions } })
    })
  }

  readonly showPositionFilter = () => {
    // The sheet works on a draft that starts from the filter in force, so closing it without
    // confirming leaves the list as it was.
    this.set({ positionFilterDraft: this.positionFilters, positionFilterVisible: true })
    this.loadPositionGroups()
  }

  readonly hidePositionFilter = () => this.set({ positionFilterVisible: false })
  readonly resetPositionDraft = () => this.set({ positionFilterDraft: [] })

  readonly togglePositionFilter = (position: string): Outcome => {
    const draft = this.positionFilterDraft
    const message = getCampusPositionFilterLimitMessage(draft, position)
    if (message) return { success: false, message }
    this.set({ positionFilterDraft: xor(draft, [position]) })
    return { success: true }
  }

  /** The filter becomes the student's wish. */
  readonly confirmPositionFilter = async (): Promise<Outcome> => {
    if (this.savingProfile) return { success: false }
    const { preference, positionFilters, positionFilterDraft: chosen, profile } = this
    const titles = getCampusPositionGroupTitles(this.positionGroups, chosen)
    // The wish is kept as group titles, the filter as the single positions. When the choice yields
    // no title, the positions wished for before stay.
    const wished = { ...preference, positions: titles.length > 0 ? titles : preference.positions }
    // Filter and wish change before the server has answered; the old values read above are what
    // the failure branch restores.
    this.set({ positionFilters: chosen, preference: wished, positionFilterVisible: false, savingProfile: true })
    this.begin(false)
    try {
      await saveCampusProfile(buildProfileSavePayload({ type: saveTypes.both, preference: wished, profile }))
      this.set({ savingProfile: false })
      this.forgetJobs()
      await this.refreshList()
      return { success: true }
    } catch (error) {
      // Puts wish and filter back together, before the refresh, so that the list is asked for with
      // the old values again.
      this.set({ preference, positionFilters, savingProfile: false })
      toast_error_handler(error)
      await this.refreshList()
      return { success: false, message: '保存失败，请稍后重试' }
    }
  }

  readonly clearPositionFilter = () => {
    // Only the filter goes. The wish that confirming it has saved stays in the preference.
    this.set({ positionFilters: [], positionFilterDraft: [] })
    this.forgetJobs()
    return this.refreshList()
  }

  /** Whole groups are wished for, once they are known. */
  private get positionOptions(): CampusOptions {
    const positions = this.positionGroups.map(({ title }) => ({ value: title, label: title }))
    return positions.length > 0 ? { positions } : {}
  }

  protected jobsPayload(mode: string, page: number) {
    // Read afresh for each request. During search the flag keywordOnly is handed on along with
    // wishes and filters, which are passed in either case.
    const { search, preference, positionFilters, stage, listState } = this
    const keywordOnly = stage === 'search'
    return buildJobsPayload({ mode, page, count: listState.count, search, preference, positionFilters, keywordOnly })
  }

  private async saveOnboarding(type: (typeof saveTypes)['both'], tellsSaved: boolean): Promise<Outcome> {
    const { preference, profile, savingProfile } = this
    // Another save is under way, be it of the form or of the filter. The refusal carries no
    // message.
    if (savingProfile) return { success: false }
    this.set({ savingProfile: true })
    try {
      await saveCampusProfile(buildProfileSavePayload({ type, preference, profile }))
      if (tellsSaved) toast('已保存')
      this.endEdit()
      // The student may have left the form meanwhile.
      this.set({ preference, profile })
      // Not awaited: the outcome tells of the save alone, and savingProfile is released without
      // waiting for the jobs.
      this.showJobs()
      return { success: true }
    } catch (error) {
      return { success: false, message: err_to_msg(error, '保存失败，请稍后重试') }
    } finally {
      this.set({ savingProfile: false })
    }
  }

  /** The jobs for other wishes: a filter of before would hide them. */
  private showJobs() {
    const anew = { positionFilters: [], positionFilterDraft: [], search: { keyword: '' } }
    this.set({ ...anew, stage: 'list', pageEntryType: 'back' })
    this.forgetJobs()
    return this.refreshList()
  }

  private endEdit() {
    this.set({ editingFromList: false, preferenceSnapshot: undefined, profileSnapshot: undefined })
  }

  private set(fields: Partial<CampusRecruitStore>) {
    // One action for all the fields, so observers see them change together. The type admits public
    // fields only, which is why init assigns the private loaded directly.
    runInAction(() => Object.assign(this, fields))
  }
}
