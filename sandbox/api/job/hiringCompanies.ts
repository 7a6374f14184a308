/*
 * Serves the tabs of hiring companies and the ranking boards. All four routes end in `list`, which
 * cuts the companies to the length of the tab, takes a page of them and adds an open job to most.
 * The two init routes also send the tabs and fill the first one, so they leave out the tab id and
 * get `popular`.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import { companies } from '../../world/companies'
import { jobMarket } from '../../world/jobMarket'
import type { ApiEnv } from '../ApiEnv'
import { jobsOf } from '../company/companyRecord'
import { pageOf } from '../pageOf'
import { companyUrl } from '../pictures/urls'
import { ok } from '../reply'
import { stageOf } from './companySize'
import { jobRecord } from './jobRecord'

const recommended = [
  { tab_id: 'popular', name: '热招公司' },
  { tab_id: 'same_trade', name: '同行公司' },
  { tab_id: 'few', name: '新锐公司' },
  { tab_id: 'none', name: '外资公司' },
]

/** The last five rank companies by what their people say of them. */
const rankings = [
  { tab_id: 'popular', name: '热招榜' },
  { tab_id: 'salary_tab', name: '薪资榜' },
  { tab_id: 'development_tab', name: '发展榜' },
  { tab_id: 'team_climate_tab', name: '氛围榜' },
  { tab_id: 'happiness_tab', name: '幸福榜' },
  { tab_id: 'high_comment_tab', name: '好评榜' },
]

/** How many companies a tab has. Those that are not named have all. */
const lengths: Record<string, number> = { few: 3, none: 0, same_trade: 5 }

/**
 * The tab decides only how many companies there are, not their order, so the ranking tabs all show
 * the same list.
 */
function list(c: Context<ApiEnv>, tab_id = 'popular') {
  const { world } = c.var
  // A tab without a length gives `slice` undefined as its end, which keeps everything, whereas the
  // 0 of `none` keeps nothing.
  const all = [...companies(world).values()].slice(0, lengths[tab_id])
  const { items, remain } = pageOf(c, all, 5)
  // Filtered once, ahead of the loop over the companies, since each of them searches it.
  const open = jobMarket(world).filter(({ state }) => state === 'open')
  // `influence` falls with the last digit of the id: 13 gives 8.6 - 0.3 = 8.3. The index is that
  // within the page, so the first company of every page has the honor.
  return {
    list: items.map((company, index) => {
      // The first open job stands for the company; with none, `jd_infos` is left undefined.
      const job = open.find(job => job.company === company.id)
      return {
        webcid: String(company.id),
        cinfo: {
          webcid: String(company.id),
          name: company.name,
          stdname: company.fullName,
          clogo: companyUrl(company.id),
          stage: stageOf(company),
          people: company.staff,
          industry: company.industry,
          jobs_cnt: jobsOf(c, company.id).length,
          influence: 8.6 - (company.id % 10) / 10,
          honor: index === 0 ? '年度雇主' : '',
        },
        // Every fourth has none to show.
        jd_infos: job && company.id % 4 ? jobRecord(c, job) : undefined,
      }
    }),
    remain,
    total: all.length,
  }
}

export const hiringCompanies = new Hono<ApiEnv>().basePath('/web/sdk/company/cooperation')
hiringCompanies.get('/recommend/init', c => ok(c, { tabs: recommended, ...list(c) }))
hiringCompanies.get('/recommend/popular', c => ok(c, list(c, c.var.params.tab_id)))
hiringCompanies.get('/recommend/billboard_init', c => ok(c, { tabs: rankings, ...list(c) }))
hiringCompanies.get('/billboard/list', c => ok(c, list(c, c.var.params.tab_id)))
