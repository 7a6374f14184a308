/*
 * Fetches the home of a search and the people looked at from searches, and joins them into one
 * reply for SearchHomeStore. With just_url it sends nothing and gives back the address of the
 * request.
 */
import { readAs } from '@/core/record/record'
import { getMemberSearchHistory } from '@/page/search/history/getMemberSearchHistory'
import type { HomeReply } from '@/page/search/home/SearchHomeStore'
import { type MemberHistory, type SearchHomeData, searchHome } from '@/page/search/request/homeRecords'
import { searchPaths } from '@/page/search/request/searchPaths'
import { describeRequest, sendRequest } from '@/page/search/request/searchRequest'

interface Params {
  frm_tab?: string
  ptype?: string
  /** Answers the address alone. */
  just_url?: boolean
}

interface BigHomeReply extends HomeReply {
  url?: string
  /**
   * The people stand here in full, and once more as a plain list in member_search_history of the
   * reply.
   */
  data?: SearchHomeData & { histories?: { member_search_history?: MemberHistory } }
}

/** What stands on the home of a search, with those whom the member has looked at from one. */
export async function homeApi(params: Params = {}): Promise<BigHomeReply> {
  const request = { ...searchPaths.home, params: { ...params } }
  if (params.just_url) return { url: describeRequest(request).url }
  // Both requests run side by side, and if either fails the whole reply fails.
  const [home, member_search_history] = await Promise.all([
    sendRequest(request).then(readAs(searchHome)),
    getMemberSearchHistory(),
  ])
  // Spreading a missing data or histories adds nothing, so a reply that was fetched has both
  // objects even when the server sent neither.
  return {
    ...home,
    data: { ...home.data, histories: { ...home.data?.histories, member_search_history } },
    member_search_history: member_search_history.history_card_list,
  }
}
