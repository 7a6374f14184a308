import type { PublishTask } from '@/page/content/publish/queue/PublishTask'
import { isTaskOnline } from '@/page/record/feed/PublishTaskStatus'

/** The post left the queue, or is online: there is nothing to make ready for the time until then. */
export const isTaskOver = ([task]: readonly PublishTask[], action?: string) =>
  !task || action === 'delete' || (action === 'change' && isTaskOnline(task.local_task_status))
