/*
 * Gives each topic its place through `placeTopics` and draws a row for it, or nothing at all
 * without topics. With an ad second of four, the positions are 0, 1, 1 and 2: the ad and the topic
 * behind it share a number, so the key needs more than the position.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { HotTopic } from '@/page/content/hot/hotApi'
import { HotPostsTopicV2 } from '@/page/content/hot/main/HotPostsTopicV2'
import { placeTopics } from '@/page/content/hot/main/placeTopics'
import type { ExtraFeedInfo } from '@/page/post/FeedCard'

interface Props {
  topics: readonly HotTopic[]
  extraFeedInfo?: ExtraFeedInfo
  isViewShot?: boolean
}

const { Box } = makeParts(tokens => ({
  Box: view({ paddingVertical: 4, borderRadius: 8, overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
}))

/** What the network talks about, the hottest first. */
export const TopicRank = ({ topics, ...props }: Props) =>
  topics.length > 0 ? (
    <Box>
      {placeTopics(topics).map(({ topic, position }) => (
        <HotPostsTopicV2
          key={`${topic.id}_${topic.is_ad}_${position}`}
          feedData={topic}
          position={position}
          {...props}
        />
      ))}
    </Box>
  ) : null
