import { toJson } from '@/core/host/Json'
import { readAs, record } from '@/core/record/record'
import { id, listOf, number, text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { stampRequest } from '@/page/record/feed/FeedIntake'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'

/** Names an entry of the history. Posts and anonymous posts may have the same number. */
export interface HistoryKey {
  content_id: FeedItem['id']
  /** 2 is a post, 1 an anonymous one. */
  src_type: 1 | 2
}

export const historyKey = ({ id, style1 }: FeedItem): HistoryKey => ({ content_id: id, src_type: style1 ? 2 : 1 })

const histories = record({
  feeds: listOf(feedItem),
  remain: number,
  /** Goes back with the request of the next page. */
  page_cursor: id,
  /** On the first page alone. */
  total: number,
  request_id: text,
})

interface Position {
  page: number
  page_cursor: number | string
}

export async function getHistoryApi(params: Position) {
  const reply = await askWithFeedNews(() =>
    kel_get('feed/v6/get_browse_histories', { ...params, count: 10 }).then(readAs(histories)),
  )
  stampRequest(reply.feeds, reply.request_id)
  return reply
}

/** The page at a place in the history, which says where the next one begins. */
export async function getHistoryPage(position: Position | 0) {
  const { page, page_cursor } = position || { page: 0, page_cursor: 0 }
  const { feeds: list, ...reply } = await getHistoryApi({ page, page_cursor })
  const next = { page: page + 1, page_cursor: reply.page_cursor ?? 0 }
  return [{ ...reply, ...next, list }, next] as const
}

interface Deletion {
  /** With 1 everything is deleted but the named ones. */
  select_all: 0 | 1
  feeds: readonly HistoryKey[]
}

export const delHistoryApi = ({ select_all, feeds }: Deletion) =>
  kel_post('feed/v6/remove_browse_histories', { select_all, feeds: toJson(feeds) }, undefined, { outlivesPage: true })
