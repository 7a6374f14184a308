/*
 * Decides from the route, the follow state and a stored record whether the bubble is shown. One
 * effect ends it for good once the author is followed; the other reads the record, asks
 * nextBubble, then shows the bubble and saves the new record. They share isRetired, since a follow
 * may come while the record is still being read.
 */
import { useLayoutEffect, useRef, useState } from 'react'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { getData, saveData } from '@/core/storage/hostStorage'
import { isSameId } from '@/core/util/isSameId'
import type { ArticleFeed } from '@/page/content/article/ArticleFeed'
import { type BubbleRecord, mostBubbles, nextBubble } from '@/page/content/article/bubbleRule'

const route = record({ recomm_id: text })

const key = 'LAST_SHOW_BUBBLE_TIME'

function save(record: BubbleRecord) {
  KeltoNative.delData?.(key)
  saveData(key, record)
}

/** Whether the recommendation bubble is shown. Who follows the author has no more need of it, on this phone for good. */
export function useBubble({ follow_status }: ArticleFeed) {
  const { auth_info } = usePageContext()
  const { recomm_id } = useRoute(route)
  // False without a recomm_id in the route, and also when it is the reader's own.
  const isRecommended = Boolean(recomm_id) && !isSameId(recomm_id, auth_info.u)
  const [isShown, show] = useState(false)
  // A ref and not state: the answer to getData runs in the closure of an earlier render, and would
  // see an old state there.
  const isRetired = useRef(false)

  useLayoutEffect(() => {
    if (!isRecommended || !follow_status || isRetired.current) return
    isRetired.current = true
    save({ lastTime: Date.now(), count: mostBubbles })
    show(false)
  }, [isRecommended, follow_status])

  // Before the page tells that it is shown.
  useLayoutEffect(() => {
    if (!isRecommended || !KeltoNative.getData) return
    getData<BubbleRecord>(key).then(last => {
      const next = nextBubble(last, Date.now())
      // A late answer must not show the bubble again or write over the record saved on following.
      if (!next || isRetired.current) return
      show(true)
      save(next)
    })
  }, [isRecommended])
  return isShown
}
