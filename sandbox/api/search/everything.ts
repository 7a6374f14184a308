/*
 * Answers the mixed search, where one query yields a short sample of people, companies, posts,
 * jobs and topics. The handler lets searched read the query and look it up, then draws each kind
 * of result with its own record function. Sections are ordered by position while all five still
 * exist, and only afterwards are the empty ones dropped. Course and related words follow last,
 * when the query finds many people.
 */
import { type Context, Hono } from 'hono'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { ApiEnv } from '../ApiEnv'
import { listItem } from '../content/feedItem'
import { topicRecord } from '../content/topicRecord'
import { jobRecord } from '../job/jobRecord'
import { ok } from '../reply'
import { foundCompany, foundPerson } from './resultRecords'
import { searched } from './searched'

/** Something of every kind. */
export const everything = new Hono<ApiEnv>().basePath('/open/search_front/everything_search')

const few = 3

everything.get('/', async c => {
  const { query, found, highlight_words } = await searched(c)
  // Cuts before drawing, so at most three records of a kind are built. comp_card_type is spread
  // last and wins over a field of that name in the record.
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
    {
      stype: 'community',
      title: '社区',
      more_text: '查看更多内容',
      list: draw('feed', found.posts, (_, post) => listItem(post, world, member)),
    },
    { stype: 'job', title: '职位', more_text: '查看更多职位', list: draw('job', found.jobs, jobRecord) },
    {
      stype: 'global_topic',
      title: '话题',
      more_text: '查看更多话题',
      target: listOf('global_topic', '话题'),
      list: draw('global_topic', found.topics, (_, topic) => topicRecord(topic, world, member)),
    },
  ]
  // A query that hits a company's name puts companies ahead of people. The reordering goes by
  // index: 0 must stay people and 1 companies in the list above.
  const isLed = found.namedCompanies.length > 0
  const ordered = isLed ? [sections[1], sections[0], ...sections.slice(2)] : sections
  const filled = ordered.flatMap(section => (section?.list.length ? section : []))
  // 51 people bring both the course and the related words; exactly 50 bring neither.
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

/**
 * Declared after the handler, which reads it only when a request comes; by then the module has run
 * to its end.
 */
const coursePage = 'https://web.kelto.example/n/courses/6101'

/** Twenty-five: more than two rows hold. */
const relatedWords = (query: string) =>
  ['经理', '运营', '设计', '总监', '助理'].flatMap(position =>
    ['', '面试', '薪资', '转行', '简历'].map(about => `${query}${position}${about}`),
  )
