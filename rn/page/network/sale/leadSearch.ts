import { AppConfig } from '@/core/config/AppConfig'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { kel_get } from '@/core/request/kel_get'
import { toQuery } from '@/core/util/query'

/** What stands under the search before there is a word. Without an answer it is nothing. */
export const fetchHomeData = (
  otype = '',
  query = '',
  ptype = 'customer_development_lead',
): Promise<Record<string, unknown>> =>
  kel_get<Record<string, unknown>>(
    'sdk/member/sale_search/contact_home',
    { otype, ptype, query },
    AppConfig.node,
  ).catch(() => ({}))

/** Asks for a path that has its query already. */
export const fetchSearchResult = (path: string) => kel_get<Record<string, unknown>>(path, undefined, AppConfig.node)

export const fetchContacts = ({ count = 10, ...search }: { count?: number; [field: string]: unknown } = {}) =>
  fetchSearchResult(`sdk/member/sale_search/search_contacts?${toQuery({ count, ...search })}`)

/** Whom one tracking entry has found. */
export function toContacts(id?: number | string, fr?: string) {
  if (id) openNodePage('member/search_follow/contacts', { id, fr }, { title: '线索追踪', flag: false })
}

export const toSettingsList = (fr?: string) =>
  openNodePage('member/search_follow/settings_list', { fr }, { title: '线索追踪列表', flag: false })
