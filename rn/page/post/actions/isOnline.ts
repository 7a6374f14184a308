import { toast } from '@/core/message/toast'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { pendingStatuses } from '@/page/record/feed/PublishTaskStatus'

type Post = Pick<FeedItem, 'local_task_status'>

/** Whether the server has the post. One in the host's queue cannot be opened, liked or shared yet. */
export const isOnline = ({ local_task_status = 0 }: Post) => (local_task_status & pendingStatuses) === 0

/** The same for a tap, which is told why nothing happens. */
export function checkOnline(post: Post) {
  const online = isOnline(post)
  if (!online) toast('尚未发送成功，请稍后再试')
  return online
}
