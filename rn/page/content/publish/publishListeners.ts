import { broadcastOf } from '@/core/events/broadcastOf'
import { companyReviewed } from '@/core/events/companyReviewed'
import { record } from '@/core/record/record'
import { asItCame, filledText, idIfAny, listOf, text } from '@/core/record/values'
import { getFormatCard } from '@/page/content/publish/queue/getFormatCard'
import { getTemplateFeed } from '@/page/content/publish/queue/getTemplateFeed'
import { isTaskOver } from '@/page/content/publish/queue/isTaskOver'
import { type PublishTask, publishTask } from '@/page/content/publish/queue/PublishTask'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import { feedItem } from '@/page/record/feed/FeedItem'
import { postBlock } from '@/page/record/feed/PostBlock'
import { isTaskOnline, PublishTaskStatus } from '@/page/record/feed/PublishTaskStatus'
import { gossip } from '@/page/record/gossip/Gossip'

/** What the host tells of its queue: "add", "change" or "delete", and the posts concerned. */
export const publishQueueChanged = broadcastOf({
  tag: 'feed_publish_action_changed',
  data: record({ action: text, target: text, feeds: listOf(publishTask) }),
})

/** A post is online, as the server has it. */
export const publishSucceeded = broadcastOf({
  action: 'native_publish_success',
  data: record({
    target: text,
    publish_return_data: record({
      result: text,
      target: text,
      hash: idIfAny,
      feed: feedItem,
      gossip,
      style1: postBlock,
    }),
    /** Names it in the queue. */
    hash: idIfAny,
    /** Its pictures as the phone has them. */
    images: listOf(record({ tpath: filledText })),
    /** The topics into which it was written, as JSON text. */
    gossip_topics: text,
    extra_infomation: asItCame<unknown>(),
  }),
})

/** The events of a finished publish and of a refresh that ended, as their callers name them. */
export const PUBLISH_TASK_SUCCESS = 'publish-task-success'
export const PAGE_REFRESH_COMPLETE = 'page_refresh_complete'

/** Always one post or more; what is told concerns the first. */
type Handler = (tasks: readonly PublishTask[]) => void

export interface FeedPublishListener {
  onTaskAdd?: Handler
  onTaskDelete?: Handler
  onTaskProgressChange?: Handler
  onTaskSuccess?: Handler
  onTaskFail?: Handler
  config?: PublishListenerConfig
}

interface PublishListenerConfig {
  /** Where the posts of the page go that listens, and those that are written on a template. */
  postPubTarget?: string
  templatePubTarget?: string
  /** All of its targets, where these are others. */
  targets?: readonly string[]
  /** The caller makes the posts ready by itself. */
  noNeedFormat?: boolean
}

/** A container and a target. */
export type PublishQueueName = readonly [container: string, target: string]

/** The queues of the home feed, and those of posts that are written another way. */
export const mainQueues: readonly PublishQueueName[] = [
  [publishTargets.MainPublishContainer, publishTargets.MainPublishTarget],
  [publishTargets.MainTemplatePublishContainer, publishTargets.TemplatePublishTarget],
  [publishTargets.ContentPublishContainer, publishTargets.ContentPublishTarget],
  [publishTargets.ContentPublishContainer, publishTargets.InternalJobTarget],
  [publishTargets.ContentPublishContainer, publishTargets.AIFeedPublishTarget],
]

const targetsOf = ({
  postPubTarget,
  templatePubTarget,
  targets = mainQueues.map(([, target]) => target),
}: PublishListenerConfig): readonly (string | undefined)[] =>
  postPubTarget || templatePubTarget ? [postPubTarget, templatePubTarget] : targets

/** Posts as lists show them. How one was written shows in what it holds. */
export function formatTasks(tasks: readonly PublishTask[], action?: string) {
  const [task] = tasks
  if (task?.template_data) return getTemplateFeed(tasks, action)
  if (task?.post_data) return getFormatCard(tasks, action)
  // Nothing else tells an anonymous post from a card without its block.
  const isGossip = task?.text && !task.style1 && !isTaskOver(tasks, action)
  return isGossip ? [{ ...task, is_my_gossip: true }] : tasks
}

const handlerOf = (listener: FeedPublishListener, action?: string, status?: number) => {
  if (action === 'add') return listener.onTaskAdd
  if (action === 'delete') return listener.onTaskDelete
  if (action !== 'change') return undefined
  if (isTaskOnline(status)) return listener.onTaskSuccess
  return status === PublishTaskStatus.FAILED ? listener.onTaskFail : listener.onTaskProgressChange
}

/** Each post that changes has a state of its own, and lists take one at a time. */
const heardTogether = (tasks: readonly PublishTask[], action?: string) =>
  action === 'change' ? tasks.map(task => [task]) : [tasks]

/** Follows the member's posts on their way to a list; without a `config`, to the home feed. */
export function addFeedPublishListener(listener: FeedPublishListener) {
  const { config = {} } = listener
  const targets = targetsOf(config)
  const remove = publishQueueChanged.hear(({ action, target, feeds = [] }) => {
    if (!target || !targets.includes(target)) return
    for (const tasks of heardTogether(feeds, action)) {
      const [task] = tasks
      if (!task) continue
      const shown = config.noNeedFormat ? tasks : tasks.flatMap(task => formatTasks([task], action))
      handlerOf(listener, action, task.local_task_status)?.(shown)
    }
  })
  return { remove }
}

interface SyncPublishListener {
  onTaskSuccess: Handler
  targets: readonly string[]
}

/** Hears of each post for one of the targets that is online. */
export function addSyncPublishListener({ onTaskSuccess, targets }: SyncPublishListener) {
  const remove = publishSucceeded.hear(({ publish_return_data: returned = {}, target: told }) => {
    const { result = 'ok', gossip, feed, style1 } = returned
    const post = gossip ?? feed ?? style1
    const target = told || returned.target
    if (!post || result !== 'ok' || !target || !targets.includes(target)) return
    onTaskSuccess([{ ...(post as PublishTask), local_task_status: PublishTaskStatus.ONLINE }])
  })
  return { remove }
}

/** Hears of the member's ratings of companies, once they are online. */
export const addCompanyRatingPublishListener = ({ onTaskSuccess }: { onTaskSuccess: (rating: object) => void }) => ({
  remove: companyReviewed.hear(onTaskSuccess),
})
