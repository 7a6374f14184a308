/*
 * Lays the topics of a post out as tags that wrap onto further lines. A missing or empty list
 * gives null, so the wrapper's top margin leaves no gap. The key joins the index to the id, or to
 * the text where there is no id.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { StaticTopicItem } from '@/page/post/blocks/text/StaticTopicItem'
import type { PostTopic } from '@/page/record/feed/PostBlock'

interface Props {
  topics?: readonly PostTopic[]
  style?: StyleProp<ViewStyle>
}

const { Topics } = makeParts(() => ({
  Topics: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 }),
}))

/** The topics of a post, above its text. */
export const TopicList = ({ topics = [], style }: Props) =>
  topics.length > 0 ? (
    <Topics style={style}>
      {topics.map((topic, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a topic may come twice
        <StaticTopicItem key={`${topic.id ?? topic.text}_${index}`} data={topic} />
      ))}
    </Topics>
  ) : null
