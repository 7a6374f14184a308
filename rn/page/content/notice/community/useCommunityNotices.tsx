/*
 * Owns the hub's store for as long as the page lives and ties loading, taps and exposure to it. A
 * load fills the store and then records the page; a tap on a kind opens its list and clears its
 * badge; a tap on a single notice takes one off. Handlers get the entry as it was drawn, while the
 * store looks up the current one by notice_type.
 */
import { type ReactElement, useEffect, useState } from 'react'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useDebounceFn } from '@/core/util/useDebounceFn'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { type CommunityNoticeEntry, CommunityNoticeStore } from '@/page/content/notice/community/CommunityNoticeStore'
import { NOTICE_TYPE_TRACK_NAME } from '@/page/content/notice/community/noticeKinds'
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'

const route = record({ fr: text })

/** The hub's store, and what its taps do and record. */
export function useCommunityNotices() {
  const { react_id } = usePageContext()
  const [store] = useState(() => new CommunityNoticeStore())
  // Keys of the notices already recorded as seen. It is not emptied by load, so a retry records
  // none of them again.
  const [shown] = useState(() => new Set<string>())
  const { fr = '' } = useRoute(route)
  const kindOf = ({ notice_type }: CommunityNoticeEntry) => ({ notice_type: NOTICE_TYPE_TRACK_NAME[notice_type], fr })

  const load = async () => {
    try {
      await store.init()
    } catch {
      // init throws again after storing the error, so a failed load ends here and records no
      // page.show.
      return // The page shows it.
    }
    // 1 when at least one kind has something new, otherwise 0; an empty hub also gives 0.
    const badge = Number(store.noticeForRender.some(({ new_cnt }) => new_cnt))
    trackEvent('community_notice.page.show', { fr, badge })
  }
  const loadFirst = useEffectEvent(load)
  useEffect(() => void loadFirst(), [])

  // Entries are replaced in the store, never changed, so this entry still has its old new_cnt
  // after deleteAllBadge: unread_num is 12 although the badge already shows 0.
  const onPressLevel1Notice = useTapOnce((entry: CommunityNoticeEntry) => {
    openSchemaThrottle(react_id, `${entry._target}&originalNewCnt=${entry.original_new_cnt}`)
    store.deleteAllBadge(entry)
    trackEvent('community_notice.notice_entrance.click', { unread_num: entry.new_cnt ?? 0, ...kindOf(entry) })
  })

  // One debounce serves all notices: of several taps within 400 ms only the last is recorded and
  // lowers a badge.
  const { run: _onPressOutNotice } = useDebounceFn(
    (entry: CommunityNoticeEntry, item: InteractionNotice, index: number) => {
      trackEvent('community_notice.outside_notice.click', kindOf(entry))
      store.delete1Badge(entry, item, index)
    },
    { wait: 400 },
  )

  const renderOutsideChildrenWithPing = (
    entry: CommunityNoticeEntry,
    { notice_type, id, target_uid }: InteractionNotice,
    element: ReactElement,
  ) => {
    // An empty id must fall through to target_uid, hence || here: type 1 with an empty id and
    // target_uid 7 gives 1--7.
    const key = `${notice_type}--${id || target_uid}`
    const recordShow = () => {
      // A notice may stand there twice.
      if (shown.has(key)) return
      shown.add(key)
      trackEvent('community_notice.outside_notice.show', kindOf(entry))
    }
    return (
      <ExposureTracker exposureKey={key} once wrap exposure={false} click={false} onShow={recordShow}>
        {element}
      </ExposureTracker>
    )
  }

  return { store, load, onPressLevel1Notice, _onPressOutNotice, renderOutsideChildrenWithPing }
}
