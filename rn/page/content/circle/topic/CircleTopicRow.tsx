/*
 * Draws one topic as a card that can be tapped, with its name, its number of posts and up to two
 * lines of description. The tap opens CircleTopicPage with the topic's id and the circle's webcid,
 * which that page passes on with its requests.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { formatNum } from '@/core/util/counts'
import type { ListedTopic } from '@/page/content/circle/api/circleTopicApi'
import logo from '@/resource/topic/logo.png'

interface Props {
  /**
   * Without feed_cnt the count is drawn from 0, and without topic_desc the second line is left
   * out.
   */
  topic: ListedTopic
  /** The circle: that of a company. */
  webcid: string
}

const { Row, Head, Icon, Name, Count, Desc } = makeParts(tokens => ({
  Row: touchable({
    marginTop: 8,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Head: view({ flexDirection: 'row', alignItems: 'center' }),
  Icon: image({ width: 16, height: 16, marginRight: 4 }),
  Name: text({ flex: 1, fontSize: 16, fontWeight: '600', lineHeight: 23, color: tokens['common-primary'] }),
  Count: text({ marginLeft: 12, fontSize: 12, color: tokens['common-tertiary'] }),
  Desc: text({ marginTop: 4, fontSize: 13, lineHeight: 19, color: tokens['common-secondary'] }),
}))

/** A topic of a company's circle, with the way to its page. */
export function CircleTopicRow({ topic: { id, name, topic_desc, feed_cnt = 0 }, webcid }: Props) {
  const context = usePageContext()
  // circle_type is always 5 from here. CircleTopicPage sends it along with its requests and, as a
  // number, to the editor.
  const open = () =>
    openSchemaThrottle(context, screenRoute('CircleTopicPage', { topic_id: id, webcid, circle_type: 5 }))
  return (
    <Row activeOpacity={0.8} onPress={open}>
      <Head>
        <Icon source={logo} />
        <Name numberOfLines={1}>{name}</Name>
        <Count>{`${formatNum(feed_cnt)}条内容`}</Count>
      </Head>
      {topic_desc ? <Desc numberOfLines={2}>{topic_desc}</Desc> : null}
    </Row>
  )
}
