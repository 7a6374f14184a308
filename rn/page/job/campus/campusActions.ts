/*
 * Turns the student's taps into store calls and tracking records, so that the views need to know
 * neither. `campusActions` binds one store and returns the handlers, which share `opened`, the
 * time and row of the last job tapped in a list. Whether the record comes before or after the
 * store call matters: values that the call replaces are read first, and results such as a new
 * selection are read afterwards. Most refusals go to `tellOutcome`, while the two toggles hand
 * their outcome back to the caller.
 */
import { toast } from '@/core/message/toast'
import type { CampusRecruitStore } from '@/page/job/campus/CampusRecruitStore'
import type { CampusJob, OptionValue, PreferenceField } from '@/page/job/campus/campusRecords'
import {
  buildJobTrackParams,
  CampusRecruitEvent,
  getCampusListSource,
  trackCampusRecruit,
} from '@/page/job/campus/campusTracking'
import { applyUrlStatus, openOfficialSite } from '@/page/job/campus/officialSite'
import { tellOutcome } from '@/page/job/campus/tellOutcome'

/**
 * Gives the event and the name of the value for a preference field. `as const` keeps the literal
 * event names, which `trackCampusRecruit` requires.
 */
const intentClicks = {
  cities: [CampusRecruitEvent.IntentCityClick, 'city_id'],
  industries: [CampusRecruitEvent.IntentIndustryClick, 'industry_id'],
  positions: [CampusRecruitEvent.IntentRoleClick, 'role_id'],
} as const

/**
 * Expects the list as it stands after the toggle, so a value just added is 'selected'. Nothing is
 * converted: 7 is not found in ['7'].
 */
const statusOf = (chosen: readonly unknown[], value: unknown) => (chosen.includes(value) ? 'selected' : 'unselected')

/** The sheet is gone by then. */
const sheetLeaves = 350

/** Who the student is and what is looked for, for the records. */
function studentSummary({ preference, profile, options }: CampusRecruitStore) {
  const { cities, industries, positions } = preference
  // Without a year the record carries an empty text. The degree is a number while option values
  // may be texts, hence `Number(value)`: '3' matches 3, and no match gives an empty label.
  const { graduate_year = '', degree, school, major } = profile
  return {
    city_ids: cities,
    role_ids: positions,
    industry_ids: industries,
    graduation_year: graduate_year,
    degree: options.degree?.find(({ value }) => Number(value) === degree)?.label ?? '',
    school_status: school,
    major_status: major,
  }
}

/** What a student's taps do, each with its record. */
export function campusActions(store: CampusRecruitStore) {
  // Written by `openJob` alone. `fieldsOf` falls back to the index, and `closeDetail` counts the
  // stay from the time.
  const opened = { at: 0, index: 0 }
  const fieldsOf = (job: CampusJob, index = opened.index) =>
    buildJobTrackParams({ job, index, mode: store.listState.mode })
  // A function, because the mode changes between taps and has to be read at the moment of the
  // record.
  const source = () => getCampusListSource(store.listState.mode)

  const closeDetail = () => {
    const { visible, job } = store.detailState
    // The second tap of a double tap finds it on its way out.
    if (!visible) return
    if (job) {
      // Milliseconds become whole seconds, 2600 giving 3. The lower bound keeps the stay at 0 if
      // the clock was set back meanwhile.
      const stay_duration = Math.max(0, Math.round((Date.now() - opened.at) / 1000))
      trackCampusRecruit(CampusRecruitEvent.DetailCloseClick, { job_id: job.jid, stay_duration })
    }
    store.closeDetail()
    // Only above the list does closing count as coming back to the page; above a search no such
    // record is made.
    if (store.stage === 'list') showPage('back')
  }
  const showPage = (entry_type: string) =>
    trackCampusRecruit(CampusRecruitEvent.PageShow, {
      active_tab: source(),
      list_job_count: store.listState.data.length,
      entry_type,
    })

  const showDetail = async (job: CampusJob) => {
    // A detail that did not open leaves no record of being shown.
    if (!(await store.openDetail(job))) return
    // The store's job is preferred to the tapped row, since loading may have changed it,
    // `is_saved` included.
    const { job: loaded = job } = store.detailState
    const is_saved = Boolean(loaded.is_saved)
    trackCampusRecruit(CampusRecruitEvent.DetailShow, { ...fieldsOf(loaded), is_saved })
  }

  return {
    closeDetail,
    showPage,

    toggleIntent(field: PreferenceField, value: OptionValue) {
      const outcome = store.togglePreference(field, value)
      if (!outcome.success) return outcome
      const [event, name] = intentClicks[field]
      // Read after the toggle, so a third city added to two is recorded with a count of 3.
      const values = store.preference[field]
      trackCampusRecruit(event, {
        [name]: value,
        select_status: statusOf(values, value),
        select_count: values.length,
      })
      return outcome
    },

    async chooseMode(mode: string) {
      // Has to be read before `setMode`, or both tabs in the record would be the new one. A tap on
      // the current tab is recorded too but loads nothing.
      const from_tab = source()
      if (mode !== store.listState.mode) await store.setMode(mode)
      const result_count = store.listState.data.length
      trackCampusRecruit(CampusRecruitEvent.FeedTabClick, { from_tab, to_tab: getCampusListSource(mode), result_count })
    },

    openFilter() {
      trackCampusRecruit(CampusRecruitEvent.FilterOpen, { active_tab: source() })
      store.showPositionFilter()
    },

    toggleFilter(position: string) {
      const outcome = store.togglePositionFilter(position)
      if (outcome.success) {
        const select_status = statusOf(store.positionFilterDraft, position)
        const fields = { filter_type: 'role', filter_value: position, select_status }
        trackCampusRecruit(CampusRecruitEvent.FilterClick, fields)
      }
      return outcome
    },

    async confirmFilter() {
      if (!store.positionFilterVisible) return
      // Recorded while the draft is still there to read. Two directions go out as one text with a
      // comma between them, none as an empty text.
      trackCampusRecruit(CampusRecruitEvent.FilterConfirmClick, { filter_value: store.positionFilterDraft.join(',') })
      tellOutcome(await store.confirmPositionFilter())
    },

    async clearFilter() {
      // Taken before the clearing, which would leave nothing to report.
      trackCampusRecruit(CampusRecruitEvent.FilterClear, { filter_value: store.positionFilters.join(',') })
      await store.clearPositionFilter()
    },

    showDetail,

    openJob(job: CampusJob, index: number) {
      // Comes before `fieldsOf`, which reads this index: the row at 3 is recorded with rank 4. The
      // stay is counted from the tap, so loading is part of it.
      Object.assign(opened, { at: Date.now(), index })
      trackCampusRecruit(CampusRecruitEvent.ListClick, fieldsOf(job))
      return showDetail(job)
    },

    async toggleSaved(job: CampusJob, index?: number) {
      // While a save of this job is under way, another tap neither records nor sends anything.
      if (store.pendingSaveJids.includes(job.jid)) return
      // Tells the state that is asked for, hence the negation, and is read before the store
      // changes it. Without an index, the row last opened counts.
      trackCampusRecruit(CampusRecruitEvent.JobSaveClick, { ...fieldsOf(job, index), is_saved: !job.is_saved })
      tellOutcome(await store.toggleSaved(job))
    },

    apply(job: CampusJob) {
      const { source_url = '', title } = job
      const fields = fieldsOf(job)
      const { job_id, company_id } = fields
      const apply_url_status = applyUrlStatus(source_url)
      // Recorded for unusable addresses as well; `fail` then adds a second record with the reason.
      trackCampusRecruit(CampusRecruitEvent.ApplyClick, { ...fields, apply_url_status, open_type: 'webview' })
      // The status is a parameter of its own because a failed opening reports 'unknown', although
      // the address was found 'normal'.
      const fail = (apply_url_status: string, fail_reason: string) =>
        trackCampusRecruit(CampusRecruitEvent.ApplyFail, { job_id, company_id, apply_url_status, fail_reason })

      if (apply_url_status !== 'normal') {
        // The reason is made from the status: 'empty' gives 'empty_url'. The detail stays open
        // behind the toast.
        fail(apply_url_status, `${apply_url_status}_url`)
        return toast('官网投递链接暂不可用')
      }
      // The sheet closes first, with its own record, and the site opens only after the delay in
      // `sheetLeaves`.
      closeDetail()
      setTimeout(async () => {
        if (!(await openOfficialSite(source_url, title))) fail('unknown', 'open_failed')
      }, sheetLeaves)
    },

    submitIntent() {
      // Precedes the store's check, so refused attempts are recorded as well.
      trackCampusRecruit(CampusRecruitEvent.IntentNextClick, studentSummary(store))
      tellOutcome(store.submitIntent())
    },

    async submitProfile() {
      trackCampusRecruit(CampusRecruitEvent.ProfileDoneClick, studentSummary(store))
      tellOutcome(await store.submitOnboarding(false))
    },

    startEdit() {
      trackCampusRecruit(CampusRecruitEvent.PreferenceSummaryClick, studentSummary(store))
      store.startPreferenceEdit()
    },

    async submitEdit() {
      trackCampusRecruit(CampusRecruitEvent.PreferenceEditClick, studentSummary(store))
      tellOutcome(await store.submitOnboarding())
    },

    openSearch() {
      trackCampusRecruit(CampusRecruitEvent.SearchClick)
      store.openSearch()
    },
  }
}

export type CampusActions = ReturnType<typeof campusActions>
