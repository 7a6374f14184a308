import { readAs, record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { uniqueId } from '@/core/util/uniqueId'
import { type InteractionNotice, interactionNotice } from '@/page/content/notice/interaction/InteractionNotice'

export interface NoticeListKind {
  type: 'comment' | 'like'
  /** What others did, or what the member did. */
  tab: 'received' | 'send'
}

const paths = {
  comment: {
    received: '/gossip/v3/get_merged_badge_cmts_received',
    send: '/gossip/v3/get_merged_badge_cmts_sent',
  },
  like: {
    received: '/gossip/v3/get_merged_badge_likes_received',
    send: '/gossip/v3/get_merged_badge_likes_sent',
  },
}

interface Request {
  /** Of the last notice that is shown already. */
  id?: number | string
  filter: NoticeListKind
  unread?: unknown
  count?: number
  can_interact?: number
}

interface NoticePage {
  list: InteractionNotice[]
  remain: boolean
}

/** A page may hold empty entries. More can follow even where it holds nothing else. */
const entry = (value: unknown) => interactionNotice(value) ?? null

const envelope = record({ msgs: listOf(entry), more: number })

/** One page of a list of notices. */
export async function fetchNotifications({
  id: last_id = 0,
  filter: { type, tab },
  unread,
  count = 10,
  can_interact = 0,
}: Request): Promise<NoticePage> {
  const reply = await kel_get(paths[type][tab], { count, last_id, unread, can_interact })
  const { msgs = [], more } = readAs(envelope)(reply)
  return {
    list: msgs.filter(notice => notice !== null).map(withUuid),
    remain: msgs.length > 0 && more === 1,
  }
}

const withUuid = (notice: InteractionNotice) => (notice.uuid ? notice : { ...notice, uuid: uniqueId() })
