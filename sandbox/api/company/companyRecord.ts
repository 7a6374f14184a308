/*
 * Builds the one record by which companies appear in cards, headers and lists, and keeps what it
 * counts in step with the lists themselves. Jobs come from two sources, those of the company and
 * those open on the market, and pass through `openJobsOf` and then `jobsOf`, whose length is the
 * count shown. Who follows what is kept in the world as a set for each member, which
 * `followsCompany` reads and `changeFollowing` alters.
 */
import { partition } from 'es-toolkit'
import type { Context } from 'hono'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { companies } from '../../world/companies'
import { companyFacts, logoOf } from '../../world/company/companyFacts'
import { type CompanyJob, companyJobs } from '../../world/company/companyJobs'
import { companyQuestions } from '../../world/company/companyQuestions'
import { companyReviews } from '../../world/company/companyReviews'
import { followedCompanies } from '../../world/followedCompanies'
import { jobMarket, type OfferedJob } from '../../world/jobMarket'
import type { ApiEnv } from '../ApiEnv'
import { stageOf } from '../job/companySize'

export const followsCompany = ({ var: { world, member } }: Context<ApiEnv>, id: number) =>
  followedCompanies(world).get(member.id)?.has(id) ?? false

/** Under which it is followed, or no longer. */
export function changeFollowing({ var: { world, member } }: Context<ApiEnv>, id: number, status = '1') {
  const followed = followedCompanies(world).get(member.id) ?? new Set()
  // Someone's first follow starts with a new set, which must be put into the map or the change
  // would be lost.
  followedCompanies(world).set(member.id, followed)
  // Only '0' unfollows; a missing status counts as '1'. Repeating either changes nothing, since a
  // set holds each id once.
  if (status === '0') followed.delete(id)
  else followed.add(id)
}

type ListedJob = OfferedJob & Pick<CompanyJob, 'isstick' | 'not_view'>

/** All that a search may find there. */
export const openJobsOf = ({ var: { world } }: Context<ApiEnv>, id: number): ListedJob[] => [
  ...companyJobs(world).filter(({ company, hidden }) => company === id && !hidden),
  ...jobMarket(world)
    .filter(({ company, state }) => company === id && state === 'open')
    .map(job => ({ ...job, not_view: 0 as const })),
]

/** What the company's page lists: first the jobs that it has pinned. */
export const jobsOf = (c: Context<ApiEnv>, id: number) =>
  partition(
    openJobsOf(c, id).filter(({ not_view }) => not_view !== 1),
    ({ isstick }) => Boolean(isstick),
  ).flat()

/** A company as cards, headers and lists get it, under all the names that these know. */
export function companyRecord(c: Context<ApiEnv>, id: number): CompanyCardRecord | undefined {
  const { world } = c.var
  const company = companies(world).get(id)
  const facts = companyFacts(world).get(id)
  // A company needs both its entry and its facts; without either there is no record, and callers
  // must expect undefined.
  if (!company || !facts) return undefined
  const { name, fullName, industry } = company
  // `lacks` names groups of fields to leave out altogether: 'stdname' for the full name, 'counts'
  // for all the figures.
  const { lacks = [], members, fans } = facts
  const logo = logoOf(id, facts)
  const isFollowed = followsCompany(c, id)
  const jobs = jobsOf(c, id).length
  // The viewer's own follow is added to the stored fans, so the number moves at once: 120 fans
  // show as 121. Influence runs from 8.6 down to 7.7 by the last digit of the id; 301 gets 8.5.
  return {
    ...{ webcid: String(id), name, cname: name, title: name, clogo: logo, logo, icon_url: logo },
    ...(!lacks.includes('stdname') && { stdname: fullName }),
    ...{ stage: stageOf(company), people: company.staff, industry },
    influence: (8.6 - (id % 10) / 10).toFixed(1),
    honor: id === 301 ? '年度雇主' : '',
    ...(!lacks.includes('counts') && {
      ...{ job_count: jobs, jobs_cnt: jobs, job_cnt: jobs, user_cnt: members, fans_cnt: fans + Number(isFollowed) },
      asking_count: [...companyQuestions(world).values()].filter(({ company }) => company === id).length,
      review_count: companyReviews(world).filter(({ company }) => company === id).length,
    }),
    concern_status: Number(isFollowed),
  }
}
