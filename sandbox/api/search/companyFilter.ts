/*
 * Offers the choices by which found companies can be narrowed and applies them. The places offered
 * come from the companies of the world, while industries and sizes are fixed lists.
 * `narrowCompanies` reads the chosen values from the request and works on a list its caller has
 * found. Following a company and rating the results have routes of their own here.
 */
import { uniqBy } from 'es-toolkit'
import { type Context, Hono } from 'hono'
import { type Company, companies } from '../../world/companies'
import { companyFacts } from '../../world/company/companyFacts'
import { industries, pathTo } from '../../world/industries'
import { provinceOf } from '../../world/jobPlaces'
import type { ApiEnv } from '../ApiEnv'
import { changeFollowing } from '../company/companyRecord'
import { ApiError, ok } from '../reply'

const all = '全部'
/**
 * These texts are both label and value, and are compared literally with a company's `staff`, so
 * they must be spelled alike.
 */
const sizes = ['20-99人', '100-499人', '500-999人', '1000-9999人']

/** By what companies that were found are narrowed. */
export const companyFilter = new Hono<ApiEnv>().basePath('/web/sdk/search/company_filter')

companyFilter.get('/', c => {
  const places = [...companies(c.var.world).values()].map(({ city }) => ({ city, province: provinceOf(city) }))
  const provinces = uniqBy(places, ({ province }) => province).map(({ province }) => {
    // The set keeps a city from being listed once per company in it.
    const cities = new Set(places.filter(place => place.province === province).map(({ city }) => city))
    return { name: province, items: [all, ...cities, '其他'].map(name => ({ name })) }
  })
  return ok(c, {
    data: {
      sortby: [
        { name: '综合排序', value: 'default' },
        { name: '人数最多', value: 'members' },
      ],
      locals: provinces,
      profession: industries.map(({ name, code, sub = [] }) => ({
        ...{ name, id: code },
        items: [{ name: all }, ...sub.map(({ name, code }) => ({ name, id: code }))],
      })),
      company_scales: sizes.map(name => ({ name, value: name })),
    },
  })
})

/** The companies that a filter leaves, in its order. */
export function narrowCompanies({ var: { world, params } }: Context<ApiEnv>, found: Company[]) {
  const { province, city, pf, mj, company_scales = '[]', sortby } = params
  // The sizes arrive as JSON text, such as `["20-99人"]`; the default `[]` means no limit.
  const chosenSizes: string[] = JSON.parse(company_scales)
  // Collects the codes along the whole path of the industry, so a choice can match at whichever
  // level its code stands.
  const codes = ({ industry }: Company) =>
    pathTo(industries, industry)
      .flat()
      .map(({ code }) => code)
  // All conditions must hold together, and one whose parameter is missing or empty lets everything
  // through. Both `pf` and `mj` must be found among the codes if both are given.
  const left = found.filter(
    company =>
      (!province || provinceOf(company.city) === province) &&
      (!city || company.city === city) &&
      [pf, mj].every(code => !code || codes(company).includes(code)) &&
      (chosenSizes.length === 0 || chosenSizes.includes(all) || chosenSizes.includes(company.staff)),
  )
  // A company without facts counts as having 0 members and sinks to the end.
  const membersOf = ({ id }: Company) => companyFacts(world).get(id)?.members ?? 0
  // `toSorted` makes a new list, so the caller's stays untouched; other values of `sortby` keep
  // the order found.
  return sortby === 'members' ? left.toSorted((one, other) => membersOf(other) - membersOf(one)) : left
}

export const companyAttention = new Hono<ApiEnv>().basePath('/web/sdk/company/getCompanyAttentionService')

companyAttention.get('/', c => {
  const { webcid, status } = c.var.params
  // Checked before the change, so no following is recorded for a company that does not exist.
  if (!companies(c.var.world).has(Number(webcid))) throw new ApiError(4041, '没有找到这家公司')
  changeFollowing(c, Number(webcid), status)
  return ok(c)
})

/** How content somebody is with the companies that were found. */
export const satisfaction = new Hono<ApiEnv>().basePath('/web/sdk/member/satisfaction')

satisfaction.get('/insert', c => {
  const { satisfaction_key, chosen } = c.var.params
  // A missing `chosen` becomes an empty text, which is not among the three answers and is refused.
  if (!satisfaction_key || !['-1', '0', '1'].includes(chosen ?? '')) throw new ApiError(30061, '反馈已失效')
  return ok(c)
})
