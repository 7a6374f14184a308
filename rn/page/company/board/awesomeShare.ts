import { AppConfig } from '@/core/config/AppConfig'
import { deployment } from '@/core/config/deployment'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { isSameId } from '@/core/util/isSameId'
import { appendParams } from '@/core/util/urls'

/** What the page is opened with. */
export const awesomeRoute = record({
  /** "job" where it is missing, else "company" or "live". */
  type: text,
  webcid: text,
  ejid: text,
  /** Where the company stands on the board. */
  index: number,
  fr_webcid: text,
  poster_url: text,
  company: text,
  liveUrl: text,
})

export type AwesomeRoute = Partial<Shaped<typeof awesomeRoute>>

const job = record({ ejid: id, position: text, salary: text, question: text })
const entry = record({
  webcid: id,
  name: text,
  logo: text,
  slogan: text,
  industry: text,
  people: text,
  rank: number,
  qa: listOf(job),
})
const boardPage = record({ data: listOf(entry) })

/** What the poster draws: a company of the board, with one of its positions, or a live stream. */
export interface AwesomeShare extends Omit<Shaped<typeof entry>, 'qa'>, Shaped<typeof job> {
  poster_url?: string
  /** Where its code leads. */
  url: string
}

const perPage = 3

/** Nothing for a company that no longer stands there. */
export async function getShareData(asked: AwesomeRoute): Promise<AwesomeShare | undefined> {
  const { type = 'job', webcid, ejid, index = 0, fr_webcid, poster_url, company, liveUrl: url = '' } = asked
  if (type === 'live') return { url, poster_url, name: company }
  if (type !== 'job' && type !== 'company') return undefined

  const page = Math.floor(index / perPage)
  const path = type === 'job' ? 'go-list' : 'power'
  const params = type === 'job' ? { page } : { page, fr_webcid }
  const reply = await kel_get(`bizjobs/company/proxy/awesome/${path}`, params, AppConfig.node)
  const { data = [] } = readAs(boardPage)(reply)
  const found = data.find(entry => isSameId(entry.webcid, webcid))
  if (!found) return undefined
  const { qa = [], ...shared } = found
  const position = type === 'job' ? qa.find(item => isSameId(item.ejid, ejid)) : undefined
  const link = appendParams(`${deployment.public_web}bizjobs/company`, { webcid, fr: 'awesome_share' })
  return { ...shared, ...position, url: link }
}
