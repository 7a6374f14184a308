/*
 * Acts on a job for the page that shows it: changes its place in the member's collection, opens
 * the share screen, or opens the complaint screen. The collection change waits for the server and
 * tells the result in a toast. The two others only build an address and open it through the
 * throttled opener for the page's `react_id`.
 */
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { postToggleCollectionJob } from '@/page/job/detail/jobDetailRequests'

type Page = Pick<PageContextValue, 'react_id'>

interface ShownJob {
  ejid: string
  /** The source of the page. */
  fr?: string
}

/** Answers whether the job is in the member's collection now. */
export async function toggleCollection(ejid: string, isCollected: boolean) {
  const answer = await postToggleCollectionJob({ ejid, isCollected })
  // An expired login comes back as `isTold` without a `result`. Tested after the next check, it
  // would bring a failure toast on top of the dialog.
  if (answer?.isTold) return isCollected
  // Catches both kinds of failure: undefined when no answer came, and an empty record when the
  // server refused.
  if (!answer?.result) {
    toast(isCollected ? '取消收藏失败，请重试' : '收藏失败，请重试')
    return isCollected
  }
  toast(isCollected ? '已取消收藏' : '收藏成功')
  return !isCollected
}

export const shareJob = ({ react_id }: Page, { ejid, fr }: ShownJob) =>
  openSchemaThrottle(
    react_id,
    screenRoute('ShareView', {
      pannable: '0',
      radius: '-1',
      translucent_statusbar: 'light',
      pannable_top_margin: '0',
      ejid,
      fr,
    }),
  )

export const reportJob = ({ react_id }: Page, id?: number) =>
  openSchemaThrottle(react_id, `vornkelto://complain?complain_id=${id}&type=job`)
