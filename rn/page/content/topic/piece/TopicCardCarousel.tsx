/*
 * Feeds a list of topics into the card carousel and ties its callbacks to navigation, publishing
 * and the report that a topic was shown. The index that the carousel hands back picks the topic on
 * show, and an effect reports its id. One visibility flag governs both the turning and the report.
 */
import { useEffect, useState } from 'react'
import { useTheme } from '@/components/theme/useTheme'
import { toJson } from '@/core/host/Json'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { CardCarousel, type CarouselStyle, type CarouselTopic } from '@/page/content/topic/piece/CardCarousel'
import { tellTopicShown } from '@/page/content/topic/piece/tellTopicShown'

interface Props {
  data?: readonly CarouselTopic[] | null
  /** Seconds between turns. */
  autoplayTimeout?: number
  customStyle?: CarouselStyle
  /** False while the list has scrolled past it: it rests. */
  topicCardVisible?: boolean
  /** The circle in which it stands. */
  webcid?: number | string
  circle_type?: number
  /** Opens the editor of the page around it, with the topic. */
  publishGossip?: (chosen: { topic_id?: number | string; position: number; gossip_topics: string }) => void
}

/** Topics that turn by themselves in a list of posts. */
export function TopicCardCarousel({
  data: topics,
  autoplayTimeout,
  customStyle,
  topicCardVisible = true,
  webcid,
  circle_type,
  publishGossip,
}: Props) {
  const data = topics ?? []
  const context = usePageContext()
  const { tokens } = useTheme()
  const [index, setIndex] = useState(0)
  // The list may shrink while the index stays: with index 3 and two topics left, Math.min gives 1.
  // An empty list gives -1, so the id is undefined and nothing is reported.
  const shownId = data[Math.min(index, data.length - 1)]?.id
  // Runs again when the row comes back into view, so a topic scrolled past and seen again is
  // reported twice.
  useEffect(() => {
    if (topicCardVisible && shownId !== undefined) tellTopicShown(shownId)
  }, [topicCardVisible, shownId])
  // Stands after the hooks, which React needs in the same order on every render.
  if (data.length === 0) return null

  // An empty schema or target falls through too, since || skips empty strings.
  const routeOf = ({ id, schema, target }: CarouselTopic) =>
    schema || target || screenRoute('CircleTopicPage', { topic_id: id, webcid, circle_type })
  return (
    <CardCarousel
      data={data}
      visibleCount={Math.min(data.length, 3)}
      autoplay={topicCardVisible}
      autoplayTimeout={autoplayTimeout}
      hideButtons={!context.has_authority}
      customStyle={{
        ...customStyle,
        boxStyle: [{ backgroundColor: tokens['bg-card'] }, customStyle?.boxStyle],
        titleStyle: [{ color: tokens['common-primary'] }, customStyle?.titleStyle],
        descStyle: [{ color: tokens['common-secondary'] }, customStyle?.descStyle],
      }}
      openTopicList={topic => openSchemaThrottle(context, routeOf(topic))}
      openTopicSelect={() => openSchemaThrottle(context, screenRoute('GossipTopicsSquare'))}
      onCardIndexChanged={setIndex}
      publishTopic={({ id, name }, position) =>
        publishGossip?.({ topic_id: id, position, gossip_topics: toJson([{ id, name }]) })
      }
    />
  )
}
