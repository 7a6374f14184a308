/*
 * Serves a company's jobs and the choices for filtering them, for two pages that ask differently.
 * The open API filters by codes and reads `jobsOf`; the web host filters by the category's name
 * and reads `openJobsOf`. In both, a job without a category counts under its title.
 */
import { groupBy, uniq, uniqBy } from 'es-toolkit'
import { type Context, Hono } from 'hono'
import type { OfferedJob } from '../../world/jobMarket'
import type { ApiEnv } from '../ApiEnv'
import { filterJobs } from '../job/filterJobs'
import { jobRecord } from '../job/jobRecord'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { jobsOf, openJobsOf } from './companyRecord'

const municipalities = ['北京', '上海', '重庆', '天津']

const idOf = ({ var: { params } }: Context<ApiEnv>) => Number(params.webcid)

/** Codes of the categories are known by their place. */
const majorsOf = (jobs: OfferedJob[]) => uniq(jobs.map(({ category, title }) => category ?? title))
/**
 * The first category is 1001, the third 1003.
 */
const codeOf = (place: number) => String(1001 + place)

/** The jobs of a company as its page asks for them. */
export function filteredJobsOf(c: Context<ApiEnv>) {
  const jobs = jobsOf(c, idOf(c))
  const { zhaopin_major_code } = c.var.params
  // A code means something only within the same list in the same order, so this must start from
  // the same jobs as `job_major_info`, before any filtering. An unknown or missing code leaves all
  // jobs in.
  const wanted = majorsOf(jobs).find((_, place) => codeOf(place) === zhaopin_major_code)
  return filterJobs(c, wanted ? jobs.filter(({ category, title }) => (category ?? title) === wanted) : jobs)
}

export const jobsOfHome = new Hono<ApiEnv>().basePath('/open/cooperation')

jobsOfHome.get('/job_major_info', c => {
  const jobs = jobsOf(c, idOf(c))
  // In a municipality the province stands in for the city, so jobs in two districts of 上海 become
  // one entry below.
  const places = jobs.map(({ province, city }) => ({
    province,
    city: municipalities.includes(province) ? province : city,
  }))
  return ok(c, {
    major_count_response_list: majorsOf(jobs).map((zhaopin_major_name, place) => ({
      zhaopin_major_name,
      zhaopin_major_code: codeOf(place),
    })),
    city_count_response_list: uniqBy(places, ({ province, city }) => `${province} ${city}`),
  })
})

export const jobsOfSpace = new Hono<ApiEnv>().basePath('/web/bizjobs')

jobsOfSpace.get('/getCompanyJobMajorInfoService', c => {
  const jobs = openJobsOf(c, idOf(c))
  // One entry for each province, with each of its cities once.
  const cities = Object.entries(groupBy(jobs, ({ province }) => province)).map(([name, jobs]) => ({
    name,
    items: uniq(jobs.map(({ city }) => city)).map(name => ({ name })),
  }))
  return ok(c, { search_recs: majorsOf(jobs), cities })
})

jobsOfSpace.get('/getCompanyJobListService', c => {
  const { job_title = '', search_rec } = c.var.params
  // An empty title is part of every title, and without `search_rec` every category passes, so a
  // bare request finds all open jobs.
  const found = filterJobs(c, openJobsOf(c, idOf(c))).filter(
    ({ title, category = title }) => title.includes(job_title) && (!search_rec || category === search_rec),
  )
  // Pinned jobs come with the first page alone.
  const { items, remain, page } = pageOf(
    c,
    found.filter(({ isstick }) => !isstick),
  )
  const recordOf = (job: (typeof found)[number]) => ({ ...jobRecord(c, job), not_view: job.not_view })
  // Pinned jobs are taken out of the paged list above and sent whole with page 0, so none shows up
  // twice.
  const stick_data = page === 0 ? found.filter(({ isstick }) => isstick).map(recordOf) : []
  return ok(c, { data: { stick_data, normal_data: items.map(recordOf) }, remain: remain > 0 })
})
