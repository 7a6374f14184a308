/*
 * Serves the frame of a company's page: its record, tabs, managers, average scores, skin, products
 * and account, and takes note of who follows it. The handlers read the company from `webcid` and
 * look up its facts anew on each request. A company without facts gets empty or missing fields and
 * no error, whereas following one that does not exist is refused. The paths of the web host, at
 * the end, suggest other companies and choose between the old page and the new.
 */
import { type Context, Hono } from 'hono'
import { defaultTabs } from '@/page/company/data/companyTabs'
import { companies } from '../../world/companies'
import { companyFacts } from '../../world/company/companyFacts'
import { companyReviews } from '../../world/company/companyReviews'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { avatarUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'
import { changeFollowing, companyRecord, followsCompany } from './companyRecord'

const idOf = ({ var: { params } }: Context<ApiEnv>) => Number(params.webcid)
const factsOf = (c: Context<ApiEnv>) => companyFacts(c.var.world).get(idOf(c))

/** The tabs that the app does not know by itself. */
const furtherTabs: Record<string, { id: string; name: string }> = {
  feed: { id: '7', name: '精选' },
  enterprise_feed: { id: '8', name: '企业动态' },
  live: { id: '9', name: '直播' },
}

/**
 * The app's own definition of a tab wins over the further ones. A key that neither knows comes
 * back with nothing but itself.
 */
const tabOf = (key: string) => ({ key, ...(defaultTabs.find(tab => tab.key === key) ?? furtherTabs[key]) })

export const companyHome = new Hono<ApiEnv>().basePath('/open/cooperation')

companyHome.get('/front-stage/get-company-info', c => {
  const { tabs, managers = [], showsProducts } = factsOf(c) ?? {}
  // The version is part of the field's name: tabs of version 'v3' go out as `tab_info_v3`. Without
  // tabs the field is missing.
  return ok(c, {
    cinfo: companyRecord(c, idOf(c)),
    claim_udata: managers.map(id => {
      // A manager who is not among the people stays in the list, without name and position.
      const { name, position } = people(c.var.world).get(id) ?? {}
      return { id, name, position, avatar: avatarUrl(id), target: `vornkelto://rct?component=ContactDetail&uid=${id}` }
    }),
    ...(tabs && { [`tab_info_${tabs.version}`]: tabs.keys.map(tabOf) }),
    show_products: showsProducts ? 1 : 0,
  })
})

// Two of the app's pages ask for the same.
companyHome.on('GET', ['/get_billboard_score', '/get_billboard_score_v3'], c => {
  const { world, member } = c.var
  const reviews = companyReviews(world).filter(({ company }) => company === idOf(c))
  const average = (values: number[]) => {
    // A 0 stands for a score that was not given and must not pull the average down: 80, 0 and 60
    // make 70, not 47. With no scores at all the result is 0.
    const given = values.filter(Boolean)
    return given.length > 0 ? Math.round(given.reduce((sum, value) => sum + value, 0) / given.length) : 0
  }
  // The same rule by which `addReview` refuses a second rating, so the page does not offer what
  // would fail.
  const hasRated = reviews.some(({ post, gossip }) => (post ?? gossip)?.author === member.id)
  const parts = ['salary', 'team', 'development', 'happiness'] as const
  return ok(c, {
    review_count: reviews.length,
    can_review: !hasRated,
    total: average(reviews.map(({ total }) => total)),
    scores: Object.fromEntries(parts.map(part => [part, average(reviews.map(({ scores }) => scores[part]))])),
    ...(idOf(c) === 301 && { rank_text: '优企榜第 3 名', rank_target: 'https://web.kelto.example/company/rank' }),
  })
})

companyHome.get('/skin/get-cid-skin-config', c => {
  const { skin } = factsOf(c) ?? {}
  return ok(c, { data: { config_status: skin ? 1 : 0, model_config: skin ?? '' } })
})

companyHome.get('/product/get-product-list', c => ok(c, { product_list: factsOf(c)?.products }))

companyHome.get('/basic/corp-account', c => {
  // The account's number is the company's plus 5000, so 301 has 5301; `get_pick_content` takes the
  // 5000 off again. Without a name there is no account.
  const { name, clogo } = companyRecord(c, idOf(c)) ?? {}
  return ok(c, { account: name && { id: idOf(c) + 5000, name, avatar: clogo } })
})

companyHome.get('/middle_user_concern', c => {
  const { world, params } = c.var
  // Checked first, so that nobody comes to follow a company that is not there.
  if (!companies(world).has(idOf(c))) throw new ApiError(30404, '没有找到这家公司')
  changeFollowing(c, idOf(c), params.status)
  return ok(c)
})

/** What a company's page asks of the web host. */
export const companyPages = new Hono<ApiEnv>().basePath('/web')

companyPages.get('/bizjobs/getCompanyAttentionRecommendList', c => {
  const { industry } = companies(c.var.world).get(idOf(c)) ?? {}
  // Neither the company itself nor those the member follows already are suggested.
  const others = [...companies(c.var.world).values()].filter(({ id }) => id !== idOf(c) && !followsCompany(c, id))
  // Companies of the same industry move to the front and otherwise keep their order. The rest stay
  // in the list and fill up the six places.
  const alike = others.toSorted((one, other) => Number(other.industry === industry) - Number(one.industry === industry))
  return ok(c, { data: alike.slice(0, 6).map(({ id }) => companyRecord(c, id)) })
})

/** The companies with an older page still have that. */
companyPages.get('/sdk/company/should_redirect_to_new', c =>
  ok(c, { shouldRedirectToNew: factsOf(c)?.tabs?.version !== 'v3' }),
)
