/*
 * Describes two ways of asking for a company's jobs behind one interface, so that the same filter
 * store and list can work with either. A source first supplies the options for position and place,
 * then turns the chosen values into request fields, and finally fetches pages with them. Places
 * travel as one text such as 广东-深圳 and are split into province and city only when the query is
 * made.
 */
import type { ListPage } from '@/core/list/getFilledPage'
import { toast_error_handler_with_throw } from '@/core/message/toast_error_handler'
import { getCompanyJobs, getJobFilter, getMajorInfo } from '@/page/company/job/companyJobRequests'
import { handleLocals, placeNamed, placeQuery, placesIn } from '@/page/company/job/companyPlaces'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { fetchJobList } from '@/page/job/list/fetchJobList'

/** What is asked of a job. */
export type CompanyJobFilterKind = 'position' | 'locals' | 'work_times' | 'salary'

export interface JobOption {
  name: string
  value: string
}

/** The chosen values. */
export type CompanyJobChoice = Record<CompanyJobFilterKind, string>

/** The two pages of a company ask for its jobs, and for what these can be filtered by, in ways of their own. */
export interface CompanyJobSource {
  getOptions: (
    query: object,
  ) => Promise<Pick<Record<CompanyJobFilterKind, readonly JobOption[]>, 'position' | 'locals'>>
  /**
   * Work years and salary pass through under their own names; position and place are renamed or
   * split by each source.
   */
  toQuery: (choice: CompanyJobChoice) => object
  getJobs: (query: { page: number }) => Promise<ListPage<JobCardRecord>>
}

/**
 * The empty value means that no position is asked for.
 */
const anyPosition = { name: '全部', value: '' }
const anyPlace = { name: '全部', value: '全部' }

/** Of its home. */
export const homeJobs: CompanyJobSource = {
  async getOptions(query) {
    const { major_count_response_list: majors = [], city_count_response_list: cities = [] } = await getJobFilter(query)
    const named = majors.map(({ zhaopin_major_name: name, zhaopin_major_code: value = '' }) => ({ name, value }))
    // A province equal to its city becomes one word: 北京 and 北京 give 北京, while 广东 and 深圳 give
    // 广东-深圳.
    const places = cities.map(({ province, city }) => placeNamed(province, city))
    return {
      position: [anyPosition, ...named],
      locals: [anyPlace, ...places.map(place => ({ ...place, value: place.name }))],
    }
  },
  // placeQuery also translates special places: 海外-其他 is asked for as province 海外 with city 全部.
  toQuery: ({ position, locals, ...others }) => ({ ...others, zhaopin_major_code: position, ...placeQuery(locals) }),
  async getJobs(query) {
    const { job_list: list, remain } = await fetchJobList(query)
    return { list, remain: Number(remain) }
  },
}

/** Of its space. */
export const spaceJobs: CompanyJobSource = {
  async getOptions(query) {
    const { search_recs = [], cities } = await getMajorInfo(query).catch(toast_error_handler_with_throw)
    return {
      position: [anyPosition, ...search_recs.map(name => ({ name, value: name }))],
      locals: [anyPlace, ...placesIn(cities).map(place => ({ ...place, value: place.name }))],
    }
  },
  toQuery: ({ position, locals, ...others }) => {
    // A text without a dash fills both fields, so 北京 gives province 北京 and city 北京, and 全部 gives
    // 全部 twice. The short name is left out of the query.
    const { province, city } = handleLocals(locals)
    return { ...others, search_rec: position, province, city }
  },
  getJobs: getCompanyJobs,
}
