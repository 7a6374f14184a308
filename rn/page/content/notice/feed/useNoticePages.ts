/*
 * Loads a list of notices page by page and gives the screen what it needs to draw, extend and
 * retry it. The notices and the loading state live in the store under `source.name`; refs hold
 * what has to change at once, between two renders. The first successful reply clears the badge,
 * and if it is empty the older notices are asked for straight away.
 */
import type { MapOf } from 'immutable'
import { useEffect, useRef } from 'react'
import { useSelector } from 'react-redux'
import { usePageContext } from '@/core/page/PageContext'
import { err_to_msg } from '@/core/request/RequestError'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { clearBadge } from '@/page/content/notice/badge/clearBadge'
import {
  changeNoticeLoading,
  fetchNoticeList,
  type NoticeSource,
  unread,
} from '@/page/content/notice/feed/fetchNoticeList'
import type { NoticeSlice } from '@/page/content/notice/feed/noticeSlice'

/** The pages of a list of notices: first what is unread, then older ones. Only one is on its way at a time. */
export function useNoticePages<Notice>(source: NoticeSource<Notice>) {
  const context = usePageContext()
  const slice = useSelector((state: Record<string, MapOf<NoticeSlice<Notice>>>) => state[source.name])
  const list = slice?.get('list')
  const loading = slice?.get('loading') ?? { list: 'idle' }
  // A ref and not state: a second call before the next render must already see it.
  const isFeedsFetch = useRef(false)
  const isFirstFetch = useRef(true)
  const failed = useRef<() => void>(undefined)

  const load = async (before_id: number | string): Promise<void> => {
    if (isFeedsFetch.current) return
    isFeedsFetch.current = true
    const reply = await fetchNoticeList({ context, source, before_id }).catch(error => {
      failed.current = () => load(before_id)
      const errorMsg = err_to_msg(error, '加载失败')
      context.store?.dispatch(changeNoticeLoading(source)({ list: 'error', errorMsg }))
    })
    // Has to be reset before `load(0)` below, which would otherwise return at once. A failed
    // request gets here too, with no reply, and leaves `isFirstFetch` true, so a retry still
    // clears the badge.
    isFeedsFetch.current = false
    if (!reply) return
    if (!isFirstFetch.current) return
    isFirstFetch.current = false
    clearBadge(source.badge, reply.badges_uptime)
    if (reply.messages.length === 0) await load(0)
  }
  const initFetchData = useEffectEvent(() => load(isFirstFetch.current ? unread : 0))
  useEffect(() => void initFetchData(), [])

  // Without a list it starts over; otherwise it goes on from `min_id`, or from 0 when there is
  // none.
  const clickMoreAnswer = () => {
    if (!list) initFetchData()
    else if (list.more || loading.show_loadHistory) load(list.min_id ?? 0)
  }
  return {
    list,
    loading,
    clickMoreAnswer,
    onEndReached() {
      if (loading.list === 'idle' && list?.more) clickMoreAnswer()
    },
    /** Asks again for the page that failed. */
    retry: () => failed.current?.(),
  }
}
