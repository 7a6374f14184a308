import { hearAll } from '@/core/events/broadcastOf'
import {
  addFeedPublishListener,
  addSyncPublishListener,
  type FeedPublishListener,
} from '@/page/content/publish/queue/publishListeners'
import { circlePublishTarget, publishTargets } from '@/page/content/publish/queue/publishTargets'

const config = { postPubTarget: publishTargets.TopicPublishTarget, templatePubTarget: 'topic_detail_template_pub' }
const targets = [circlePublishTarget, 'topic_detail_job_qa_pub']

/** What becomes of the posts that members write on the pages of topics, whichever topic it is. */
export const hearTopicPublish = (listener: Omit<FeedPublishListener, 'config'>) =>
  hearAll(
    addFeedPublishListener({ ...listener, config }).remove,
    addSyncPublishListener({ onTaskSuccess: posts => listener.onTaskSuccess?.(posts), targets }).remove,
  )
