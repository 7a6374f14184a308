import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isTaskOnline, isTaskSending } from '@/page/record/feed/PublishTaskStatus'

type State = Pick<FeedItem, 'local_task_status' | 'publish_progress'>

/** Whether a newer record of a pending post takes the place of the one that is shown. */
export function acceptPublishTaskUpdate(stored: State, incoming: State) {
  const { local_task_status: before, publish_progress: shown = 0 } = stored
  const { local_task_status: now, publish_progress = 0 } = incoming
  if (isTaskOnline(before) && !isTaskOnline(now)) return false
  return !(isTaskSending(before) && isTaskSending(now) && publish_progress <= shown)
}

/** The record to show from now on. The queue does not know the theme that a post was written for: it stays. */
export function updatePublishTask<Task extends Pick<FeedItem, 'style1'> & State>(stored: Task, incoming: Task): Task {
  if (!acceptPublishTaskUpdate(stored, incoming)) return stored
  const tag = stored.style1?.tag
  if (!tag || !incoming.style1 || incoming.style1.tag) return incoming
  return { ...incoming, style1: { ...incoming.style1, tag } }
}
