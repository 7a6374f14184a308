/*
 * Serves the internships: a square of cards narrowed by filters, a list ranked by the student's
 * wishes, and the form for those wishes. The two lists differ in kind: the square drops jobs that
 * do not fit, while the recommended list keeps them and moves them down. Saved preferences affect
 * only the recommended list, which reads them afresh on each request.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { readJson } from '@/core/host/Json'
import { companies } from '../../world/companies'
import { type Internship, internPreferences, internships } from '../../world/internships'
import { provinceOf } from '../../world/jobPlaces'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { companyUrl } from '../pictures/urls'
import { ok } from '../reply'
import { filterJobs } from './filterJobs'
import { ejidOf, jobRecord } from './jobRecord'

/**
 * Serves as the default too, so a request without a direction gets all jobs.
 */
const everything = '全部'

/** All of a direction, or those whose title has the word. */
const within = (jobs: Internship[], direction = everything) =>
  direction === everything
    ? jobs
    : jobs.filter(({ direction: own, title }) => own === direction || title.includes(direction))

export const internshipApi = new Hono<ApiEnv>().basePath('/open/job/v3/intern')

internshipApi.get('/job_square_cards', c => {
  const jobs = within(internships(c.var.world), c.var.params.tag)
  // The direction is applied first, then the common job filters, and the page is cut from what is
  // left.
  const { items, remain } = pageOf(c, filterJobs(c, jobs))
  return ok(c, {
    items: items.map(job => jobRecord(c, job)),
    remain: Number(remain > 0),
  })
})

/** In the words of the zone for students, which names its fields in its own way. */
function internRecord(c: Context<ApiEnv>, job: Internship) {
  // A job whose company is not found is still listed, with an empty name and no logo.
  const company = companies(c.var.world).get(job.company ?? 0)
  return {
    campus_job_id: job.id,
    jid: job.id,
    ejid: ejidOf(job),
    title: job.title,
    companyName: company?.name ?? '',
    companyLogo: company && companyUrl(company.id),
    cityText: job.city,
    salaryText: `${job.pay}元/天`,
    daysText: `每周${job.days}天`,
    durationText: `${job.months}个月`,
    summary: `1. ${job.description}\n2. 每周和导师一对一。`,
    requirements: '• 每周到岗时间稳定\n• 对业务有好奇心',
    // For some one applies on the employer's own site.
    source_url: job.id % 3 === 0 ? `https://careers.company-${job.company}.example/intern/${job.id}` : '',
    share_url: `${AppConfig.node}jobs/detail/${ejidOf(job)}`,
  }
}

const interests = [
  { code: 'unlimited', label: '不限方向', is_all: true },
  { code: 'ai', label: 'AI' },
  { code: 'product', label: '产品' },
  { code: 'operation', label: '运营' },
  { code: 'research', label: '研发' },
]

const preferenceOf = ({ var: { world, member } }: Context<ApiEnv>) => internPreferences(world).get(member.id)

internshipApi.get('/recommend_list', c => {
  const { position = everything } = c.var.params
  // The defaults also step in for a saved `days` or `duration` that is undefined, so a wish left
  // open is measured against 7 days and 12 months.
  const { interest_codes = [], cities = [], days = 7, duration = 12 } = preferenceOf(c) ?? {}
  // Wishes are stored as codes while jobs carry the label, so codes are turned into labels before
  // they are compared.
  const wished = interests.filter(({ code }) => interest_codes.includes(code)).map(({ label }) => label)
  // A wish may name a province instead of a city, so both are tried.
  const isNear = ({ city }: Internship) => cities.includes(city) || cities.includes(provinceOf(city))
  /** The direction counts most, then the city, then the time. */
  const rank = (job: Internship) =>
    Number(!wished.includes(job.direction)) * 4 +
    Number(cities.length > 0 && !isNear(job)) * 2 +
    Number(job.days > days || job.months > Number(duration))
  // The lowest rank comes first. The weights 4, 2 and 1 keep the order strict: a job with the
  // right direction but the wrong city and time has 3, still ahead of a wrong direction with 4.
  // Equal ranks keep their order, and `toSorted` leaves the stored list as it was.
  const jobs = within(internships(c.var.world), position).toSorted((one, other) => rank(one) - rank(other))
  const { items, remain, page } = pageOf(c, jobs)
  return ok(c, {
    data: items.map(job => internRecord(c, job)),
    total: jobs.length,
    remain: Number(remain > 0),
    recid: 'intern',
    jtk: `intern-${page}`,
  })
})

internshipApi.get('/preference/info', c => {
  const preference = preferenceOf(c)
  // Without a saved preference the field is undefined and drops out of the JSON, so
  // `has_preference` is what tells the page.
  return ok(c, { has_preference: Boolean(preference), preference })
})

const option = (label: string, value: string | number) => ({ label, value })

// Days are offered as numbers but durations as text, which is why the ranking converts the
// duration before comparing.
internshipApi.get('/preference/options', c =>
  ok(c, {
    interest_options: interests,
    city_options: { default: ['北京', '上海', '杭州', '深圳', '成都', '广州'] },
    days_options: [3, 4, 5].map(days => option(`每周${days}天`, days)),
    duration_options: [option('1个月', '1'), option('3个月', '3'), option('6个月以上', '6')],
  }),
)

internshipApi.post('/preference/save', c => {
  const { world, member, params } = c.var
  // Replaces the whole preference. A missing `days` is kept undefined instead of becoming NaN, so
  // that the default of the ranking can apply.
  internPreferences(world).set(member.id, {
    interest_codes: readJson<string[]>(params.interest_codes, []),
    cities: readJson<string[]>(params.cities, []),
    days: params.days === undefined ? undefined : Number(params.days),
    duration: params.duration,
  })
  return ok(c)
})
