import type { Follow } from '@/core/list/Follow'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { followJobs } from '@/page/job/card/followJobs'
import { jobCardRecord } from '@/page/job/JobCardRecord'

const companyInfo = record({
  name: text,
  stdname: text,
  clogo: text,
  stage: text,
  people: text,
  industry: text,
  jobs_cnt: number,
  honor: text,
})

export interface CompanyInfo extends Shaped<typeof companyInfo> {}

const hiringCompany = record({ webcid: id, cinfo: companyInfo, jd_infos: jobCardRecord }, 'webcid')

/** A company with one of the jobs that it offers. */
export interface HiringCompany extends Shaped<typeof hiringCompany> {}

const companyTab = record({ tab_id: text, name: text }, 'tab_id')

export interface CompanyTab extends Shaped<typeof companyTab> {}

export const companyPage = record({
  tabs: listOf(companyTab),
  list: listOf(hiringCompany),
  remain: number,
  total: number,
})

/** One page of them. The first of all brings the tabs, and says which lists they are. */
export interface CompanyPage extends Shaped<typeof companyPage> {
  pageAB?: number
  /** Its own number. */
  page?: number
}

export const followHiring: Follow<HiringCompany> = change =>
  followJobs(apply => change(companies => apply(companies.flatMap(({ jd_infos }) => jd_infos ?? []))))
