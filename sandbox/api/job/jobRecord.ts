/*
 * Turns a job of the world into the card that is sent to the member who looks. It joins the job
 * with its company, its creator and the resumes already sent, then lays the fields of a notable
 * job over the result. Callers may in turn spread the card and replace fields, as the invitations
 * do with the id.
 */
import type { Context } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { companies } from '../../world/companies'
import type { OfferedJob } from '../../world/jobMarket'
import { notableJobs } from '../../world/notableJobs'
import { people } from '../../world/people'
import { sentResumes } from '../../world/sentResumes'
import { employerOf } from '../../world/workplace'
import type { ApiEnv } from '../ApiEnv'
import { avatarUrl, companyUrl } from '../pictures/urls'
import { stageOf } from './companySize'

/**
 * This string is part of the keys for marks and sent resumes. The showcase list builds it by
 * itself, so a new form must be brought in there too.
 */
export const ejidOf = ({ id }: { id: number }) => `job-${id}`

/** Some jobs are offered in all of a province. */
const wholeProvince = ['全部', '其他']

/** A job as the lists and its own page tell one to the member who looks. */
export function jobRecord(c: Context<ApiEnv>, job: OfferedJob): JobCardRecord {
  const { world, member } = c.var
  const { id, by, title, province, city, degree, years, description } = job
  const [from, to, months] = job.salary
  const company = companies(world).get(job.company ?? 0)
  const creator = people(world).get(by)
  const ejid = ejidOf(job)
  // Pay of 200 reads "200元/天". Without it, a salary from 20000 to 35000 reads "20k-35k/月".
  const salary = job.pay ? `${job.pay}元/天` : `${from / 1000}k-${to / 1000}k/月`
  // Flags taken from remainders of the id are the same on every request. 62019 leaves 1 by 11, 3
  // by 4 and 9 by 13: salary not hidden, not new, no golden tag. The notable fields come last so
  // that they win over all of these. If no company was found, a general name is shown and
  // hunter_corner is an empty object instead of being absent.
  return {
    id,
    ejid,
    uid: by,
    cid: company?.id,
    clogo: company && companyUrl(company.id),
    company: company?.name ?? '某知名公司',
    company_stage: company && stageOf(company),
    company_scale: company?.staff,
    position: title,
    province,
    city: wholeProvince.includes(city) ? province : city,
    degree,
    worktime: years,
    degree_str: degree,
    work_time_str: years,
    description,
    type: 0,
    judge: 1,
    status: job.state === 'closed' ? 2 : 1,
    salary_str: salary,
    salary_info: salary,
    salary_share: months,
    is_hide_salary: Number(id % 11 === 3),
    deliver_status: Number(sentResumes(world).has(`${member.id} ${ejid}`)),
    traceid: `market-${id}`,
    recid: 'market',
    share_url: `${AppConfig.node}jobs/detail/${ejid}`,
    is_new_job: id % 4 === 0,
    hunter_corner: company ? undefined : {},
    golden_tag: Number(id % 13 === 0),
    user: creator && {
      name: creator.name,
      avatar: avatarUrl(by),
      company: employerOf(world, creator),
      position: creator.position,
      creator_login_time: id % 3 ? '今日活跃' : '',
    },
    ...notableJobs[id],
  }
}
