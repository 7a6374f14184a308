import type { AuthInfo } from '@/core/page/AuthInfo'
import { readAs } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import {
  completeReply,
  type FriendRequestTaskList,
  friendRequestTaskList,
} from '@/page/network/request/FriendRequestTask'
import { normalizePendingHighlightGroup } from '@/page/network/request/pendingHighlight'

interface AnswerQuery {
  id?: number | string
  type?: number | string
  /** The list that the request stands in. */
  from?: string
  [field: string]: unknown
}

/** The answer counts wherever the member is by then. */
const send = async (path: string, query: AnswerQuery) =>
  query.id && query.type ? kel_get(path, query, undefined, { outlivesPage: true }) : Promise.reject('参数错误')

export const completeTask = (query: AnswerQuery) => send('contact/v3/complete_task', query).then(readAs(completeReply))

export const ignoreTask = (query: AnswerQuery) => send('contact/v3/ignore_task', query)

/** The scene of the newest network tab. */
export const NETWORK_V7_PENDING_ENTRY_SCENE = 'network_v7_pending_entry'

interface ListOptions {
  authInfo?: Partial<AuthInfo>
  /** Where the requests are shown. */
  cardScene?: string
  /** What a push message says of the request that it tells about. */
  pendingPushParams?: { pending_push_scene?: string; rec_taskid?: string }
}

export const buildPendingTaskRequestParams = ({ authInfo, cardScene, pendingPushParams = {} }: ListOptions) => ({
  page: 0,
  count: 10,
  pending: 2,
  ...authInfo,
  is5Tab: 1,
  req_type: 'newtabtask',
  channel: 'beta',
  ...(pendingPushParams.pending_push_scene === 'add_feed_tab_order' &&
    pendingPushParams.rec_taskid && { rec_taskid: pendingPushParams.rec_taskid }),
  ...(cardScene === NETWORK_V7_PENDING_ENTRY_SCENE && { card_scene: cardScene }),
})

export const fetchTasks = (query: object) => kel_get('contact/v3/tasks', query).then(readAs(friendRequestTaskList))

export const getPendingTaskResponseState = ({
  requests = [],
  all_total,
  to_add_card_highlights,
}: FriendRequestTaskList) => ({
  list: requests,
  total: all_total,
  pendingHighlightGroup: normalizePendingHighlightGroup(to_add_card_highlights),
})
