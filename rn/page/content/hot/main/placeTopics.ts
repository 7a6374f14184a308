import type { HotTopic } from '@/page/content/hot/hotApi'

/** Topics with their places, from 0. An ad has none in the rank: those behind it close up. */
export function placeTopics(topics: readonly HotTopic[]) {
  let ad = -1
  return topics.map((topic, index) => {
    if (topic.is_ad === 1) ad = index
    return { topic, position: ad >= 0 && index > ad ? index - 1 : index }
  })
}
