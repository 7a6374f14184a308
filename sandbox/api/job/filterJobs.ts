import type { Context } from 'hono'
import { type MoreOptionKind, moreOptionsQueryParamsMapReverse } from '@/page/job/filter/moreOptions'
import { salaryRangeOf } from '@/page/job/filter/salaryRanges'
import { companies } from '../../world/companies'
import { industryNames } from '../../world/jobIndustries'
import type { OfferedJob } from '../../world/jobMarket'
import type { ApiEnv } from '../ApiEnv'
import { stageOf } from './companySize'

const everything = ['', '全部', '不限', '全国', '推荐城市', '其它', '其他']

const listOf = (text = '') => text.split(',').filter(entry => !everything.includes(entry))

type Fits = (value?: string) => boolean

/** Whether a value is among those that were asked for. Who asks for none takes all. */
const among = (wanted: string[]): Fits => (wanted.length > 0 ? value => wanted.includes(value ?? '') : () => true)

/** Pages send codes or words, and write "1~3年" as well as "1-3年". */
const optionsOf = (kind: MoreOptionKind, text = '') =>
  among(listOf(text.replaceAll('~', '-')).map(option => moreOptionsQueryParamsMapReverse[kind][option] ?? option))

/** Places as "浙江|杭州", several joined by a comma; "全部" is all of a province. */
function placesOf(text = ''): (job: OfferedJob) => boolean {
  const places = text.split(',').filter(Boolean)
  if (places.length === 0) return () => true
  return ({ province, city }) =>
    places.some(place => {
      const [wanted = '', part = ''] = place.split('|')
      return wanted === province && (everything.includes(part) || part === city)
    })
}

function salaryOf({ salary_min, salary_max, salary }: Partial<Record<string, string>>) {
  const [low, high] = salary ? salaryRangeOf(salary).map(thousands => thousands * 1000) : [salary_min, salary_max]
  return ({ salary: [from, to] }: OfferedJob) =>
    to >= Number(low ?? 0) && from <= Number(high || Number.POSITIVE_INFINITY)
}

/** Those jobs that have all that the request asks for, under the names that any of the lists gives it. */
export function filterJobs<Job extends OfferedJob>({ var: { world, params } }: Context<ApiEnv>, jobs: Job[]) {
  const { province = '', city = '' } = params
  const isInProvince = among(listOf(province))
  // A municipality is written as a city of itself.
  const isInCity = among(city === province ? [] : listOf(city))
  const isInPlaces = placesOf(params.cities)
  const hasSalary = salaryOf(params)
  const hasDegree = optionsOf('degree', params.degree)
  const hasYears = optionsOf('work_time', params.work_time ?? params.work_times)
  const hasStage = optionsOf('finances', params.stage_id ?? params.finances)
  const hasScale = optionsOf('company_scales', params.people_id ?? params.company_scales)
  const hasField = among(listOf(params.mutual_majors))
  const industries = [listOf(params.pf), listOf(params.mj)].filter(list => list.length > 0)
  const position = listOf(params.level_three_position)[0] ?? ''

  return jobs.filter(job => {
    const company = companies(world).get(job.company ?? 0)
    const names = industryNames(company?.industry)
    return (
      (job.title.includes(position) || job.category === position) &&
      hasField(job.field) &&
      isInPlaces(job) &&
      (isInProvince(job.province) || isInProvince(job.city)) &&
      isInCity(job.city) &&
      hasSalary(job) &&
      hasDegree(job.degree) &&
      hasYears(job.years) &&
      hasStage(company && stageOf(company)) &&
      hasScale(company?.staff) &&
      industries.every(wanted => wanted.some(name => names.includes(name)))
    )
  })
}
