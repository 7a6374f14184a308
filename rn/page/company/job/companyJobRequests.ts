import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { filledText, flag, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { kt_get } from '@/core/request/kt_get'
import { placeGroups } from '@/page/company/job/companyPlaces'
import { type JobCardRecord, jobCardRecord } from '@/page/job/JobCardRecord'

const filterReply = record({
  major_count_response_list: listOf(
    record({ zhaopin_major_name: filledText, zhaopin_major_code: text }, 'zhaopin_major_name'),
  ),
  city_count_response_list: listOf(record({ province: filledText, city: filledText }, 'province', 'city')),
})

/** By what the jobs on a company's home can be filtered. */
export const getJobFilter = (query: object = {}) =>
  kt_get('/cooperation/job_major_info', { ...query }).then(readAs(filterReply))

const majorReply = record({ search_recs: listOf(filledText), cities: placeGroups })

/** The same for its space, and for a search among its jobs. */
export const getMajorInfo = (query: object = {}) =>
  kel_get('/bizjobs/getCompanyJobMajorInfoService', { ...query }, AppConfig.node).then(readAs(majorReply))

const jobs = listOf(jobCardRecord)
const listReply = record({ remain: flag, data: record({ stick_data: jobs, normal_data: jobs }) })

/** A page of the jobs that a search among them may show, the pinned ones first. */
export async function getCompanyJobs(query: object) {
  const reply = await kel_get('/bizjobs/getCompanyJobListService', query, AppConfig.node).then(readAs(listReply))
  const { stick_data = [], normal_data = [] } = reply.data ?? {}
  const list = [...stick_data.map(job => ({ ...job, isstick: true })), ...normal_data]
  return { list: list.filter(({ not_view }) => not_view === 0).map(withYears), remain: Number(reply.remain) }
}

/** On a card, "any" alone would not say of what. */
const withYears = (job: JobCardRecord): JobCardRecord =>
  job.worktime === '不限' ? { ...job, worktime: '经验不限' } : job

const sugReply = record({ suggestions: listOf(record({ text: filledText }, 'text')) })

/** Titles of jobs that a text may become. */
export const getJobTitles = (query: string) =>
  kel_get('search/web/suggest', { ptype: 'job', query, frm: 'company_job' }).then(readAs(sugReply))
