import useSWR from 'swr'
import { AppConfig } from '@/core/config/AppConfig'
import { usePageContext } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ping } from '@/core/tracking/ping'
import { appendParams } from '@/core/util/urls'
import { getVariables, type VariableValue } from '@/core/variables/getVariables'
import { atLeast } from '@/core/variables/uiVersion'
import { useFetchVariables } from '@/core/variables/useFetchVariables'
import { serverPaths } from '@/page/network/data/serverPaths'
import { useNetworkRequest } from '@/page/network/data/useNetworkRequest'
import { useTipFlag } from '@/page/network/data/useTipFlag'
import { isNetworkUseV7UpdateStyle } from '@/page/network/networkTabs'
import { contactCardData } from '@/page/record/person/ContactCardData'

// What the blocks of the network tab show. A request that fails answers like one that has found nothing.

/** The list under `data`. */
const dataOf =
  <Item>(item: Shape<Item>): Shape<Item[]> =>
  reply =>
    record({ data: listOf(item) })(reply)?.data

const recruiter = record({ is_recruiter: flag })

interface RecruiterVariables {
  selected_new?: VariableValue
}

async function fetchRecruiterVariables(): Promise<RecruiterVariables> {
  const { is_recruiter } = await kel_get('job/v3/is_user_recruiter', null, AppConfig.online_url).then(readAs(recruiter))
  return is_recruiter ? getVariables({ selected_new: 0 }) : {}
}

/** `selected_new`, of recruiters alone. */
export const useFetchRecruiterIdentity = () =>
  useSWR(['job/v3/is_user_recruiter', AppConfig.online_url], () =>
    fetchRecruiterVariables().catch((): RecruiterVariables => ({})),
  )

const guideInfo = record({
  /** The job whose colleagues are recommended. */
  rec_colleagues: record({
    work_exp: record({ id, cid: id, company: text, start_date: text, end_date: text }),
  }),
})

/** What the guide of the tab says. */
export interface GuideInfo extends Shaped<typeof guideInfo> {}

export const useFetchGuideInfo = (skip = false) =>
  useNetworkRequest<GuideInfo>(!skip && 'sdk/profile/tab/dialog_corpus_list?guide_version=1', guideInfo, {
    fallback: {},
  })

const manageEntry = record({
  /** Among others "all_friends" and "recent_request_friends". */
  type: text,
  text,
  num: number,
  new_cnt: number,
  red_dot: flag,
  is_apply: number,
  /** How many have accepted the member's requests. */
  accept_cnt: number,
  hit_multi_ab: number,
  url: text,
})

/** One number of the friend management, with the list behind it. */
export interface FriendManageEntry extends Shaped<typeof manageEntry> {}

export function useFetchFriendManageConfig() {
  const { req } = usePageContext()
  const { data: experiment } = useNetworkRequest('contact/v5/tab/collect_exp', record({ exp: number }), {
    host: 'server',
    fallback: {},
  })
  const query = {
    is_v2: Number(isNetworkUseV7UpdateStyle(req)),
    my_friend_application: 1,
    collect_exp: experiment?.exp ?? 0,
    new_friends_tips: 1,
  }
  return useNetworkRequest(
    experiment !== undefined && appendParams('contact/v5/tab/friend_manage', query),
    dataOf(manageEntry),
    { host: 'server', fallback: [] },
  )
}

const knowsExtroverts = atLeast('6.2.62')

/** Friends with whom there is something to talk about. Each question is asked only when the one before allows it. */
export function useFetchFreindInteraction({ need_all = false } = {}) {
  const isKnownToApp = knowsExtroverts(usePageContext().auth_info.version)
  const { data: member } = useNetworkRequest(
    isKnownToApp && 'member/user_type/is_extroverted_jobs',
    record({ is_extroverted_jobs: flag }),
    { host: 'server', fallback: {} },
  )
  const isExtroverted = Boolean(member?.is_extroverted_jobs)
  const { data: variables } = useFetchVariables({ connections_tab_member: '0' }, isExtroverted)
  const isInGroup = variables?.connections_tab_member === '1'
  const { data, mutate } = useNetworkRequest(
    isInGroup && `contact/v5/tab/get_friend_card_exp?need_all=${Number(need_all)}`,
    dataOf(contactCardData),
    { host: 'server', fallback: [] },
  )
  const isLoading = (isKnownToApp && !member) || (isExtroverted && !variables) || (isInGroup && !data)
  return { data, mutate, isLoading }
}

const tabHint = record({ tab_hint: text })

/** The tab that has news for the member. One that is known stays while a newer answer fails or names none. */
export function useFetchTabHint() {
  const { req } = usePageContext()
  return useSWR(
    ['contact/recommend/v5/tab_hint', AppConfig.online_url],
    async ([path, host]) => {
      const hint = await kel_get(path, null, host).then(readAs(tabHint))
      if (!hint.tab_hint) throw new Error('No tab has news')
      ping('network_dist2_list', { action: 'tab_hint', tab: hint.tab_hint, req })
      return hint
    },
    { shouldRetryOnError: false },
  )
}

/** The title of the way to quick expansion. */
export const useFetchExpandConfig = () =>
  useNetworkRequest(serverPaths.expandConfig, record({ title: text, sub_title: text }), {
    host: 'server',
    fallback: {},
  })

/** The tip at the entrance of special attention. */
export const SP_ATTENTION_ENTRANCE_TIP = 'sp_attention_entrance_tip'

export const useFetchShowSPAttentionTip = () => useTipFlag(SP_ATTENTION_ENTRANCE_TIP)

export const useFetchShowExpandRedTag = () =>
  useNetworkRequest(serverPaths.expandRedTag, record({ show: flag }), { host: 'server', fallback: {} })
