/*
 * Serves two rankings of employers, one in the hot list and one for the yearly awards, both drawn
 * from rankedCompanies. A handler asks for the list, lets pageOf cut it to the request, and wraps
 * the page with ok. The award board also answers with an error when the world holds a mark for
 * that award.
 */
import { Hono } from 'hono'
import { awards, companyRanks, rankedCompanies } from '../../world/rankedCompanies'
import { stumbles } from '../../world/stumbles'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { bannerUrl } from '../pictures/urls'
import { ok, outOfOrder } from '../reply'

/** Companies in the hot list. */
export const hotCompanies = new Hono<ApiEnv>().basePath('/open/feed/v6/hot_rank')

hotCompanies.get('/company_tabs', c => ok(c, { data: pageOf(c, companyRanks).items }))

hotCompanies.get('/companies', c => {
  const { id, size } = c.var.params
  const { items, remain } = pageOf(c, rankedCompanies(Number(id)), Number(size))
  return ok(c, { ranking: items, more: remain > 0, ver: 7 })
})

hotCompanies.get('/company_banner', c =>
  ok(c, {
    banner_image: bannerUrl('dusk', '年度雇主榜', '由在这里工作过的人投票'),
    banner_url: 'https://web.kelto.example/n/content/company-rank',
  }),
)

/** The employers of the year, in a list for each award. */
export const employers = new Hono<ApiEnv>().basePath('/web')

const pageSize = ({ page_size }: Partial<Record<string, string>>) => Number(page_size ?? 15)

employers.get('/sdk/company/cooperation/23q4zal/init', c => {
  const { params } = c.var
  const companies = rankedCompanies(10)
  const { items: data, remain } = pageOf(c, companies, pageSize(params))
  return ok(c, {
    campaign_phase: params.use_frm === 'zal_2025' ? 2 : 3,
    tabs_data: awards,
    list_data: { data, remain, total: companies.length },
  })
})

employers.get('/bizjobs/company/proxy/23q4zal/board-list', c => {
  const { world, params } = c.var
  // An unknown or absent award gives -1 from indexOf, which is raised to 0, so the first award is
  // served.
  const award = Math.max(0, awards.indexOf(params.award_name ?? ''))
  // The delete succeeds only while the mark is there, so the award fails once and the next request
  // gets its list.
  if (stumbles(world).delete(`award ${award}`)) throw outOfOrder()
  const companies = rankedCompanies(10 + award)
  const { items: data, remain } = pageOf(c, companies, pageSize(params))
  return ok(c, { data, remain, total: companies.length })
})
