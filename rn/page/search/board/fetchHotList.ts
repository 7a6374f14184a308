/*
 * Asks for the search home without parameters and keeps at most its first board; missing data at
 * any level gives an empty list, and a rejection goes on to the caller.
 */
import { readAs } from '@/core/record/record'
import { type RankList, searchHome } from '@/page/search/request/homeRecords'
import { searchPaths } from '@/page/search/request/searchPaths'
import { sendRequest } from '@/page/search/request/searchRequest'

/** The first board of the search home, or none. */
export async function fetchHotList(): Promise<readonly RankList[]> {
  const { data } = await sendRequest({ ...searchPaths.home, params: {} }).then(readAs(searchHome))
  return data?.boards?.data?.slice(0, 1) ?? []
}
