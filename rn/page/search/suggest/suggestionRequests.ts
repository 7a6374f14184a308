import { readAs } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { getResourceUri } from '@/core/share/getResourceUri'
import { toQuery } from '@/core/util/query'
import { uniqueId } from '@/core/util/uniqueId'
import { type Suggestion, suggestions } from '@/page/search/request/homeRecords'
import { searchPaths } from '@/page/search/request/searchPaths'
import { describeRequest, type SearchRequest, sendRequest } from '@/page/search/request/searchRequest'
import word from '@/resource/search/word.png'

interface Reply extends Shaped<typeof suggestions> {
  /** Of people, ready to be shown. */
  data?: Suggestion[]
}

interface JobOptions {
  /** Jobs are asked for where everything else is. */
  is_job_sugs_new?: boolean
}

/** Only a company has an id to keep. */
const complete = (item: Suggestion) => ({
  ...item,
  id: item.type === 'company' ? item.id : uniqueId(),
  text: item.text ?? '',
  right_tags: item.sug_tag ?? [],
})

const completed = (reply: Reply) => Object.assign(reply, { suggestions: reply.suggestions?.map(complete) })

/** What the server makes of a text, for any type of search. */
export const fetchSuggestions = async (params: { query: string; ptype?: string }) =>
  completed(await sendRequest({ ...searchPaths.suggest, params }).then(readAs(suggestions))).suggestions

/** Words that find people. */
export async function fetchSug(word: string) {
  if (!word) return
  const { host, path } = searchPaths.contactSuggestions
  return kel_get(`${path}?${toQuery({ word, count: 10, tp: 2 })}`, undefined, host).then(readAs(suggestions))
}

const jobRequest = (params: JobOptions & { query: string }): SearchRequest => ({
  ...(params.is_job_sugs_new ? searchPaths.suggest : searchPaths.jobSuggestions),
  params: { ...params, ptype: 'job' },
})

/** Titles of jobs. */
export const fetchJobSuggestions = (params: JobOptions & { query: string }) =>
  sendRequest(jobRequest(params)).then(readAs(suggestions))

/** The same request, without sending it. */
export const describeJobSuggestions = (params: JobOptions & { query: string; rn_frm?: string }) =>
  describeRequest(jobRequest(params))

/** Brings a reply into the form in which lists take it. */
export function processSugsByPtype(type: string | undefined, reply: Reply, options: JobOptions = {}): Reply {
  if (type === 'company_account' || (type === 'job' && options.is_job_sugs_new)) return completed(reply)
  if (type !== 'contact') return reply
  const { sugs = [] } = reply
  const avatar = getResourceUri({ url: word })
  return Object.assign(reply, { sugs, data: sugs.map(item => ({ ...item, text: text(item.id), avatar })) })
}
