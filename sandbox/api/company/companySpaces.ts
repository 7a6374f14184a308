/*
 * Serves lists of companies and of what their people publish. A post belongs to a space through
 * its author's present employer, so `postsOf` needs only company ids: one for a single space, or
 * the whole followed set for the combined feed. Followed companies come in the order of the set,
 * which the picture cards then turn round or sort. Companies themselves are sent as
 * `companyRecord` makes them.
 */
import { uniq } from 'es-toolkit'
import { type Context, Hono } from 'hono'
import { companies } from '../../world/companies'
import { followedCompanies } from '../../world/followedCompanies'
import { people } from '../../world/people'
import { posts } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { listItem } from '../content/feedItem'
import { pageOf } from '../pageOf'
import { sceneUrl } from '../pictures/urls'
import { ok } from '../reply'
import { companyRecord } from './companyRecord'

/** The spaces of companies: which there are, what they publish, and those that the member follows. */
export const companySpaces = new Hono<ApiEnv>().basePath('/open/cooperation')

/**
 * Undefined industries mean no limit, while an empty list matches no company. An unknown code
 * finds no category and so behaves like 'hot'.
 */
const categories = [
  { code: 'hot', name: '热门', industries: undefined },
  { code: 'internet', name: '互联网', industries: ['企业服务', '工具软件', '交通出行', '金融科技', '游戏'] },
  { code: 'retail', name: '消费', industries: ['餐饮连锁', '零售'] },
  { code: 'make', name: '制造', industries: ['半导体', '医疗器械', '物流仓储'] },
  { code: 'serve', name: '服务', industries: ['品牌咨询', '职业教育'] },
  { code: 'energy', name: '能源', industries: [] },
]

companySpaces.get('/hot_company_list', c => {
  const { code } = c.var.params
  const { industries } = categories.find(category => category.code === code) ?? {}
  // `??` replaces only undefined, so a false from `includes` still shuts the company out.
  const found = [...companies(c.var.world).values()].filter(({ industry }) => industries?.includes(industry) ?? true)
  const { items, remain } = pageOf(c, found)
  return ok(c, {
    types: categories.map(({ code, name }) => ({ code, name })),
    data: items.map(({ id }) => companyRecord(c, id)),
    remain,
  })
})

/** By `latest_id` and `before_id`, which lists send back. */
function postsOf(c: Context<ApiEnv>, spaces: readonly number[]) {
  const { world, member, params } = c.var
  // Authors who are unknown or have no employer count as company 0.
  const written = posts(world).filter(({ author }) => spaces.includes(people(world).get(author)?.company ?? 0))
  const top = written.filter(({ id }) => String(id) === params.top_content_id)
  // The wanted post goes first, and `uniq` drops its second appearance further down. This happens
  // before paging, so it takes up a place on the first page.
  const { items, remain } = pageOf(c, uniq([...top, ...written]))
  const feeds = items.map(post => listItem(post, world, member))
  // The ids are those at the two ends of this page, or 0 when the page is empty.
  return { feeds, remain, before_id: items.at(-1)?.id ?? 0, latest_id: items[0]?.id ?? 0 }
}

companySpaces.get('/space_content_list', c => ok(c, postsOf(c, [Number(c.var.params.webcid)])))

/**
 * Each company keeps the same scene, chosen by its id: 301 % 5 is 1, so it gets 'charts'.
 */
const scenes = ['desk', 'charts', 'plants', 'tea', 'meeting'] as const

/** In the order in which the member came to follow them. */
const followedBy = ({ var: { world, member } }: Context<ApiEnv>) => [...(followedCompanies(world).get(member.id) ?? [])]

companySpaces.get('/concern_space_content_list', c => ok(c, postsOf(c, followedBy(c))))

companySpaces.get('/middle_user_concern_list', c => {
  // A set keeps its order of insertion, so turning it round puts the latest followed first.
  const followed = followedBy(c).toReversed()
  const { world, params } = c.var
  // The 0 gives companies without posts a time to compare; `Math.max` of nothing would be
  // -Infinity. They end up last.
  const newest = (company: number) =>
    Math.max(0, ...posts(world).flatMap(({ author, at }) => (people(world).get(author)?.company === company ? at : [])))
  // The sort is stable, so companies with equal times stay with the latest followed first.
  const ordered = params.order === 'updated' ? followed.toSorted((one, other) => newest(other) - newest(one)) : followed
  const card_imgs = ordered.flatMap(id => {
    const name = companies(world).get(id)?.name
    return name ? { webcid: String(id), name, url: sceneUrl(scenes[id % scenes.length] ?? 'desk', id) } : []
  })
  return ok(c, { data: { card_imgs } })
})

export const similarCompanies = new Hono<ApiEnv>().basePath('/web/sdk/member/sim_company')

similarCompanies.get('/similar', c => {
  const { world, params } = c.var
  // For an unknown `cid` the industry is undefined, so no company of a known industry is
  // preferred.
  const { industry } = companies(world).get(Number(params.cid)) ?? {}
  const others = [...companies(world).values()].filter(({ id }) => String(id) !== params.cid)
  // Nothing is filtered by industry: those of the same one score 1 and come first, the rest
  // follow, and both groups keep the world's order.
  const alike = others.toSorted((one, other) => Number(other.industry === industry) - Number(one.industry === industry))
  const { items, remain, page } = pageOf(c, alike)
  return ok(c, { data: items.map(({ id }) => companyRecord(c, id)), remain, page })
})
