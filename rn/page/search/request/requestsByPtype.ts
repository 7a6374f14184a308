import { omit, partition, shuffle, uniq } from 'es-toolkit'
import { readAs } from '@/core/record/record'
import { getMatchParams } from '@/page/search/request/matchParams'
import { searchPaths } from '@/page/search/request/searchPaths'
import { isCustomKind, type ResultReply, type ResultType, resultReplies } from '@/page/search/request/searchRecords'
import {
  describeRequest,
  type SearchRequest,
  type SearchRequestInfo,
  sendRequest,
} from '@/page/search/request/searchRequest'

/** What a list asks with. Its filters, its tag and its records bring further fields. */
interface ResultParams {
  query?: string
  sid?: string
  /** From 0. */
  page?: number
  /** The results stand within another page. */
  is_rn_comp?: boolean
  /** Of people, in the place of the usual path. */
  request_path?: string
  isSearchCollegeJob?: boolean
  /** Answers what would be asked, and asks nothing. */
  just_url?: boolean
  [field: string]: unknown
}

type Build = (params: ResultParams) => SearchRequest

const usual =
  (type: Exclude<ResultType, 'contact'>, frm: string): Build =>
  ({ query = '', ...params }) => ({
    ...searchPaths[type],
    params: { frm, w: query, count: 10, query, ...params },
  })

/** "login_time|3": the field that the filter sets, and its number. */
export const readActivity = (activity?: unknown) => {
  const [key, days] = String(activity ?? '').split('|')
  return key ? { [key]: days } : {}
}

const ofContact = ['sortby', 'is_rn_comp', 'request_path', 'defined_frm', 'frm', 'activity']

function contactRequest({ sid, query, ...params }: ResultParams): SearchRequest {
  const ofPlace = `webview#/search/${params.is_rn_comp ? 'contacts_all' : 'contacts'}`
  return {
    host: searchPaths.contact.host,
    path: params.request_path || searchPaths.contact.path,
    params: {
      jsononly: 1,
      w: query,
      count: 10,
      sid,
      query,
      ...omit(params, ofContact),
      ...readActivity(params.activity),
      new_sortby: params.sortby,
      rn_contact_version: 2,
      search_id: sid,
      frm: params.defined_frm ? params.frm : ofPlace,
      is_rn: true,
    },
  }
}

const requests: Record<ResultType, Build> = {
  job: usual('job', 'detail_job'),
  qa: usual('qa', 'detail_qa'),
  feed: usual('feed', 'detail_feed'),
  company_account: usual('company_account', 'detail_company_account'),
  article: usual('article', 'detail_headline'),
  theme: usual('theme', 'detail_theme'),
  gossip: usual('gossip', 'detail_gossip'),
  rt: params => ({
    ...searchPaths.rt,
    params: { frm: 'detail_realtime', home_feed_list_style_6: 1, page_version: 11, ...params },
  }),
  global_topic: params => ({
    ...searchPaths.global_topic,
    params: { frm: 'detail_global_topic', w: params.query, o: 10 * (params.page ?? 0), lim: 10, ...params },
  }),
  contact: contactRequest,
  community: usual('community', 'detail_community'),
  everything: usual('everything', 'detail_everything'),
}

/** A word from a board brings what it means there, whatever is searched for. */
const withMeaning = (params: ResultParams): ResultParams => ({ ...getMatchParams(params.query), ...params })

/** The request of a type, without sending it. Lists take their records from it. */
export async function getReqParamsByPtype(
  ptype: string,
  params: ResultParams = {},
): Promise<Partial<SearchRequestInfo> | undefined> {
  const build = requests[ptype as ResultType]
  if (build) return describeRequest(build({ ...withMeaning(params), just_url: true, ptype }))
  return ptype ? undefined : {}
}

export async function fetchByPtype<Type extends ResultType>(ptype: Type, params: ResultParams = {}) {
  if (!ptype) throw new Error('no ptype')
  if (!requests[ptype]) throw new Error('ptype not exits')
  const asked = withMeaning(params)
  const isSplit = ptype === 'job' && (!asked.just_url || asked.isSearchCollegeJob)
  return (isSplit ? fetchJobs(asked) : ask(ptype, asked)) as Promise<Partial<ResultReply<Type>>>
}

async function ask<Type extends ResultType>(ptype: Type, params: ResultParams) {
  const request = requests[ptype](params)
  const answer = params.just_url ? describeRequest(request) : await sendRequest(request)
  return readAs(resultReplies[ptype] as never)(answer) as Partial<ResultReply<Type>>
}

/** Each word is searched for alone. Which one found a job does not matter: they are mixed. */
async function fetchJobs({ query = '', ...params }: ResultParams) {
  const words = query.split(/\s+/).filter(Boolean)
  const asked = words.length > 0 ? words : ['']
  const replies = await Promise.all(asked.map(query => ask('job', { ...params, query })))
  const found = replies.flatMap(({ data = [] }) => data)
  const [companies, others] = partition(found, item => 'is_company_item' in item && Boolean(item.is_company_item))
  // A card stays where it stands: its title is for what follows.
  const isJob = (item: object) => !isCustomKind((item as { type?: string }).type)
  const jobs = shuffle(others.filter(isJob))
  return {
    ...replies[0],
    data: [...companies, ...others.map(item => (isJob(item) ? jobs.pop() : item))],
    remain: Number(replies.every(({ remain }) => remain)),
    // The word did not find these.
    rec_jobs: [],
    rec_remain: 0,
    highlight_words: uniq(replies.flatMap(({ highlight_words = [] }) => highlight_words)),
  }
}
