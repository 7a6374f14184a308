import { screenRoute } from '@/core/navigation/screenRoute'
import type { World } from '../../world/createWorld'
import { type Topic, topics } from '../../world/topics'

export const topicRoute = ({ id, kind }: Pick<Topic, 'id' | 'kind'>) =>
  screenRoute('GlobalTopicDetailPage', { id, ...(kind === 'ai' && { topic_id: id, ai_product: 1 }) })

/** A topic as posts name it, and where a tap leads. Some that people write are none. */
export function topicTag(world: World, name: string) {
  const topic = topics(world).find(topic => topic.name === name)
  return topic && { id: topic.id, name, target: topicRoute(topic) }
}
