/*
 * Names the campus events and sends them to `KTTrack` with their fields. `trackCampusRecruit` is
 * the one way out, and the two helpers beside it keep job records alike: the list's mode is
 * translated into the name used in records, and a job is reduced to its ids and its place.
 */
import { KTTrack } from '@/core/bridge/KTTrack'
import type { CampusJob } from '@/page/job/campus/campusRecords'

export const CampusRecruitEvent = {
  PageShow: 'campus_recruit.page.show',
  IntentShow: 'campus_recruit.intent.show',
  IntentCityClick: 'campus_recruit.intent_city.click',
  IntentCityExpandClick: 'campus_recruit.intent_city.expand.click',
  IntentIndustryClick: 'campus_recruit.intent_industry.click',
  IntentRoleClick: 'campus_recruit.intent_role.click',
  IntentNextClick: 'campus_recruit.intent_next.click',
  ProfileShow: 'campus_recruit.profile.show',
  ProfileEditClick: 'campus_recruit.profile_edit.click',
  ProfileBackClick: 'campus_recruit.profile_back.click',
  ProfileDoneClick: 'campus_recruit.profile_done.click',
  PreferenceSummaryClick: 'campus_recruit.preference_summary.click',
  PreferenceEditShow: 'campus_recruit.preference_edit.show',
  PreferenceEditClick: 'campus_recruit.preference_edit.click',
  FeedTabClick: 'campus_recruit.feed_tab.click',
  SearchClick: 'campus_recruit.search.click',
  SearchResultShow: 'campus_recruit.search_result.show',
  FilterOpen: 'campus_recruit.filter_open.click',
  FilterClick: 'campus_recruit.filter.click',
  FilterClear: 'campus_recruit.filter_clear.click',
  FilterConfirmClick: 'campus_recruit.filter_confirm.click',
  ListShow: 'campus_recruit.list.show',
  ListClick: 'campus_recruit.list.click',
  JobSaveClick: 'campus_recruit.job_save.click',
  DetailShow: 'campus_recruit.detail.show',
  DetailCloseClick: 'campus_recruit.detail_close.click',
  ApplyClick: 'campus_recruit.apply.click',
  ApplyFail: 'campus_recruit.apply.fail',
} as const

/**
 * The union of the event texts above, so a name that is not listed there does not compile.
 */
type EventName = (typeof CampusRecruitEvent)[keyof typeof CampusRecruitEvent]

export const trackCampusRecruit = (event: EventName, fields: object = {}) => KTTrack.trackEvent(event, fields)

/** A list as the records name it. */
export const getCampusListSource = (mode: string) =>
  mode === 'latest' ? 'newest' : mode === 'saved' ? 'save' : 'recommend'

/**
 * Only the two ids are asked of a job, so a caller need not have a whole record at hand.
 */
interface Place {
  job: Pick<CampusJob, 'jid' | 'cid'>
  index?: number
  mode: string
}

/**
 * Ranks count from 1: index 0 is sent as 1, and so is a missing index. A job without a company id
 * sends an empty text.
 */
export const buildJobTrackParams = ({ job, index = 0, mode }: Place) => ({
  job_id: job.jid,
  company_id: job.cid || '',
  rank_index: index + 1,
  list_source: getCampusListSource(mode),
})
