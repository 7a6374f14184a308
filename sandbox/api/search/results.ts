/*
 * Serves the result lists of the search, one route for each type. Most routes are made by answers,
 * which runs the search, lets find pick and narrow the items, cuts a page of ten and draws that
 * page. The job and company routes are written out because they add what answers has no place for:
 * a leading company and a satisfaction key.
 */
import { type Context, Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { questionItem } from '../company/questionItem'
import { listItem } from '../content/feedItem'
import { gossipRecord } from '../content/gossipRecord'
import { topicRecord } from '../content/topicRecord'
import { filterJobs } from '../job/filterJobs'
import { jobRecord } from '../job/jobRecord'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { narrowCompanies } from './companyFilter'
import { communityContent, narrowPosts } from './contentFilter'
import { foundArticle, foundCompany, foundTheme } from './resultRecords'
import { searched } from './searched'

/**
 * Derived from searched itself, so the callbacks below are checked against whatever it returns.
 */
type Found = Awaited<ReturnType<typeof searched>>

/** Results by type. */
export const results = new Hono<ApiEnv>().basePath('/open/search_front')

/** Answers a page of a list under the name that its type has. */
const answers =
  <Item>(
    field: string,
    find: (c: Context<ApiEnv>, found: Found) => Item[],
    draw: (c: Context<ApiEnv>, item: Item) => object,
  ) =>
  async (c: Context<ApiEnv>) => {
    // This is the whole answer of searched, with the index one level down. That is why most
    // callbacks take a second found out of it.
    const found = await searched(c)
    // find runs before the paging, so pages and remain refer to the narrowed list, and draw is
    // called for the items of the page only.
    const { items, remain } = pageOf(c, find(c, found), 10)
    return ok(c, { [field]: items.map(item => draw(c, item)), remain, highlight_words: found.highlight_words })
  }

const gossipOf = (c: Context<ApiEnv>, gossip: Found['found']['gossips'][number]) => ({
  ...gossipRecord(gossip, c.var.world, c.var.member),
  content_type: 'gossip',
})
const postOf = (c: Context<ApiEnv>, post: Found['found']['posts'][number]) => ({
  ...listItem(post, c.var.world, c.var.member),
  content_type: 'feed',
})

results.get('/job_search', async c => {
  const { found, highlight_words } = await searched(c)
  const { items, remain, page } = pageOf(c, filterJobs(c, found.jobs), 10)
  // A company that the query names leads the first page, on top of the ten jobs, so that page can
  // hold eleven entries. remain is worked out from the jobs alone.
  const [company] = page === 0 ? found.namedCompanies : []
  const leading = company ? [{ ...foundCompany(c, company), is_company_item: 1 }] : []
  const data = [...leading, ...items.map(job => jobRecord(c, job))]
  // The length is 0 or 1 and so serves as the flag.
  return ok(c, { data, remain, is_company: leading.length, highlight_words })
})
results.get(
  '/qa_search',
  answers('questions', (_, { found }) => found.questions, questionItem),
)
results.get(
  '/feed_search',
  answers('feeds', (c, { found }) => narrowPosts(c, found.posts), postOf),
)
results.get(
  '/gossip_search',
  answers('data', (c, { found }) => narrowPosts(c, found.gossips), gossipOf),
)
results.get(
  '/article_search',
  answers(
    'articles',
    (c, { found }) => narrowPosts(c, found.articles),
    (_, item) => foundArticle(item),
  ),
)
results.get(
  '/theme_search',
  answers(
    'themes',
    (_, { found }) => found.themes,
    (_, item) => foundTheme(item),
  ),
)
// The items of communityContent are functions, and drawing one means calling it. Those outside the
// page are not called here.
results.get(
  '/realtime_search',
  answers(
    'data',
    (c, found) => communityContent(c, found, 'rt'),
    (_, draw) => draw(),
  ),
)
// Differs from the route above only in leaving out 'rt'.
results.get(
  '/community_search',
  answers(
    'data',
    (c, found) => communityContent(c, found),
    (_, draw) => draw(),
  ),
)
results.get(
  '/topic_search',
  answers(
    'topics',
    (_, { found }) => found.topics,
    (c, topic) => topicRecord(topic, c.var.world, c.var.member),
  ),
)

results.get('/company_search', async c => {
  const { found, highlight_words } = await searched(c)
  // The Set compares objects, not ids, so both getters must yield the same company objects for
  // repeats to be noticed.
  const named = new Set(found.namedCompanies)
  // Companies that the query names go first, the rest follow in their order: A, B, C with B named
  // becomes B, A, C.
  const all = narrowCompanies(c, [...named, ...found.companies.filter(company => !named.has(company))])
  const { items, remain } = pageOf(c, all, 10)
  // Looks at the current page, not at the whole result: the key is set only where company 301 is
  // shown.
  const satisfaction_key = items.some(({ id }) => id === 301) ? 'companies-301' : undefined
  return ok(c, { companies: items.map(item => foundCompany(c, item)), remain, highlight_words, satisfaction_key })
})
