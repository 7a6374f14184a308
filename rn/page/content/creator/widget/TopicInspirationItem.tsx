/*
 * Draws one topic as a row, reports when it is seen, and opens its `schema` on a tap. Exposure and
 * click go out under one event name with the same `area` and `topic_id`, so the two can be set
 * against each other. The exposure is left to `ExposureTracker`, the click to the tap handler.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { InspiringTopic } from '@/page/content/creator/widget/InspiringTopic'
import logo from '@/resource/topic/logo.png'

/**
 * Exported because the card around the rows logs its own link under this name too.
 */
export const inspirationEvent = 'creator_homepage_topic'

/**
 * The row's height of 55 is fixed, since the card multiplies it to size its carousel. Name and
 * description take 21 + 17 = 38 of it, which holds only while each stays on one line.
 */
const { Row, Words, Line, Logo, Name, Desc, Join } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', height: 55, paddingHorizontal: 12 }),
  Words: view({ flex: 1, marginRight: 12 }),
  Line: view({ flexDirection: 'row', alignItems: 'center' }),
  Logo: image({ width: 16, height: 16, marginRight: 4 }),
  Name: text({ flexShrink: 1, fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Desc: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Join: text({
    overflow: 'hidden',
    paddingHorizontal: 12,
    borderRadius: 14,
    fontSize: 12,
    fontWeight: 'bold',
    lineHeight: 28,
    color: tokens['common-blue'],
    backgroundColor: tokens['common-blue-bg'],
  }),
}))

/** One topic to write about. */
export function TopicInspirationItem({ item }: { item: InspiringTopic }) {
  const { react_id } = usePageContext()
  const { id: topic_id, name, topic_desc, schema } = item
  // Writes the click itself, as the tracker below is given `click={false}`. The log entry comes
  // before the page opens.
  const open = useTapOnce(() => {
    logV2(react_id, inspirationEvent, { action: 'click', topic_id, area: 'topic' })
    openSchema(react_id, schema)
  })
  return (
    <ExposureTracker
      eventName={inspirationEvent}
      once
      click={false}
      exposureKey={String(topic_id)}
      extra={{ area: 'topic', topic_id }}
    >
      <Row activeOpacity={0.8} onPress={open}>
        <Words>
          <Line>
            <Logo source={logo} />
            <Name numberOfLines={1}>{name}</Name>
          </Line>
          <Desc numberOfLines={1}>{topic_desc}</Desc>
        </Words>
        <Join>去参与</Join>
      </Row>
    </ExposureTracker>
  )
}
