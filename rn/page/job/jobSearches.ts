/*
 * Keeps the latest job searches in the host's cache, newest first and without repeated words.
 * Adding one reads the stored list, rebuilds it and hands it to the same setter that replaces a
 * whole list, which writes first and then broadcasts the change.
 */
import { broadcastOf } from '@/core/events/broadcastOf'
import { currentPage } from '@/core/page/currentPage'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { getCacheData, setCacheData } from '@/core/storage/hostStorage'

const jobSearch = record({ query: text })

/** What a member has searched for: the words, and whatever else the search page adds. */
export interface JobSearch extends Shaped<typeof jobSearch> {
  [field: string]: unknown
}

const most = 10
/**
 * Worked out on each call, so another `u` reads and writes another list.
 */
const keyOfMember = () => `job_searches_${currentPage.auth_info.u ?? ''}`

export const jobSearchesChanged = broadcastOf({ action: 'job_search_history_changed' })

/** The latest first. */
export const getJobSearches = async (): Promise<readonly JobSearch[]> =>
  (listOf(jobSearch)(await getCacheData(keyOfMember())) as JobSearch[] | undefined) ?? []

export function setJobSearches(searches: readonly JobSearch[]) {
  setCacheData(keyOfMember(), searches)
  jobSearchesChanged.send(undefined)
}

export async function addJobSearch(search: JobSearch) {
  // Words alone decide what is a repeat: the same query with another city replaces the former
  // entry.
  const others = (await getJobSearches()).filter(({ query }) => query !== search.query)
  setJobSearches([search, ...others].slice(0, most))
}
