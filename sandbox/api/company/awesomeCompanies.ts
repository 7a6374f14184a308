/*
 * Serves two lists of the same companies, one with jobs and questions and one without. Both take
 * their page from `entriesOf` and their records from `entryOf`, so order and rank agree between
 * them.
 */
import { type Context, Hono } from 'hono'
import { companies } from '../../world/companies'
import { companyQuestions } from '../../world/company/companyQuestions'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { companyRecord, jobsOf } from './companyRecord'

/** The board of outstanding companies, three to a page. */
export const awesomeCompanies = new Hono<ApiEnv>().basePath('/web/bizjobs/company/proxy/awesome')

const entriesOf = (c: Context<ApiEnv>) => pageOf(c, [...companies(c.var.world).keys()], 3)

/**
 * The rank counts through all companies and not within the page: the first on the second page has
 * rank 4.
 */
const entryOf = (c: Context<ApiEnv>, id: number) => ({
  ...companyRecord(c, id),
  slogan: companies(c.var.world).get(id)?.about,
  rank: [...companies(c.var.world).keys()].indexOf(id) + 1,
})

/** With the positions for which somebody who works there answers questions. */
awesomeCompanies.get('/go-list', c => {
  const { items, remain } = entriesOf(c)
  const questions = [...companyQuestions(c.var.world).values()]
  // Up to three jobs, each paired by place with a question about the company. Where the questions
  // run out, `question` is undefined and drops out of the JSON. A salary of 15000 to 25000 reads
  // '15k-25k'.
  const data = items.map(id => ({
    ...entryOf(c, id),
    qa: jobsOf(c, id)
      .slice(0, 3)
      .map(({ id: job, title, salary: [low, high] }, index) => ({
        ejid: String(job),
        position: title,
        salary: `${low / 1000}k-${high / 1000}k`,
        question: questions.filter(({ company }) => company === id)[index]?.text,
      })),
  }))
  return ok(c, { data, remain })
})

awesomeCompanies.get('/power', c => {
  const { items, remain } = entriesOf(c)
  return ok(c, { data: items.map(id => entryOf(c, id)), remain })
})
