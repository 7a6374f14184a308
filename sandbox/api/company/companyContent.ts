/*
 * Serves what is written at and about a company: posts of colleagues, gossip, ratings, picked
 * content and milestones. For the tabbed lists, each source is first turned into an `Entry`, which
 * carries just what filtering and sorting need. `contentPage` then picks the tab, sorts, cuts out
 * the page and only there builds the items. The other handlers make their items directly from the
 * world.
 */
import { type Context, Hono } from 'hono'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { companyFacts } from '../../world/company/companyFacts'
import { type CompanyReview, companyReviews } from '../../world/company/companyReviews'
import { type AnonymousPost, gossips } from '../../world/gossip/gossips'
import { people } from '../../world/people'
import { countLikes } from '../../world/posts/likes'
import type { Post } from '../../world/posts/Post'
import { cardPosts, posts } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { feedItem, listItem } from '../content/feedItem'
import { gossipRecord } from '../content/gossipRecord'
import { pageOf } from '../pageOf'
import { companyUrl } from '../pictures/urls'
import { ok } from '../reply'
import { reviewItem } from './reviewItem'

/** The list of a tab, and what it counts by. */
interface Entry {
  kind: 'post' | 'gossip' | 'review'
  at: number
  likes: number
  /**
   * Set for posts alone, so gossip and ratings do not count as having pictures.
   */
  hasPictures?: boolean
  /**
   * A function, so that only the entries on the page asked for are turned into records.
   */
  item: () => FeedItem
}

const idOf = ({ var: { params } }: Context<ApiEnv>) => Number(params.webcid)

/**
 * Members who liked it and the crowd's number together: 3 likers and a crowd of 40 make 43.
 */
const gossipLikes = ({ likers, crowd }: AnonymousPost) => likers.size + crowd.likes

/** What colleagues post under their names. */
function colleaguePosts(c: Context<ApiEnv>, only?: number[]): Entry[] {
  const { world, member } = c.var
  // With `only`, that list alone decides. An empty list matches nobody, since `??` passes on
  // undefined but keeps false. Without it, the author's company counts.
  const isColleague = ({ author }: Post) => only?.includes(author) ?? people(world).get(author)?.company === idOf(c)
  return posts(world)
    .filter(isColleague)
    .map(post => ({
      kind: 'post',
      at: post.at,
      likes: countLikes(post),
      hasPictures: post.pictures.length > 0,
      item: () => listItem(post, world, member),
    }))
}

function reviewEntry(c: Context<ApiEnv>, review: CompanyReview): Entry {
  // A rating takes its time and likes from the post or gossip it rests on. With neither, both are
  // 0.
  const { post, gossip } = review
  const likes = post ? countLikes(post) : gossip ? gossipLikes(gossip) : 0
  return { kind: 'review', at: (post ?? gossip)?.at ?? 0, likes, item: () => reviewItem(c, review) }
}

function communityEntries(c: Context<ApiEnv>): Entry[] {
  const { world, member } = c.var
  // Gossip belongs to a company through its circle. Themes, and gossip under a theme, are left
  // out.
  const told = gossips(world).filter(({ circle, isTheme, theme }) => circle?.company === idOf(c) && !isTheme && !theme)
  return [
    ...colleaguePosts(c),
    ...told.map(
      (post): Entry => ({
        kind: 'gossip',
        at: post.at,
        likes: gossipLikes(post),
        item: () => gossipRecord(post, world, member) as FeedItem,
      }),
    ),
    ...companyReviews(world)
      .filter(({ company }) => company === idOf(c))
      .map(review => reviewEntry(c, review)),
  ]
}

interface Part {
  tab_id: string
  name: string
  has: (entry: Entry) => boolean
}

/**
 * Both lists of tabs share this one object, because `contentPage` compares with it to decide about
 * pinning.
 */
const all: Part = { tab_id: 'all', name: '全部', has: () => true }
const communityParts: Part[] = [
  all,
  { tab_id: 'post', name: '同事动态', has: ({ kind }) => kind === 'post' },
  { tab_id: 'review', name: '点评', has: ({ kind }) => kind === 'review' },
  { tab_id: 'gossip', name: '匿名', has: ({ kind }) => kind === 'gossip' },
]
const enterpriseParts: Part[] = [
  all,
  { tab_id: 'picture', name: '图文', has: ({ hasPictures }) => hasPictures === true },
]

function contentPage(c: Context<ApiEnv>, entries: Entry[], parts: Part[]) {
  const { sort_by, tab_id, page = 0 } = c.var.params
  // A missing or unknown tab shows everything.
  const part = parts.find(part => part.tab_id === tab_id) ?? all
  // Only 'time' sorts by date; any other value, or none, sorts by likes.
  const order = ({ at, likes }: Entry) => (sort_by === 'time' ? at : likes)
  // Highest first. Entries that are equal keep the order in which they were collected.
  const sorted = entries.filter(part.has).toSorted((one, other) => order(other) - order(one))
  const { items, remain } = pageOf(c, sorted)
  // Whatever comes first in the chosen order is marked, but only on page 0 of the tab with
  // everything.
  const isPinned = (index: number) => Number(page) === 0 && index === 0 && part === all
  // The tabs depend on the entries before filtering: a tab that happens to be empty still shows
  // its neighbours, while a company without any content gets no tabs.
  return {
    feeds: items.map(({ item }, index) => ({ ...item(), is_on_top: isPinned(index) ? 1 : 0 })),
    remain,
    request_id: crypto.randomUUID(),
    tabs: entries.length > 0 ? parts.map(({ tab_id, name }) => ({ tab_id, name })) : [],
    current_tab: part.tab_id,
  }
}

export const companyContent = new Hono<ApiEnv>().basePath('/open/cooperation')

companyContent.get('/front-stage/get-feed-content-list', c =>
  ok(c, contentPage(c, communityEntries(c), communityParts)),
)

/** A company speaks through those who speak for it. */
companyContent.get('/front-stage/get-enterprise-content-list', c => {
  // A company without facts has no managers. The empty list then yields no posts, where undefined
  // would let in those of all colleagues.
  const { managers = [] } = companyFacts(c.var.world).get(idOf(c)) ?? {}
  return ok(c, contentPage(c, colleaguePosts(c, managers), enterpriseParts))
})

companyContent.get('/front-stage/get-company-feed-list', c => {
  const webcid = idOf(c)
  const page = contentPage(c, colleaguePosts(c), enterpriseParts)
  const target = screenRoute('EmployeePointsRankPage', { webcid })
  const rank = { icon: companyUrl(webcid), title: '员工贡献积分榜', desc: '看看这个月谁最活跃', target }
  // The ranking comes along only when this page holds three items or more; spreading false adds
  // nothing.
  return ok(c, { ...page, ...(page.feeds.length > 2 && { rank }) })
})

/** The one with the most likes. */
companyContent.get('/get_marked_company_review', c => {
  const reviews = companyReviews(c.var.world).filter(({ company, isFolded }) => company === idOf(c) && !isFolded)
  // Undefined when the company has no rating that is unfolded.
  const best = reviews.toSorted((one, other) => reviewEntry(c, other).likes - reviewEntry(c, one).likes)[0]
  // The rating is held back unless the company's facts say that it shows products.
  return ok(c, {
    data: best && companyFacts(c.var.world).get(idOf(c))?.showsProducts ? reviewItem(c, best) : undefined,
  })
})

const pickedTabs = [
  { tab_id: 'activity', name: '活动' },
  { tab_id: 'story', name: '故事' },
]

companyContent.get('/pick_content_get_tab_list', c => ok(c, { tabs: pickedTabs }))

companyContent.get('/get_pick_content', c => {
  const { world, member, params } = c.var
  // A 'story' is a post without pictures; for any other type the post must have some.
  const isMeant = ({ pictures }: Post) =>
    params.content_type === 'story' ? pictures.length === 0 : pictures.length > 0
  // The account of a company has a number of its own.
  const company = Number(params.cid) - 5000
  // A `cid` of 5301 therefore finds the posts of those who work at 301.
  const own = posts(world).filter(post => people(world).get(post.author)?.company === company && isMeant(post))
  const items = own.slice(0, 4).map(post => {
    // The content of `style1` moves to `style79`, so the item is not sent with both. A post
    // without a title gets the first 18 characters of its text, and the first picture becomes the
    // cover.
    const { style1, ...item } = feedItem(post, world, member)
    const { title, text = '', imgs } = style1
    const style79 = { ...style1, title: title ?? text.slice(0, 18), img_url: imgs?.[0]?.url }
    return { ...item, link: item.config?.target, style79 }
  })
  return ok(c, { data: [{ items: pageOf(c, items).items }] })
})

export const companyMilestones = new Hono<ApiEnv>().basePath('/open/contact/feed/v5')

companyMilestones.get('/list_company_milestone', c => {
  const { world, member } = c.var
  // The posts become items before they are filtered, since the two styles that matter here are
  // known only on the item.
  const items = cardPosts(world).map(post => listItem(post, world, member))
  const feeds = pageOf(
    c,
    items.filter(({ style56, style63 }) => style56 || style63),
  ).items
  return ok(c, { feeds, remain: 0, header: { title: '同事们的新进展', desc: '入职周年、晋升和新岗位' } })
})
