/*
 * Draws one pinned topic as a row with a mark, a name and, where there is one, a description; a
 * tap opens the topic. The feed item itself is read as the topic, with no wrapping field. Where
 * the card stands comes from the context and goes along with the exposure event.
 */
import { use } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { CardPlaceContext, type CircleCardProps } from '@/page/content/circle/item/CardPlace'
import { cardTopic, useOpenTopic } from '@/page/content/circle/item/cardTopic'
import { cardInset } from '@/page/post/cardInset'

/**
 * `Lines` takes the width that the mark and the arrow leave, so a long name is cut there instead
 * of pushing the arrow out of the row.
 */
const { Row, Mark, Lines, Name, Desc } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: cardInset,
    backgroundColor: tokens['bg-card'],
  }),
  Mark: text({
    overflow: 'hidden',
    paddingHorizontal: 6,
    borderRadius: 4,
    fontSize: 11,
    lineHeight: 18,
    color: tokens['common-blue'],
    backgroundColor: tokens['common-blue-bg'],
  }),
  Lines: view({ flex: 1, gap: 2 }),
  Name: text({ fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  Desc: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** The topic that the circle has pinned. */
export function TopTopicCard({ feedData }: CircleCardProps) {
  const { tokens } = useTheme()
  // Renamed to the key that the exposure event carries. The route built by `useOpenTopic` uses
  // `webcid` instead, which is another field of the same context.
  const { general_circle_id: circle_id, circle_type, from, page_config } = use(CardPlaceContext)
  const open = useOpenTopic()
  const topic = cardTopic(feedData)
  // An item without an id or a name gives no topic, and nothing is drawn. The check stands after
  // the hooks, which have to run on every render.
  if (!topic) return null
  const place = { topic_id: topic.id, circle_id, circle_type, from, page_config }
  return (
    <ExposureTracker event="gossip_circle.top_topic" extra={place}>
      <Row activeOpacity={0.6} onPress={() => open(topic)}>
        <Mark>置顶</Mark>
        <Lines>
          <Name numberOfLines={1}>{topic.name}</Name>
          {topic.desc ? <Desc numberOfLines={1}>{topic.desc}</Desc> : null}
        </Lines>
        <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
      </Row>
    </ExposureTracker>
  )
}
