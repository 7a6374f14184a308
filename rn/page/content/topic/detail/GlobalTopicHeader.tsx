/*
 * Draws the head of a topic page: name, follow button, number of posts, description, and either
 * the topic's circle or a link to all topics. It reads the shared topic record by watching it, so
 * a follow or a new post shows without new props. Following is left to the caller's toggleFollow,
 * while opening the circle or the analysis is tracked and done here. The look that is passed in
 * alters the icon, the post count and the tags.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { FollowButtonView } from '@/components/button/FollowButtonView'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { pt } from '@/components/scale/base375'
import { FoldableText } from '@/components/text/FoldableText'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { trackEvent } from '@/core/tracking/trackEvent'
import { formatNum } from '@/core/util/counts'
import { useTapOnce } from '@/core/util/useTapOnce'
import { tipShadow } from '@/page/content/topic/detail/tipShadow'
import type { TopicLook } from '@/page/content/topic/detail/topicLooks'
import { TipGuide } from '@/page/content/topic/piece/TipGuide'
import { topicDetailGuideManager } from '@/page/content/topic/piece/TipGuideManager'
import { TopicHeaderStyles as header } from '@/page/content/topic/piece/TopicHeaderStyles'
import { TopicTagRow } from '@/page/content/topic/piece/TopicTagRow'
import type { GlobalTopicHeaderData } from '@/page/record/topic/GlobalTopicHeaderData'
import logo from '@/resource/topic/logo.png'
import money from '@/resource/topic/money.png'

interface Props {
  data: GlobalTopicHeaderData
  /**
   * 'money' swaps the icon and 'white' fades the post count to 0.8; the tag row receives whatever
   * look is set.
   */
  theme?: TopicLook
  /** Follows the topic or takes that back. Without it the topic is not followed by itself. */
  toggleFollow?: () => Promise<void>
}

const { CircleName, Follow } = makeParts((tokens, isDark) => ({
  CircleName: text({ flexShrink: 1, fontSize: 13, color: isDark ? tokens['common-secondary'] : '#6E727A' }),
  Follow: view({ flexShrink: 0, marginLeft: 12 }),
}))

const desc = { fontSize: 14, lineHeight: 20 }
const underFollow = { top: 34, right: 0, width: pt(176), ...tipShadow }
/** The hint hangs over what follows. */
const above = { zIndex: 1 }
const onPicture = { opacity: 0.8 }
/**
 * Holds the arrow to the right end of the hint, 20 in from the edge, since the follow button
 * stands on that side.
 */
const belowFollow = { alignSelf: 'flex-end', marginRight: 20 } as const

/**
 * Common start of the three event names sent below, for example
 * gossip_global_topic_list.top.rel_circle_entry.show. A change here renames them all.
 */
const topicRecord = 'gossip_global_topic_list.top'
/**
 * Stands in for the circle when the topic has none. As a constant it gives the tag row the same
 * array on each draw.
 */
const allTopics = [{ id: 'all', name: '全部话题', target: screenRoute('GossipTopicsSquare') }]

/** What a topic is about, and the circle to which it belongs. */
export const GlobalTopicHeader = observer(function GlobalTopicHeader({ data, theme = 'empty', toggleFollow }: Props) {
  const context = usePageContext()
  const { tokens } = useTheme()
  // The detail store alters this record through changeRecord and does not put a new one in its
  // place. Reading the fields from plain data would leave the follow state and the post count as
  // they were first drawn.
  const { topic_name, topic_desc, feed_count, d_id, is_followed, circles, topic_analysis_target } = watchRecord(data)
  // Further circles are not shown. No list and an empty list both give undefined, which leads to
  // the link to all topics.
  const circle = circles?.[0]
  const circleFields = { global_topic_id: d_id, circle_id: circle?.id }
  // biome-ignore lint/correctness/useExhaustiveDependencies: told again for another circle or topic alone
  useEffect(() => {
    // Boolean(circle) is among the dependencies because a circle may lack an id: going from no
    // circle to such a one leaves circle?.id undefined both times, and only the boolean changes.
    // Following the topic changes none of the three, so it sends no second event.
    if (circle) trackEvent(`${topicRecord}.rel_circle_entry.show`, circleFields)
  }, [d_id, Boolean(circle), circle?.id])

  const openCircle = useTapOnce(() => {
    // Sent before the navigation, with the same fields as the show event, so that the two can be
    // set against each other.
    trackEvent(`${topicRecord}.rel_circle_entry.click`, circleFields)
    openSchemaThrottle(context, circle?.target)
  })
  // Reached only from the link that is drawn when topic_analysis_target is set. Its event carries
  // d_id as topic_id, not as global_topic_id like the circle events.
  const openAnalysis = useTapOnce(() => {
    trackEvent(`${topicRecord}.data_detail.click`, { topic_id: d_id })
    openSchemaThrottle(context, topic_analysis_target)
  })
  // The hint to follow needs both a toggleFollow and a topic not yet followed, so it goes away
  // once the record says followed. The detail store's toggleFollow also resolves after a failed
  // request, which is why the button takes its state from is_followed and not from the promise.
  return (
    <header.headerContent>
      <header.content style={above}>
        <header.titleWrapper>
          <header.topicIcon source={theme === 'money' ? money : logo} />
          <header.title accessibilityRole="header" numberOfLines={2}>
            {topic_name}
          </header.title>
        </header.titleWrapper>
        {toggleFollow ? (
          <Follow>
            <FollowButtonView followed={is_followed} fetchFollow={() => toggleFollow().then(() => undefined)} />
            {is_followed ? null : (
              <TipGuide
                manager={topicDetailGuideManager}
                title="关注话题，随时回来看看"
                style={underFollow}
                arrowStyle={belowFollow}
              />
            )}
          </Follow>
        ) : null}
      </header.content>
      <header.dataRow>
        <header.counts
          style={theme === 'white' ? onPicture : undefined}
        >{`${formatNum(feed_count)}条内容`}</header.counts>
        {topic_analysis_target ? (
          <header.moreData accessibilityRole="link" suppressHighlighting onPress={openAnalysis}>
            数据详情
          </header.moreData>
        ) : null}
      </header.dataRow>
      {topic_desc ? (
        <header.richTextWrapper>
          <FoldableText numberOfLines={2} style={[desc, { color: tokens['common-primary'] }]}>
            {topic_desc}
          </FoldableText>
        </header.richTextWrapper>
      ) : null}
      {circle ? (
        <header.circleBox accessibilityRole="link" hitSlop={8} onPress={openCircle}>
          {circle.icon ? <header.circleIcon source={{ uri: circle.icon }} /> : null}
          <CircleName numberOfLines={1}>{circle.name}</CircleName>
        </header.circleBox>
      ) : (
        <header.relateTopic>
          <TopicTagRow look={theme} topics={allTopics} />
        </header.relateTopic>
      )}
    </header.headerContent>
  )
})
