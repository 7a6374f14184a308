/*
 * Draws the topics of a post as one wrapping row and reports a press with the topic itself. It
 * draws nothing when topic_count is missing or 0, even if the lists hold topics.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { StaticTopicItem } from '@/page/post/blocks/text/StaticTopicItem'
import type { Gossip, GossipTopic } from '@/page/record/gossip/Gossip'

interface Props {
  gossip: Gossip
  hideTopic?: boolean
  onPressTopic?: (topic: GossipTopic) => void
  topicItemStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

const { Topics } = makeParts(() => ({
  Topics: view({ flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, marginTop: 4 }),
}))

/**
 * Outside the component, so the default is the same object at every render.
 */
const apart = { marginTop: 4, marginBottom: 8 }

/** The topics of a post: of the whole community first, then of its circle. */
export function GossipTopicList({ gossip, hideTopic, onPressTopic, topicItemStyle = apart, style }: Props) {
  // Both lists end up under one parent, so the keys below join circle_type and id: 1_2 and 2_2
  // stay distinct.
  const { topic_count, global_topics = [], topics = [] } = gossip
  if (!topic_count || hideTopic) return null
  return (
    <Topics style={style}>
      {[...global_topics, ...topics].map(topic => (
        <StaticTopicItem
          key={`${topic.circle_type}_${topic.id}`}
          data={topic}
          topicItemStyle={topicItemStyle}
          onPress={() => onPressTopic?.(topic)}
        />
      ))}
    </Topics>
  )
}
