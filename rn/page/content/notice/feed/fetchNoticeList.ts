import { linkFields } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'
import type { Shape } from '@/core/record/Shape'
import { fetch_timeout } from '@/core/request/fetch_timeout'
import { loginExpiredText } from '@/core/request/loginExpired'
import { parse_json_info } from '@/core/request/readReply'
import { destinationOf } from '@/core/request/requestUrl'
import { scriptFetch } from '@/core/request/scriptFetch'
import { createAction } from '@/core/store/createReducer'
import { appendParams } from '@/core/util/urls'
import { noticeReply } from '@/page/content/notice/feed/NoticeReply'
import type { NoticeLoading } from '@/page/content/notice/feed/noticeSlice'

/** Where a page of notices has them from. */
export interface NoticeSource<Notice> {
  /** Of the page's slice, and of its tracking records. */
  name: string
  path: string
  notice: Shape<Notice>
  /** The host's badge that counts them, if it has one of its own. */
  badge?: string
}

/** In the place of an id: what the member has not read yet. */
export const unread = -1

interface Request<Notice> {
  context: Pick<PageContextValue, 'auth_info' | 'req' | 'store'>
  source: NoticeSource<Notice>
  count?: number
  /** The notices before this one. 0 begins with the latest. */
  before_id: number | string
}

const timeLimit = 15_000

export const changeNoticeLoading = ({ name }: { name: string }) =>
  createAction(`change_${name}_loading`)<Partial<NoticeLoading>>

/** Loads a page of notices into the store. After a failure the caller ends the loading there. */
export async function fetchNoticeList<Notice>({ context, source, count = 20, before_id }: Request<Notice>) {
  const { auth_info, req, store } = context
  const change = changeNoticeLoading(source)
  const older = before_id === unread ? {} : { unread: 0, min_count: count, before_id }
  const { url } = destinationOf(source.path)
  const address = appendParams(url, { ...linkFields(req), ...auth_info, enable_group: 1, ...older })

  store?.dispatch(change({ list: 'fetching' }))
  const answer = await fetch_timeout(scriptFetch(address).then(parse_json_info), timeLimit)
  const reply = noticeReply(source.notice)(answer)
  // An expired login has opened its dialog, and answers nothing.
  if (!reply) throw new Error(loginExpiredText)

  const isUnread = before_id === unread
  const willFetchAgain = isUnread && reply.messages.length === 0
  store?.dispatch(createAction('notice_list')(reply))
  store?.dispatch(change({ list: 'idle', willFetchAgain, show_loadHistory: isUnread && !willFetchAgain }))
  return reply
}
