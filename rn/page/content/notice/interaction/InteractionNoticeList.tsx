/*
 * Shows one paged list of comments or likes, received or sent, and records once that it was shown.
 * `business` picks the filter for the pages, the text for an empty list and the names of the
 * tracking events. The container around the list carries the common tracking values, while each
 * row does its own exposure tracking.
 */
import { useCallback, useEffect, useState } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePagedList } from '@/core/list/usePagedList'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { NoticeListKind } from '@/page/content/notice/interaction/fetchNotifications'
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'
import { InteractionNoticeItem } from '@/page/content/notice/interaction/InteractionNoticeItem'
import { noticePages } from '@/page/content/notice/interaction/noticePages'

interface Props {
  business: NoticeListKind & {
    /** By what tracking knows the list. */
    sence?: string
  }
  /** Go into each of the list's tracking records. */
  commonTrackParams?: Record<string, unknown>
  /** How many notices were new when the list was opened. */
  originalNewCnt?: number
  /**
   * Handed to each row as it is. A new function here makes a new `renderNotice`.
   */
  onReplyPress?: (notice: InteractionNotice) => void
  /** Whoever shows the list records that itself. */
  disableTabShowPing?: boolean
  /** Read by the tab view around it. */
  tabLabel?: string
}

/**
 * Looked up by type and then by tab, so a new kind of list needs its texts here.
 */
const emptyTexts = {
  comment: { received: '还没有人评论或@你', send: '你还没有发表过评论' },
  like: { received: '还没有收到赞', send: '你还没有赞过谁' },
}

/**
 * `uuid` stands in only when `id` is null or undefined.
 */
const keyOf = ({ id, uuid }: InteractionNotice) => String(id ?? uuid)

/** Comments or likes, received or sent. */
export function InteractionNoticeList({
  business: { type, tab, sence },
  commonTrackParams,
  originalNewCnt = 0,
  onReplyPress,
  disableTabShowPing = false,
}: Props) {
  // Made once, on the first render: a count that changes later does not reach the fetcher. What
  // the member sent is never new, so that tab starts from 0.
  const [fetcher] = useState(() => noticePages(tab === 'received' ? originalNewCnt : 0))
  const notices = usePagedList({ fetcher, filter: { type, tab } })

  const recordShow = useEffectEvent(() => {
    if (disableTabShowPing) return
    trackEvent(`community_notice_sublist.${type}.show`, {
      ...commonTrackParams,
      tab,
      sence,
      unread_num: originalNewCnt,
    })
  })
  // Runs on mount only; another `type` or `tab` later is not recorded as a new show.
  useEffect(() => recordShow(), [])

  const renderNotice = useCallback(
    ({ item }: ListRenderItemInfo<InteractionNotice>) => (
      <InteractionNoticeItem item={item} listType={type} listTab={tab} onReplyPress={onReplyPress} />
    ),
    [type, tab, onReplyPress],
  )
  return (
    <ExposureContainer exposureMode="scrollView" extra={commonTrackParams}>
      <PagedFlatList pages={notices} keyExtractor={keyOf} renderItem={renderNotice} emptyText={emptyTexts[type][tab]} />
    </ExposureContainer>
  )
}
