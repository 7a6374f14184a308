/*
 * Turns the results of a search into the records of one content tab. `communityContent` picks the
 * kind by `type`, passes posts, gossips and articles through `narrowPosts`, and returns functions
 * that draw a record when called. Sorting and filtering therefore work on the raw posts, not on
 * the records. The company summary runs the same search but uses just the first company named.
 */
import { sum } from 'es-toolkit'
import { type Context, Hono } from 'hono'
import { companyReviews } from '../../world/company/companyReviews'
import type { AnonymousPost } from '../../world/gossip/gossips'
import type { Post } from '../../world/posts/Post'
import type { ApiEnv } from '../ApiEnv'
import { reviewItem } from '../company/reviewItem'
import { listItem } from '../content/feedItem'
import { gossipRecord } from '../content/gossipRecord'
import { topicRecord } from '../content/topicRecord'
import { ok } from '../reply'
import { foundCompany } from './resultRecords'
import { searched } from './searched'

type Found = Awaited<ReturnType<typeof searched>>

/** By what posts that were found are sorted and filtered. */
export const feedFilter = new Hono<ApiEnv>().basePath('/open/search/web/s_filter_get')

feedFilter.get('/', c =>
  ok(c, {
    data: {
      sortby: {
        title: '排序',
        options: [
          { title: '综合排序', value: 'default' },
          { title: '时间排序', value: 'time' },
          { title: '热门排序', value: 'heat' },
        ],
      },
      type_filter: {
        title: '类型',
        options: [
          { title: '全部', value: 'all' },
          { title: '有图片', value: 'picture' },
        ],
      },
    },
  }),
)

/**
 * What both kinds of post share and sorting needs, so one set of orders serves them all.
 */
type Written = Pick<Post | AnonymousPost, 'at' | 'likers' | 'crowd'>

/**
 * Higher values come first. `likes` of the crowd may be one number or several counts: 2 likers
 * with counts of 3 and 4 give a heat of 9.
 */
const orders: Partial<Record<string, (post: Written) => number>> = {
  time: ({ at }) => at,
  heat: ({ likers, crowd: { likes } }) => likers.size + (typeof likes === 'number' ? likes : sum(Object.values(likes))),
}

const day = 86_400_000
const days: Partial<Record<string, number>> = { '1day': 1, '1week': 7, '1month': 30, '6month': 182, '1year': 365 }

/** What a filter leaves of posts, in its order. */
export function narrowPosts<Item extends Written>({ var: { world, params } }: Context<ApiEnv>, posts: readonly Item[]) {
  // An unknown or missing time gives an infinite span, so `since` is minus infinity and no post is
  // too old. With "1week" it lies 7 × 86,400,000 ms before the start of the world, and a post made
  // at exactly that moment stays.
  const { sortby = '', publish_time = '', filterby } = params
  const since = world.start - (days[publish_time] ?? Number.POSITIVE_INFINITY) * day
  // The picture filter drops posts whose `pictures` is an empty list. Where the field is absent
  // the length is undefined, which is not 0, so the post stays.
  const left = posts.filter(
    post => post.at >= since && (filterby !== 'picture' || (post as Partial<Post>).pictures?.length !== 0),
  )
  // "default", like any value not in `orders`, has no function, and the posts keep the order in
  // which they were found.
  const order = orders[sortby]
  return order ? left.toSorted((one, other) => order(other) - order(one)) : left
}

/** Takes a post of either kind in turn. */
const mixed = <Item>(one: readonly Item[], other: readonly Item[]) =>
  Array.from({ length: Math.max(one.length, other.length) }).flatMap((_, at) =>
    [one[at], other[at]].filter(item => item !== undefined),
  )

/** What the community says about a word: each entry with what makes it a record. */
export function communityContent(
  c: Context<ApiEnv>,
  { query, found }: Found,
  type = c.var.params.content_type,
): (() => object)[] {
  const { world, member, params } = c.var
  // Returns a function, so `listItem` and the look through the comments run just for what is
  // really drawn.
  const drawPost = (post: Post) => () => {
    const item = listItem(post, world, member)
    // Where the word is not in the post itself, a comment may have it.
    const comment = post.text.includes(query) ? undefined : post.comments.find(({ text }) => text.includes(query))
    const search_comment_info = comment && { rt: comment.text }
    // The comment is put inside `style1` when the item has one; an item without it goes out
    // unchanged apart from its type.
    return { ...item, ...(item.style1 && { style1: { ...item.style1, search_comment_info } }), content_type: 'feed' }
  }
  const drawGossip = (post: AnonymousPost) => () => ({ ...gossipRecord(post, world, member), content_type: 'gossip' })
  const posts = () => narrowPosts(c, found.posts)
  const gossips = () => narrowPosts(c, found.gossips)
  // Each drawing function is paired with its post, because the sort needs `at` and the likes,
  // which the function alone does not show. Unsorted, the kinds alternate: post, gossip, post,
  // gossip, then the rest of the longer list.
  const everything = () => {
    const drawn = mixed<[Written, () => object]>(
      posts().map(post => [post, drawPost(post)]),
      gossips().map(post => [post, drawGossip(post)]),
    )
    // The type "rt" goes by time whatever `sortby` says. Both lists come sorted from
    // `narrowPosts`, but mixing them breaks that order, so the whole is sorted again.
    const order = orders[type === 'rt' ? 'time' : (params.sortby ?? '')]
    return (order ? drawn.toSorted(([one], [other]) => order(other) - order(one)) : drawn).map(([, draw]) => draw)
  }

  switch (type) {
    case 'feed':
      return posts().map(drawPost)
    case 'gossip':
      return gossips().map(drawGossip)
    case 'company_circle':
      return gossips()
        .filter(({ circle }) => circle?.company)
        .map(drawGossip)
    case 'column':
      return narrowPosts(c, found.articles).map(drawPost)
    // Topics are not posts, so the filters of time, picture and order do not touch them.
    case 'global_topic':
      return found.topics.map(topic => () => ({ ...topicRecord(topic, world, member), content_type: 'global_topic' }))
    // Taken from all reviews of the world rather than from the search: one stays if its company
    // was named or if its post, or else its gossip, contains the word.
    case 'company_review':
      return companyReviews(world)
        .filter(
          ({ company, post, gossip }) =>
            found.namedCompanies.some(({ id }) => id === company) || (post ?? gossip)?.text.includes(query),
        )
        .map(review => () => reviewItem(c, review))
    // Reached by "rt", by a missing type and by those not listed above.
    default:
      return everything()
  }
}

/** What is said about the company that a word names. */
export const companySummary = new Hono<ApiEnv>().basePath('/open/cooperation/enterprise_search_geo')

companySummary.get('/', async c => {
  const { found } = await searched(c)
  const [company] = found.namedCompanies
  // The empty object lets the destructuring work without a company, so no company and no summary
  // both end in `hit: false`.
  const { name, logo, company_search_geo } = company ? foundCompany(c, company) : {}
  if (!company_search_geo) return ok(c, { hit: false })
  return ok(c, { hit: true, cname: name, clogo: logo, ai_summary: company_search_geo.ai_summary })
})
