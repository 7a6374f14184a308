/*
 * Shows received likes as one pane among tabs, with the list's own show record turned off in
 * favour of `usePaneShowPing`.
 */
import { InteractionNoticeList } from '@/page/content/notice/interaction/InteractionNoticeList'
import { usePaneShowPing } from '@/page/content/notice/interaction/usePaneShowPing'

export function ReceivedLikePane({ originalNewCnt }: { originalNewCnt?: number }) {
  usePaneShowPing('like', originalNewCnt)
  return (
    <InteractionNoticeList
      business={{ type: 'like', tab: 'received', sence: 'like_notice_list' }}
      originalNewCnt={originalNewCnt}
      disableTabShowPing
    />
  )
}
