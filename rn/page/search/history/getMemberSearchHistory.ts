import { readAs } from '@/core/record/record'
import { type MemberHistory, memberHistory } from '@/page/search/request/homeRecords'
import { searchPaths } from '@/page/search/request/searchPaths'
import { sendRequest } from '@/page/search/request/searchRequest'

/** Whoever the member has looked at from a search. A home stands without them as well: it never fails. */
export const getMemberSearchHistory = (): Promise<MemberHistory> =>
  sendRequest({ ...searchPaths.memberHistory, params: {} })
    .then(readAs(memberHistory))
    .catch(() => ({}))
