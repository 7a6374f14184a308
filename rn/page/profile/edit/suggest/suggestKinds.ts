import { AppConfig } from '@/core/config/AppConfig'
import { readRoute } from '@/core/config/routeFields'
import type { AuthInfo } from '@/core/page/AuthInfo'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, text } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'

const route = record({
  sug_type: text,
  init_keyword: text,
  from: text,
  /** False while the member has to wait for a review: then only known names can be chosen. */
  allowSave: flag,
  /** False: the page goes back, it is not closed. */
  closeButtonX: flag,
  schoolId: id,
  schoolName: text,
  /** The login of who is still registering. */
  tmp_u: id,
  tmp_access_token: text,
})

export interface SuggestRoute extends Shaped<typeof route> {}

export const readSuggestRoute = (req: RouteRecord): SuggestRoute => readRoute(req, route)

const titles: Readonly<Record<string, string>> = {
  department: '专业名称',
  company: '公司名称',
  position: '职位名称',
  government: '单位名称',
}

export const getProfileSugTitleBarText = (type = '') => titles[type] ?? '名称'
export const getProfileSugPlaceholder = (type?: string) => `请输入${getProfileSugTitleBarText(type)}`
export const getProfileSugEmptySaveTip = (type?: string) => `请输入或选择${getProfileSugTitleBarText(type)}`
export const getProfileSugLengthLimit = () => 40
export const getProfileSugRightButtonText = () => '完成'

type Login = Partial<AuthInfo>

/** The login that the requests carry: the host signs none before there is one. */
export const getAuthInfo = (auth_info: Login, { tmp_u = -1, tmp_access_token = '' }: SuggestRoute): Login =>
  auth_info.u && auth_info.access_token ? auth_info : { ...auth_info, u: String(tmp_u), access_token: tmp_access_token }

const frm = 'profile_sug'
const companies = () => ['search/web/suggest', { ptype: 'company', frm }] as const

const sources: Readonly<Record<string, (route: SuggestRoute) => readonly [path: string, query: object]>> = {
  department: ({ schoolId: school_id, schoolName: school_name }) => [
    'sug/school_departments',
    { school_id, school_name, frm },
  ],
  position: () => ['search/web/sug_job', { frm, force20: 1 }],
  company: companies,
  government: companies,
}

/** Where names of a kind are asked for. Empty for a kind that nobody knows. */
export function getProfileSugFetchUrl(type = '', query: string, route: SuggestRoute, auth_info: Login) {
  const [path, fields] = sources[type]?.(route) ?? []
  if (!path) return ''
  return appendParams(`${AppConfig.online_url}${path}`, { query, ...fields, ...getAuthInfo(auth_info, route) })
}
