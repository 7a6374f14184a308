import { hearAll } from '@/core/events/broadcastOf'
import {
  addFeedPublishListener,
  addSyncPublishListener,
  type FeedPublishListener,
  type PublishQueueName,
} from '@/page/content/publish/publishListeners'
import { circlePublishTarget, publishTargets } from '@/page/content/publish/queue/publishTargets'

/** The host's queues for what members write on the pages of topics, whichever topic it is. */
export const topicQueues: readonly PublishQueueName[] = [
  [publishTargets.ContentPublishContainer, publishTargets.TopicPublishTarget],
  [publishTargets.MainTemplatePublishContainer, 'topic_detail_template_pub'],
]
const config = { targets: topicQueues.map(([, target]) => target) }
const targets = [circlePublishTarget, 'topic_detail_job_qa_pub']

type OnSuccess = NonNullable<FeedPublishListener['onTaskSuccess']>

/** Hears of posts that other pages have sent off, and that may be for a topic too. */
export const hearOtherPublish = (onTaskSuccess: OnSuccess) => addSyncPublishListener({ onTaskSuccess, targets }).remove

/** Hears of all posts that may be for a topic, once they are online. */
export const hearTopicPublish = (onTaskSuccess: OnSuccess) =>
  hearAll(addFeedPublishListener({ onTaskSuccess, config }).remove, hearOtherPublish(onTaskSuccess))
