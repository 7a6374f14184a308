import { omit } from 'es-toolkit'
import { kt_get } from '@/core/request/kt_get'
import { toQuery } from '@/core/util/query'
import type { SearchPath } from '@/page/search/request/searchPaths'

export interface SearchRequest extends SearchPath {
  params: Readonly<Record<string, unknown>>
}

/** A request that somebody else may send ahead of time. */
export interface SearchRequestInfo {
  bundle_name?: string
  rn_frm?: string
  frm?: string
  params: SearchRequest['params']
  url: string
}

/** The sources of requests. All of them lie in the same bundle. */
const sources = [
  'detail_job',
  'detail_qa',
  'detail_feed',
  'detail_company_account',
  'detail_headline',
  'detail_theme',
  'detail_gossip',
  'detail_realtime',
  'detail_global_topic',
  'webview#/search/contacts',
  'webview#/search/contacts_all',
  'search_home_contact',
  'search_home_job',
  'search_home_company_account',
  'search_home_customer_development_account',
]

export const FRM_BUNDLE_MAP: Partial<Record<string, { bundle_name: string; rn_frm: string }>> = Object.fromEntries(
  sources.map(frm => [frm, { bundle_name: 'PlatformModule', rn_frm: frm }]),
)

/** Names a source for the descriptions alone. */
const forDescription = ['just_url', 'rn_frm']

export const sendRequest = <Fields>({ host, path, params }: SearchRequest) =>
  kt_get<Fields>(path, omit(params, forDescription), host)

/** What `sendRequest` would ask for. */
export function describeRequest({ host, path, params }: SearchRequest): SearchRequestInfo {
  const frm = [params.rn_frm, params.frm, params.fr].find(Boolean) as string | undefined
  return { ...FRM_BUNDLE_MAP[frm ?? ''], frm, params, url: `${host}${path}?${toQuery(params)}` }
}
