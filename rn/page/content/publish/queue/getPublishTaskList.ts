import { readHostJson } from '@/core/host/askHost'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'
import { listOf } from '@/core/record/values'
import { type PublishTask, publishTask } from '@/page/content/publish/queue/PublishTask'
import { pendingStatuses } from '@/page/record/feed/PublishTaskStatus'

const tasks = listOf(publishTask)

/** The posts of a container and target whose state is in the mask, as the host orders them. */
export async function readPublishTasks(container: string, target: string, mask: number = pendingStatuses) {
  const { feeds } = await readHostJson({ feeds: [] }, KeltoNativeFeed.getPublishTasks, container, mask, target)
  return tasks(feeds) ?? []
}

/** Hands over the posts that are on their way. Without any, it calls nobody. */
export async function getPublishTaskList(container: string, target: string, take: (tasks: PublishTask[]) => void) {
  const pending = await readPublishTasks(container, target)
  if (pending.length > 0) take(pending)
}
