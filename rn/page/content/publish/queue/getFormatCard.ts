import { readAs } from '@/core/record/record'
import { isTaskOver } from '@/page/content/publish/queue/isTaskOver'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'
import { feedItem } from '@/page/record/feed/FeedItem'
import { gossip } from '@/page/record/gossip/Gossip'

const realName = 6

/** Makes of a post as it was composed what lists show: a feed item under the real name, else an anonymous post. */
export function getFormatCard(tasks: readonly PublishTask[], action?: string): readonly PublishTask[] {
  const [task] = tasks
  if (!task || isTaskOver(tasks, action)) return tasks

  const { hash, local_task_status, publish_progress, local_task_target, post_data = {} } = task
  const { pub_username: author = {}, pub_extra, pub_title: title, copy_text: text, imgs } = post_data
  const { display_name: name, avatar, user_type: nametype, username_type = task.username_type } = author
  const topics = pub_extra?.post_topics
  const state = {
    hash,
    local_task_status,
    publish_error_msg: task.publish_error_msg || task.lcoal_task_error_str_key,
    publish_progress,
    // Cards show the state of a post only where they learn that it stands in the queue.
    ...(local_task_target && { local_task_target }),
  }

  // What else the editor says of the post need not look as cards have it.
  if (username_type === realName) {
    const header = { title: name, name, icon: avatar }
    return [
      readAs(feedItem)({
        config: { my_feed: 1, can_delete: 1, show_action_bar: 1 },
        common: { action_bar: {} },
        style1: { ...post_data, title, text, topics, header },
        ...state,
      }),
    ]
  }
  return [
    readAs(gossip)({
      ...post_data,
      title,
      text,
      ...state,
      is_my_gossip: true,
      pics: imgs,
      global_topics: topics,
      author_info: { name, avatar, show_community_identity: 1, nametype },
    }),
  ]
}
