/*
 * Asks the server for the recruiter's positions and for suggestions to a typed word, and reads
 * both replies through record shapes before they reach the page. A list missing from a reply
 * becomes an empty one, so callers can go through the result without a check.
 */
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, listOf, number } from '@/core/record/values'
import { parse_json } from '@/core/request/readReply'
import { searchPosition } from '@/page/recruit/search/talentFilter'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

const read = { read: parse_json }

const positions = record({ jobs: listOf(searchPosition), remain: number })

/** A page of the recruiter's own positions, for `usePagedList`. */
export async function fetchSearchPositions(page: number) {
  const params = { page, size: 20, data_version: '4.1', client: 'app' }
  // Without `remain` the count is 0, as if nothing were left to load.
  const { jobs: list = [], remain = 0 } = readAs(positions)(await workbenchGet('bizjobs/jobs', params, read))
  return [{ list, remain }, page + 1] as const
}

const suggestion = record({ text: filledText }, 'text')
export interface SearchSuggestion extends Shaped<typeof suggestion> {}

/** What others search for that begins like this. */
export async function fetchSearchSugs(query: string): Promise<readonly SearchSuggestion[]> {
  // Blank input is answered here without a request; other input is sent as typed, not trimmed.
  if (!query.trim()) return []
  const params = { frm: 'talent_bank_keywords_search', count: 10, ptype: 'job', query }
  const reply = await workbenchGet('sdk/jobs/get_job_search_sugs', params, read)
  return readAs(record({ suggestions: listOf(suggestion) }))(reply).suggestions ?? []
}
