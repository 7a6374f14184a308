/*
 * Prepares the first task for display while it is pending; a task that is over comes back in the
 * same array, untouched.
 */
import { getTemplateContent } from '@/page/content/publish/queue/getTemplateContent'
import { isTaskOver } from '@/page/content/publish/queue/isTaskOver'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'

/** Puts the template's text before the member's own. */
export function getTemplateFeed(tasks: readonly PublishTask[], action?: string): readonly PublishTask[] {
  const [task] = tasks
  if (!task || isTaskOver(tasks, action)) return tasks

  const { style1, template_data } = task
  // The block's text wins over the task's own; without either, the template's text stands alone.
  const text = getTemplateContent(template_data, style1?.text || task.text)
  return [style1 ? { ...task, style1: { ...style1, text } } : { ...task, text, is_my_gossip: true }]
}
