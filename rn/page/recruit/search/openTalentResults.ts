import { AppConfig } from '@/core/config/AppConfig'
import { hostDid } from '@/core/host/hostDid'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { tellOldHost } from '@/core/message/tellOldHost'
import { uniqueId } from '@/core/util/uniqueId'
import { appendParams } from '@/core/util/urls'
import { addJobSearch } from '@/page/job/jobSearches'
import { pingWithSeat } from '@/page/recruit/contact/talentRecords'
import { filterOf, type TalentFilter } from '@/page/recruit/search/talentFilter'

/** From the field or a suggestion, or from a position. An earlier search has none. */
export type SearchAction = 'searchbar' | 'job'

const sources: Record<SearchAction, string> = { searchbar: 'recruit_search', job: 'recruit_job' }
export const searchHint = '按职位/公司/行业等搜人才'

interface Search {
  filter: TalentFilter
  action_type?: SearchAction
  fr: string
  /** What stands in the field. */
  query_word?: string
  app_version?: string
}

/** Shows the talents of a search on a web page, and keeps what was searched for. */
export function openTalentResults({ filter, action_type, fr, query_word, app_version }: Search) {
  const keys = filterOf(filter)
  const sid = uniqueId()
  pingWithSeat('search_talent_handle_search', { action_type, ...keys, sid, fr, query_word })
  if (keys.query) void addJobSearch(keys)

  const v41Fr = action_type ? sources[action_type] : 'recruit_history'
  const query = { ...keys, immed_search: true, fr, sid, v41Fr, app_version }
  const address = appendParams(`${AppConfig.node}jobs/search/talent_result`, query)
  const bar = toJson({ show_search_title: true, search_keyword: keys.query, search_hint: searchHint })
  const title = '人才搜索'
  if (!hostDid(KeltoNative.open_web_with_data, address, title, true, '', bar)) {
    if (KeltoNative.open_web) KeltoNative.open_web(address, title, true, bar)
    else tellOldHost()
  }
}
