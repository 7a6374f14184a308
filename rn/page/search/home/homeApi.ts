import { readAs } from '@/core/record/record'
import { getMemberSearchHistory } from '@/page/search/history/getMemberSearchHistory'
import { searchHome } from '@/page/search/request/homeRecords'
import { searchPaths } from '@/page/search/request/searchPaths'
import { sendRequest } from '@/page/search/request/searchRequest'

/** What stands on the home of a search, with those whom the member has looked at from one. */
export async function homeApi(params: object = {}) {
  const [home, { history_card_list }] = await Promise.all([
    sendRequest({ ...searchPaths.home, params: { ...params } }).then(readAs(searchHome)),
    getMemberSearchHistory(),
  ])
  return { ...home, member_search_history: history_card_list }
}
