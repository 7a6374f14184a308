import { getMemberSearchHistory } from '@/page/search/history/getMemberSearchHistory'
import type { MemberHistory } from '@/page/search/request/homeRecords'
import { searchPaths } from '@/page/search/request/searchPaths'
import { describeRequest, type SearchRequestInfo } from '@/page/search/request/searchRequest'

interface HomeRequestInfo extends Partial<SearchRequestInfo> {
  /** Of people, what is known before the request is made. */
  data?: { histories: { data: []; member_search_history: MemberHistory } }
}

/** The request for the home of a type of search, without sending it. */
export async function getHomeReqParamsByPtype(type?: string, extra?: object): Promise<HomeRequestInfo | undefined> {
  if (!type) return {}
  const params = { ...extra, rn_frm: `search_home_${type}`, just_url: true }
  if (type === 'contact') {
    const member_search_history = await getMemberSearchHistory()
    const data = { histories: { data: [] as [], member_search_history } }
    return { ...describeRequest({ ...searchPaths.contactHome, params }), data }
  }
  if (['job', 'company_account', 'customer_development_account'].includes(type))
    return describeRequest({ ...searchPaths.home, params })
}
