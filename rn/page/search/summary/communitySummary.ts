/*
 * Asks what members say about the company that a word names, and keeps the answer for later
 * searches. A call looks among the kept answers first, then among the requests under way, and only
 * then sends one. The reply is trimmed and checked before it is kept, so callers get either a
 * summary that can be shown in full or null.
 */
import { readAs, record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { forRun } from '@/core/storage/runMemory'
import { searchPaths } from '@/page/search/request/searchPaths'
import { type AISummary, aiSummary } from '@/page/search/request/searchRecords'
import { getAISummaryPreviewText } from '@/page/search/summary/aiSummary'

export const COMMUNITY_AI_SUMMARY_SCENE = 'search_community'

/** What members say about the company that a word names. */
export interface CommunityAISummary {
  company: { name: string; logo: string }
  summary: AISummary
}

export const shouldRenderCommunityAISummary = ({ company, summary }: CommunityAISummary) =>
  Boolean(company.name.trim() && company.logo.trim() && getAISummaryPreviewText(summary))

const reply = record({
  // Only true itself counts as a hit; a 1 or the word true is dropped like a missing field.
  hit: (value): true | undefined => (value === true ? value : undefined),
  cname: text,
  clogo: text,
  ai_summary: aiSummary,
})

export function normalizeCommunityAISummaryResponse(answer?: unknown): CommunityAISummary | null {
  // Missing fields become empty here, so the check below can trim them without asking whether they
  // exist.
  const { hit, cname = '', clogo = '', ai_summary = [] } = readAs(reply)(answer)
  const found = { company: { name: cname.trim(), logo: clogo.trim() }, summary: ai_summary }
  return hit && shouldRenderCommunityAISummary(found) ? found : null
}

export function getCommunityAISummaryCacheKey(keyword = '', scene = COMMUNITY_AI_SUMMARY_SCENE, namespace = '') {
  const needed = [scene.trim(), keyword.trim()]
  // Scene and keyword are required, the namespace is not: tab::search_community::鹿栈 with it,
  // search_community::鹿栈 without. A blank keyword gives an empty key, for which nothing is
  // fetched.
  return needed.every(Boolean) ? [namespace.trim(), ...needed].filter(Boolean).join('::') : ''
}

interface Search {
  query?: string
  content_type?: string
}

/** It stands above the first page, and not where topics are searched for. */
export const shouldFetchCommunityAISummary = (page: unknown, { query = '', content_type }: Search = {}) =>
  Number(page) === 0 && query.trim() !== '' && content_type !== 'global_topic'

/** That there is none is kept, too. */
const answers = forRun(() => new Map<string, CommunityAISummary | null>())
/**
 * Holds promises, so that calls for the same key share one request while it runs.
 */
const underWay = forRun(() => new Map<string, Promise<CommunityAISummary | null>>())

interface Asked {
  query?: string
  _geo_cache_namespace?: string
}

/** Asked for once a word. It never fails: a search does without it, and the next one asks again. */
export async function fetchCommunityAISummary({ query = '', _geo_cache_namespace }: Asked = {}) {
  const keyword = query.trim()
  const key = getCommunityAISummaryCacheKey(keyword, COMMUNITY_AI_SUMMARY_SCENE, _geo_cache_namespace)
  if (!key) return null
  const known = answers().get(key)
  // Undefined means that there is no answer yet, while null is one: this word has no summary, and
  // it is not asked about again.
  if (known !== undefined) return known
  const asked = underWay().get(key) ?? ask(key, keyword)
  underWay().set(key, asked)
  return asked
}

async function ask(key: string, keyword: string) {
  const { host, path } = searchPaths.companySummary
  try {
    const found = normalizeCommunityAISummaryResponse(
      await kel_get(path, { keyword, scene: COMMUNITY_AI_SUMMARY_SCENE }, host),
    )
    // Reached only if the request succeeded, also when null was found.
    answers().set(key, found)
    return found
  } catch {
    // Not kept, unlike a null that the server's answer led to, so the next search tries again.
    return null
  } finally {
    // Runs after success and failure alike. Left in place, a failed request would go on answering
    // null for its word.
    underWay().delete(key)
  }
}
