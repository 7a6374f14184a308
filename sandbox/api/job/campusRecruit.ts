/*
 * Serves campus recruiting: the student's wishes and profile, a filtered list of jobs, and saving
 * jobs. What a student saves is kept in the world by member id and comes back through
 * `/bootstrap`. The job list does not read those stored wishes; it filters by the preferences sent
 * with the request. Every job goes out through `jobRecord`, which marks whether this member has
 * saved it.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import { readJson } from '@/core/host/Json'
import {
  type CampusJob,
  type CampusStudent,
  campusJobs,
  campusPositions,
  campusStudents,
  savedCampusJobs,
} from '../../world/campusJobs'
import { companies } from '../../world/companies'
import { industryNames, jobIndustries } from '../../world/jobIndustries'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { companyUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

/**
 * Without a value the label serves as one, so cities, industries and positions come back from the
 * page as plain names.
 */
const option = (label: string, value: string | number = label) => ({ label, value })

const options = {
  cities: {
    default: ['北京', '上海', '深圳', '杭州', '成都', '合肥'].map(name => option(name)),
    extra: ['杭州', '南京', '武汉', '苏州', '长沙', '广州'].map(name => option(name)),
  },
  industries: jobIndustries.slice(0, 12).map(({ name }) => option(name)),
  positions: Object.keys(campusPositions).map(name => option(name)),
  degree: [option('不限', 0), option('本科', 1), option('硕士', 2), option('博士', 3), option('专科', 4)],
}

export const campusRecruit = new Hono<ApiEnv>().basePath('/open/job/v3/campus_recruit')

/**
 * One object shared by all who have saved nothing yet, so it must not be changed in place; saving
 * stores a new object instead.
 */
const newStudent: CampusStudent = { preference: { cities: [], industries: [], positions: [] }, profile: {} }

const studentOf = ({ var: { world, member } }: Context<ApiEnv>) => campusStudents(world).get(member.id) ?? newStudent

campusRecruit.post('/bootstrap', c => ok(c, { data: { ...studentOf(c), options } }))
campusRecruit.get('/position_categories', c => ok(c, { data: campusPositions }))

/**
 * Lists arrive as JSON text in a parameter, with an empty list as the fallback.
 */
const names = (text?: string) => readJson<string[]>(text, [])
/**
 * The two values of `type` that save one half of the form; any other value replaces both halves.
 */
const [intentAlone, profileAlone] = ['1', '2']

campusRecruit.post('/profile/save', c => {
  const { world, member, params } = c.var
  // Read before the write, because the half that is not being saved is carried over from here.
  const before = studentOf(c)
  const { preference_cities, preference_industries, preference_positions, graduate_year, degree, school, major } =
    params
  campusStudents(world).set(member.id, {
    preference:
      params.type === profileAlone
        ? before.preference
        : {
            cities: names(preference_cities),
            industries: names(preference_industries),
            positions: names(preference_positions),
          },
    profile:
      params.type === intentAlone
        ? before.profile
        : { graduate_year: Number(graduate_year), degree: Number(degree), school, major },
  })
  return ok(c)
})

/**
 * The key is member id, a space and job id, and the save and unsave routes must build it in the
 * same way.
 */
const isSaved = ({ var: { world, member } }: Context<ApiEnv>, { jid }: CampusJob) =>
  savedCampusJobs(world).has(`${member.id} ${jid}`)

/**
 * Salary and age are worked out from the id, so a job looks the same on each request: 10 % 9 is 1,
 * which gives 13k-19k and 2 days ago. Ids divisible by 4 have an empty salary.
 */
function jobRecord(c: Context<ApiEnv>, job: CampusJob) {
  const { jid, company: cid, title, city, degree, source_url } = job
  const company = companies(c.var.world).get(cid)
  return {
    jid,
    cid,
    title,
    source_url,
    is_saved: isSaved(c, job),
    company_name: company?.name,
    company_logo: companyUrl(cid),
    industry: company?.industry,
    city,
    degree: `${degree}及以上`,
    graduate_text: '应届毕业生',
    salary_text: jid % 4 ? `${12 + (jid % 9)}k-${18 + (jid % 9)}k` : '',
    publish_text: `${1 + (jid % 9)}天前`,
  }
}

/** A word is looked for in titles and names; else what the student wishes decides. */
function wanted(c: Context<ApiEnv>) {
  // The order of the checks sets what wins: a keyword overrides the mode, and both a keyword and
  // the saved mode ignore the preferences.
  const { mode, keyword, preference_cities, preference_industries, preference_positions } = c.var.params
  const all = campusJobs(c.var.world)
  const companyOf = ({ company }: CampusJob) => companies(c.var.world).get(company)
  if (keyword) return all.filter(job => `${job.title} ${companyOf(job)?.name}`.includes(keyword))
  if (mode === 'saved') return all.filter(job => isSaved(c, job))

  const [cities, industries] = [names(preference_cities), names(preference_industries)]
  // A position may be a category, which expands to the titles under it; a name that is no category
  // is taken as a title itself.
  const titles = names(preference_positions).flatMap(name => campusPositions[name] ?? [name])
  // An empty list sets no limit, and a job has to pass all three. For industries one shared name
  // is enough.
  const found = all.filter(
    job =>
      (cities.length === 0 || cities.includes(job.city)) &&
      (titles.length === 0 || titles.includes(job.title)) &&
      (industries.length === 0 || industryNames(companyOf(job)?.industry).some(name => industries.includes(name))),
  )
  // `toReversed` makes a copy, so the order of the stored jobs is left alone.
  return mode === 'latest' ? found.toReversed() : found
}

campusRecruit.post('/jobs', c => {
  const jobs = wanted(c)
  const { items, remain, page } = pageOf(c, jobs)
  // `total` counts all matches, not just this page, and `remain` is cut down to 0 or 1.
  return ok(c, {
    data: items.map(job => jobRecord(c, job)),
    page,
    total: jobs.length,
    remain: Number(remain > 0),
    recid: 'campus',
    jtk: `campus-${page}`,
  })
})

function findJob(c: Context<ApiEnv>) {
  const job = campusJobs(c.var.world).find(({ jid }) => jid === Number(c.var.params.jid))
  if (!job) throw new ApiError(1, '职位已下线')
  return job
}

campusRecruit.post('/job/detail', c => {
  const job = findJob(c)
  return ok(c, {
    data: {
      job: {
        ...jobRecord(c, job),
        description: `1. 在导师带领下参与${job.title}的日常工作；\n2. 三个月内独立负责一个小项目；\n3. 每两周一次分享。`,
        requirements: '1. 学习能力强，愿意问问题；\n2. 有相关实习或课程项目者优先。',
      },
    },
  })
})

campusRecruit.post('/job/save', c => {
  // `findJob` throws for an unknown id before anything is added, so only ids of existing jobs are
  // stored. Saving twice leaves one entry.
  savedCampusJobs(c.var.world).add(`${c.var.member.id} ${findJob(c).jid}`)
  return ok(c)
})
campusRecruit.post('/job/unsave', c => {
  savedCampusJobs(c.var.world).delete(`${c.var.member.id} ${findJob(c).jid}`)
  return ok(c)
})
