/*
 * Draws the head of a topic's page from its store: title, number of posts, a foldable description
 * and links to other topics of the circle. The loaded header data goes first, and the topic the
 * page was opened with fills in for fields that are undefined, so a title can stand before the
 * data arrives. As an observer it redraws when the store's observable values change.
 */
import { observer } from 'mobx-react-lite'
import { FoldableText } from '@/components/text/FoldableText'
import { useTheme } from '@/components/theme/useTheme'
import { screenRoute } from '@/core/navigation/screenRoute'
import { formatNum } from '@/core/util/counts'
import { isSameId } from '@/core/util/isSameId'
import type { CircleTopicStore } from '@/page/content/circle/topic/CircleTopicStore'
import { TopicHeaderStyles as header } from '@/page/content/topic/piece/TopicHeaderStyles'
import { TopicTagRow } from '@/page/content/topic/piece/TopicTagRow'
import logo from '@/resource/topic/logo.png'

const belowBar = { paddingTop: 12 }
const desc = { fontSize: 14, lineHeight: 20 }
/** More would push the posts out of sight. */
const mostOthers = 6

/** What the topic is about, and what else the circle talks about. */
export const CircleTopicHeader = observer(function CircleTopicHeader({ store }: { store: CircleTopicStore }) {
  const { tokens } = useTheme()
  const { $gossip_topics, $gossip_source_topics, $header_data, $request_extra } = store
  const { topic_id, webcid, circle_type } = $request_extra
  const [topic] = $gossip_topics
  // Without a topic there is nothing to fall back on, so no header is drawn.
  if (!topic) return null
  const { feed_count = topic.feed_cnt, topic_name = topic.name, topic_desc = topic.topic_desc } = $header_data
  // The topic itself is taken out before the cut: of seven topics including this one, six remain.
  // Cutting first could leave five.
  const others = $gossip_source_topics.filter(({ id }) => !isSameId(id, topic_id)).slice(0, mostOthers)
  return (
    <header.headerContent style={belowBar}>
      <header.content>
        <header.titleWrapper>
          <header.topicIcon source={logo} />
          <header.title accessibilityRole="header" numberOfLines={2}>
            {topic_name}
          </header.title>
        </header.titleWrapper>
      </header.content>
      <header.dataRow>
        <header.counts>{`${formatNum(feed_count)}条内容`}</header.counts>
      </header.dataRow>
      {topic_desc ? (
        <header.richTextWrapper>
          <FoldableText numberOfLines={2} style={[desc, { color: tokens['common-primary'] }]}>
            {topic_desc}
          </FoldableText>
        </header.richTextWrapper>
      ) : null}
      {others.length > 0 ? (
        <header.relateTopic>
          <TopicTagRow
            title="圈内话题"
            topics={others.map(({ id, name }) => ({
              ...{ id, name },
              target: screenRoute('CircleTopicPage', { topic_id: id, webcid: store.$webcid ?? webcid, circle_type }),
            }))}
          />
        </header.relateTopic>
      ) : null}
    </header.headerContent>
  )
})
