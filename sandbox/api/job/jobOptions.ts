/*
 * Offers the choices for job filters and job preferences, and suggests names for a typed keyword.
 * The filters and preference constants are built once when the module loads and are the same for
 * every member. Suggestions are worked out per request, those for companies from the world of that
 * request.
 */
import { Hono } from 'hono'
import type { Branch } from '@/core/member/Branch'
import { type MoreOptionKind, moreOptionsQueryParamsMap } from '@/page/job/filter/moreOptions'
import { SALARY_RANGE_OPTIONS } from '@/page/job/filter/salaryRanges'
import { companies } from '../../world/companies'
import { jobIndustries } from '../../world/jobIndustries'
import { jobPlaces } from '../../world/jobPlaces'
import { positionWays } from '../../world/positionCategories'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/**
 * Without a code the name serves as value too: option('北京') gives 北京 for both.
 */
const option = (name: string, value: string | number = name) => ({ name, value })

/**
 * The arrow function is needed: handing option to map directly would pass the index as value,
 * giving 0, 1, 2 instead of the names.
 */
const withAll = (names: string[]) => ['全部', ...names].map(name => option(name))

/**
 * The 不限 of the shared map is left out because 全部 takes its place at the front.
 */
const namesOf = (kind: MoreOptionKind) =>
  withAll(Object.keys(moreOptionsQueryParamsMap[kind]).filter(name => name !== '不限'))

const recommendedCities = ['北京', '上海', '深圳', '杭州', '广州', '成都', '南京']

const places = Object.entries(jobPlaces)

/** What the lists of jobs can be filtered by. */
const filterOptions = {
  locals: [
    { ...option('推荐城市'), items: ['全国', ...recommendedCities].map(name => option(name)) },
    ...places.map(([name, cities]) => ({
      ...option(name),
      items: ['全部', ...cities, '其它'].map(name => option(name)),
    })),
  ],
  profession: [
    { ...option('全部'), items: [option('全部')] },
    ...jobIndustries.map(({ name, code, sub = [] }) => ({
      ...option(name, code),
      items: [option('全部'), ...sub.map(({ name, code }) => option(name, code))],
    })),
  ],
  salaries: withAll(SALARY_RANGE_OPTIONS.map(({ label }) => label)),
  degrees: namesOf('degree'),
  worktimes: namesOf('work_time'),
  finances: namesOf('finances'),
  compsize: namesOf('company_scales'),
  sortby: [option('默认排序', 'default'), option('最新发布', 'new'), option('薪资最高', 'salary')],
}

export const jobFilter = new Hono<ApiEnv>().basePath('/web/sdk/search/job_filter')
jobFilter.get('/', c => ok(c, { data: filterOptions }))

/**
 * It takes one parameter, so it can go straight to map, whose index is ignored.
 */
const value = (value: string) => ({ value })

/**
 * Runs from 1 to 30 in ones, then from 40 to 260 in tens. Each but the last serves as a lower
 * bound, so that every one has an upper bound above it. Upper bounds reach twice the lower plus
 * 10: for 10k they run from 11k to 30k, for 250k there is just 260k.
 */
const thousands = [
  ...Array.from({ length: 30 }, (_, index) => index + 1),
  ...Array.from({ length: 23 }, (_, index) => 40 + index * 10),
]

/** The same places and salaries in the form that the preference takes. */
const constants = {
  location: places.map(([province, cities]) => ({ value: province, childs: ['全部', ...cities, '其它'].map(value) })),
  salary: thousands.slice(0, -1).map(low => ({
    value: `${low}k`,
    childs: thousands.filter(high => high > low && high <= low * 2 + 10).map(high => value(`${high}k`)),
  })),
  job_levels: ['初级', '中级', '高级', '资深', '管理岗'].map((value, place) => ({ id: place + 1, value })),
}

export const jobConstants = new Hono<ApiEnv>().basePath('/open/job/v3/zhaopin_const')
jobConstants.get('/', c => ok(c, constants))

/** Names that the server makes of a few letters. */
export const jobNames = new Hono<ApiEnv>().basePath('/web/sdk/jobs')

jobNames.get('/get_mapping_pfs', c => ok(c, { mapping_pfs: jobIndustries }))

/**
 * Branches and their finer ones in one list. A finer code is joined to that of its branch, so 5
 * under 3 becomes "3_5"; the filter above sends the finer code alone.
 */
const flat = jobIndustries.flatMap(({ code, name, sub = [] }: Branch) => [
  { code, name },
  ...sub.map(finer => ({ code: `${code}_${finer.code}`, name: finer.name })),
])

jobNames.get('/get_profession_sugs', c => {
  const { keyword = '' } = c.var.params
  // Both sides are lowered, so case does not matter. Without a keyword every name fits and the
  // whole list is sent.
  return ok(c, { data: flat.filter(({ name }) => name.toLowerCase().includes(keyword.toLowerCase())) })
})

jobNames.get('/get_position_sugs', c => {
  const { keyword = '' } = c.var.params
  // Only names of the third level are searched, and here case does matter.
  return ok(c, {
    data: positionWays.filter(way => way.lv3_name.includes(keyword)).map(way => ({ name: way.lv3_name })),
  })
})

jobNames.get('/get_company_sugs', c => {
  const { keyword = '' } = c.var.params
  // The search goes over the full name, while the reply carries the short one, so a suggestion
  // need not contain the keyword.
  const known = [...companies(c.var.world).values()].filter(({ fullName }) => fullName.includes(keyword))
  // What nobody has registered is answered too, without a number.
  return ok(c, { data: [...known.map(({ id, name }) => ({ cid: id, name })), { cid: 0, name: keyword }] })
})
