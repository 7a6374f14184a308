/*
 * Fetches ten jobs at a time for a word and marks the found words in them. The search id lives
 * outside the call, so page 0 has to be asked for before the pages that are to share its id.
 */
import { readAs } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { forRun } from '@/core/storage/runMemory'
import { ping_by_key } from '@/core/tracking/ping'
import { uniqueId } from '@/core/util/uniqueId'
import { markPlain } from '@/page/search/request/markWords'
import { searchPaths } from '@/page/search/request/searchPaths'
import { smallJobsReply } from '@/page/search/request/sectionRecords'

interface JobSearch {
  query: string
  /** Whatever else narrows it. */
  [field: string]: unknown
}

/** All lists share the id of the latest search. */
const latest = forRun(() => ({ sid: uniqueId() }))

const fr = 'search_job_list_search_job_list'
const { host, path } = searchPaths.smallJobs

/** A page of the jobs that a word finds. */
export async function fetchJobList(page_no: number, params: JobSearch) {
  // Pages 0, 1 and 0 asked for in turn carry the ids a, a and b.
  if (page_no === 0) latest().sid = uniqueId()
  const { sid } = latest()
  const { query } = params
  const asked = { sid, query, page_type: 'small_job_search', ptype: 'job', fr: 'webview#/search/job', page_no }
  ping_by_key('big_search_request', asked)

  // `params` comes first, so it can add a `city` but cannot change what follows it: a `count` of
  // 20 still goes out as 10.
  const reply = await kel_get(path, { ...params, query, sid, page: page_no, count: 10, fr }, host)
  const { data, remain, highlight_words, user, accelerate_card } = readAs(smallJobsReply)(reply)
  if (!data) throw new Error('没有收到搜索结果，请重试')

  // A job without a position or company gets no `render_` field for it, as spreading an empty
  // value adds nothing.
  const list = data.map(job => ({
    ...job,
    ...(job.position && { render_position: markPlain(job.position, highlight_words) }),
    ...(job.company && { render_company: markPlain(job.company, highlight_words) }),
  }))
  return [{ list, remain, extra: { user, sid, accelerate_card } }, page_no + 1] as const
}
