import { type Context, Hono } from 'hono'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { ApiEnv } from '../ApiEnv'
import { questionItem } from '../company/questionItem'
import { listItem } from '../content/feedItem'
import { gossipRecord } from '../content/gossipRecord'
import { topicRecord } from '../content/topicRecord'
import { jobRecord } from '../job/jobRecord'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { narrowCompanies } from './companyFilter'
import { communityContent, narrowPosts } from './contentFilter'
import { foundArticle, foundCompany, foundPerson, foundTheme } from './resultRecords'
import { searched } from './searched'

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
    const found = await searched(c)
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
  const { items, remain, page } = pageOf(c, found.jobs, 10)
  const [company] = page === 0 ? found.namedCompanies : []
  const leading = company ? [{ ...foundCompany(c, company), is_company_item: 1 }] : []
  const data = [...leading, ...items.map(job => jobRecord(c, job))]
  return ok(c, { data, remain, is_company: leading.length, highlight_words })
})
results.get(
  '/app/job_search',
  answers('data', (_, { found }) => found.jobs, jobRecord),
)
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
  answers('data', (_, { found }) => found.gossips, gossipOf),
)
results.get(
  '/article_search',
  answers(
    'articles',
    (_, { found }) => found.articles,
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
results.get(
  '/realtime_search',
  answers(
    'data',
    (c, found) => communityContent(c, found, 'rt'),
    (_, draw) => draw(),
  ),
)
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
  const named = new Set(found.namedCompanies)
  const all = narrowCompanies(c, [...named, ...found.companies.filter(company => !named.has(company))])
  const { items, remain } = pageOf(c, all, 10)
  const satisfaction_key = items.some(({ id }) => id === 301) ? 'companies-301' : undefined
  return ok(c, { companies: items.map(item => foundCompany(c, item)), remain, highlight_words, satisfaction_key })
})

const few = 3

results.get('/everything_search', async c => {
  const { query, found, highlight_words } = await searched(c)
  const draw = <Item>(comp_card_type: string, items: Item[], record: (c: Context<ApiEnv>, item: Item) => object) =>
    items.slice(0, few).map(item => ({ ...record(c, item), comp_card_type }))
  const { world, member } = c.var
  // These have no tab of their own.
  const listOf = (search_type: string, title: string) =>
    screenRoute('SearchListByKey', { search_type, title, search_keyword: query })
  const sections = [
    { stype: 'contact', title: '人脉', more_text: '查看更多人脉', list: draw('contact', found.people, foundPerson) },
    {
      stype: 'company_account',
      title: '公司',
      more_text: '查看更多公司',
      target: listOf('company_account', '公司'),
      list: draw('company_account', found.companies.slice(0, 1), foundCompany),
    },
    { stype: 'community', title: '社区', more_text: '查看更多内容', list: draw('feed', found.posts, postOf) },
    { stype: 'job', title: '职位', more_text: '查看更多职位', list: draw('job', found.jobs, jobRecord) },
    {
      stype: 'global_topic',
      title: '话题',
      more_text: '查看更多话题',
      target: listOf('global_topic', '话题'),
      list: draw('global_topic', found.topics, (_, topic) => topicRecord(topic, world, member)),
    },
  ]
  const isLed = found.namedCompanies.length > 0
  const ordered = isLed ? [sections[1], sections[0], ...sections.slice(2)] : sections
  const filled = ordered.flatMap(section => (section?.list.length ? section : []))
  const related = found.people.length > 50 ? relatedWords(query) : []
  const course = {
    id: 6101,
    data: { title: `${query}入门十二讲`, subtitle: '每晚八点，每讲四十分钟', target: coursePage },
  }
  return ok(c, {
    highlight_words,
    sections: [
      ...filled,
      ...(related.length ? [{ stype: 'course', title: '课程', courses: [course] }] : []),
      ...(related.length ? [{ stype: 'related', title: '大家还在搜', keywords: related }] : []),
    ],
  })
})

const coursePage = 'https://web.kelto.example/n/courses/6101'

/** Twenty-five: more than two rows hold. */
const relatedWords = (query: string) =>
  ['经理', '运营', '设计', '总监', '助理'].flatMap(position =>
    ['', '面试', '薪资', '转行', '简历'].map(about => `${query}${position}${about}`),
  )
