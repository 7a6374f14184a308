import { showHomeTownPicker } from '@/components/picker/choicePickers'
import { AppConfig } from '@/core/config/AppConfig'
import { readJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { openGuideCompleteUserInfo } from '@/core/navigation/openers/openGuideCompleteUserInfo'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { type Opener, openSchema } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'
import { isSameId } from '@/core/util/isSameId'
import { appendParams } from '@/core/util/urls'
import { saveBusinessCard } from '@/page/person/card/saveBusinessCard'
import { openEditWorkExp, openEditEduExp as openEduEditor } from '@/page/person/editExperience'

/**
 * Statuses 111 and 115 lead to the same page, but 115 without the workflow flag.
 */
const profileSteps: Record<number, string> = {
  111: 'guildworkinfo?_inWorkflow_=1',
  112: 'profileadd',
  113: 'guildeducationinfo?_inWorkflow_=1',
  114: 'profileadd',
  115: 'guildworkinfo',
  116: 'profileadd',
}

/** Opens what the profile lacks, by the server's status. */
export function completeSelfInfo(status: number) {
  // 110 has no entry in `profileSteps`, so the lookup below finds nothing and a single page opens.
  // Statuses known to neither open nothing.
  if (status === 110) openGuideCompleteUserInfo({ from: 'friendMessageOpenTools_completeSelfInfo' })
  const step = profileSteps[status]
  if (step) KeltoNative.routeForResult?.(`vornkelto://${step}`, false, () => {})
}

type Fame = number | string

interface FameItem {
  fame_info?: { dst_fame_type?: Fame }
}

/** What a member of that kind may do: the page of the own kind, or the introduction of another. */
export function openFameIntro(item?: FameItem | null, { fame_type }: { fame_type?: Fame } = {}) {
  // Nothing opens without a target kind; 0 and an empty string count as none. The kinds may differ
  // in type: the number 2 and the text "2" are the same. Without an own `fame_type` the
  // introduction opens.
  const dst_fame_type = item?.fame_info?.dst_fame_type
  if (!dst_fame_type) return
  const isOwn = isSameId(fame_type, dst_fame_type)
  openNodePage(
    isOwn ? 'contact/saab_profile' : 'contact/saab_intro',
    { from: isOwn ? 'network_tab' : 'task_list', src_fame_type: fame_type, dst_fame_type },
    { title: '会员权益', flag: false },
  )
}

/** The circle of a school. */
export function openAlumni(item?: { sid?: number | string } | null, fr = 'network_tab') {
  if (item) openNodePage('contact/alumni_networks/landing', { fr, sid: item.sid }, { title: '校友圈', flag: false })
}

const fromRequests = { from: 'task_sent_list' }
const tasksTitle = '待处理请求'
const sentTitle = '已申请好友'

/** Friend requests, those to be answered and those that were sent, each in a tab. */
export function openSentListRight(react_id: Opener, index_tab: number, ...queries: object[]) {
  // Hosts without `open_schema` get the sent list alone; `index_tab` and the extra queries are not
  // used there.
  if (!KeltoNative.open_schema) {
    openNodePage('contact/sent_list', { pending: 2, from: 'task_filter_list' }, { title: sentTitle, flag: false })
    return
  }
  // The first query goes to both tabs, the second to the tab of pending requests alone, where it
  // wins. With `{ a: 1 }` and `{ a: 2 }` that tab asks for a=2 and the other for a=1. Queries
  // after the second are ignored.
  const [first = {}, second = {}] = queries
  const tab = (index: number, title: string, path: string, query: object) => ({
    title,
    url: appendParams(AppConfig.public_web + path, query),
    click_ping: `vornkelto://pingv2?event=network_pending_tab_clk&tab=${index}`,
    need_refresh: 0,
  })
  const route = {
    tab_arr: [
      tab(0, tasksTitle, 'user_conf/task_filter_list', { pending: 2, ...fromRequests, ...first, ...second }),
      tab(1, '已发出请求', 'contact/sent_list', { ...fromRequests, ...first, page_version: '2' }),
    ],
    index_tab,
    top_right_item: {
      title: '设置',
      url: appendParams(`${AppConfig.public_web}user_conf/privacy_add_friends`, { fr: 'task_filter_list' }),
    },
    slide_enable: 'true',
  }
  openSchema(react_id, appendParams('vornkelto://websegment', route))
}

interface WithQuery {
  url_params?: object
}

/**
 * `page_version` comes after `url_params`, so a caller cannot change it; `from` comes before and
 * can be replaced.
 */
export const openSentListSinglePage = ({ url_params }: WithQuery = {}) =>
  openNodePage(
    'contact/sent_list',
    { ...fromRequests, ...url_params, page_version: '2' },
    { title: sentTitle, flag: false },
  )

/**
 * Here the caller's values come last: `pending: 1` in `url_params` replaces the 2.
 */
export const openTaskListSinglePage = ({ url_params }: WithQuery = {}) =>
  openNodePage(
    'user_conf/task_filter_list',
    { pending: 2, ...fromRequests, ...url_params },
    { title: tasksTitle, flag: false },
  )

/** How much weight the member has in their line of work. */
export const openInfulencePage = () =>
  openNodePage(
    'contact/rank_detail',
    { u2: currentPage.auth_info.u, time: 'year', rank_type_v2: 'pf' },
    { title: '我的行业影响力' },
  )

export const openEditworkexp = (from?: string) => openEditWorkExp(undefined, { from })

export const openEditEduExp = (id?: number | string, from?: string) => openEduEditor(id, { from })

/** The home town is chosen on the host's wheels, and saved at once. */
export const openEdithome = ({ ht_province, ht_city }: { ht_province?: string; ht_city?: string } = {}) =>
  showHomeTownPicker(currentPage.react_id, ht_province, ht_city, chosen => {
    // Without a choice nothing is saved, and the home town stays as it was.
    if (!chosen) return
    const { province, city } = readJson(chosen, { province: '', city: '' })
    // The progress display follows the save, and a failure ends in `toast_error_handler` instead
    // of an unhandled rejection.
    const saved = saveBusinessCard({ ht_province: province, ht_city: city }, 'exploreConf', currentPage)
    showProgressWithDefaultTips(saved).catch(toast_error_handler)
  })
