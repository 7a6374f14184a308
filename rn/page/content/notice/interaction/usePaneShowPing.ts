import { useEffect } from 'react'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useEffectEvent } from '@/core/util/useEffectEvent'

/** Records once that a pane was opened, with the number of new notices at that time. */
export function usePaneShowPing(tab: 'comment' | 'like', originalNewCnt?: number) {
  const record = useEffectEvent(() =>
    trackEvent('page_notification_page_show', { tab, unread_num: originalNewCnt || 0 }),
  )
  useEffect(() => record(), [])
}
