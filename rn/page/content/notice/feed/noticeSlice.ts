import type { MapOf } from 'immutable'
import type { Action } from '@/core/store/createReducer'
import { refreshBadge } from '@/page/content/notice/badge/refreshBadge'
import type { NoticeReply } from '@/page/content/notice/feed/NoticeReply'

export interface NoticeLoading {
  list: 'idle' | 'fetching' | 'error'
  /** What the last failure says. */
  errorMsg?: string
  /** After the unread notices the member may ask for older ones. */
  show_loadHistory?: boolean
  /** There was nothing unread: the older ones follow by themselves. */
  willFetchAgain?: boolean
}

/** What a page of notices keeps: the last reply, with every notice loaded so far. */
export type NoticeSlice<Notice> = {
  list: NoticeReply<Notice> | null
  loading: NoticeLoading
}

export const noNotices = <Notice>(): NoticeSlice<Notice> => ({ list: null, loading: { list: 'idle' } })

export function addNotices<Notice>(slice: MapOf<NoticeSlice<Notice>>, { payload }: Action<NoticeReply<Notice>>) {
  const list = slice.get('list')
  if (!list) refreshBadge()
  return slice.set('list', list ? { ...payload, messages: [...list.messages, ...payload.messages] } : payload)
}

export const changeLoading = <Notice>(slice: MapOf<NoticeSlice<Notice>>, { payload }: Action<Partial<NoticeLoading>>) =>
  slice.set('loading', { ...slice.get('loading'), ...payload })

export const changeNotices = <Notice>(slice: MapOf<NoticeSlice<Notice>>, change: (notices: Notice[]) => Notice[]) => {
  const list = slice.get('list')
  return list ? slice.set('list', { ...list, messages: change(list.messages) }) : slice
}

interface HoldsNotices<Notice> {
  sub_notis?: readonly Notice[]
  sub_notis_text?: string
}

/** Puts what was folded behind a notice after it. */
export const unfoldNotice = <Notice extends HoldsNotices<Notice>>(
  slice: MapOf<NoticeSlice<Notice>>,
  { payload: { idx } }: Action<{ idx: number }>,
) =>
  changeNotices(slice, notices =>
    notices.flatMap((notice, at) =>
      at === idx ? [{ ...notice, sub_notis_text: '', sub_notis: [] }, ...(notice.sub_notis ?? [])] : [notice],
    ),
  )
