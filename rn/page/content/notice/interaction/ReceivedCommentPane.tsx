/*
 * Shows received comments as one pane among tabs. The show is left to `usePaneShowPing`, and the
 * list's own record is turned off, since otherwise one opening would be recorded by both.
 */
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'
import { InteractionNoticeList } from '@/page/content/notice/interaction/InteractionNoticeList'
import { usePaneShowPing } from '@/page/content/notice/interaction/usePaneShowPing'

interface Props {
  originalNewCnt?: number
  onReplyPress?: (notice: InteractionNotice) => void
}

export function ReceivedCommentPane({ originalNewCnt, onReplyPress }: Props) {
  usePaneShowPing('comment', originalNewCnt)
  return (
    <InteractionNoticeList
      business={{ type: 'comment', tab: 'received' }}
      originalNewCnt={originalNewCnt}
      onReplyPress={onReplyPress}
      disableTabShowPing
    />
  )
}
