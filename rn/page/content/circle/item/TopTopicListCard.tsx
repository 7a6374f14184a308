/*
 * Draws topics and, below them, single posts as rows of one frame, with a link to the square of
 * all topics. The entries come from the feed item, while the card itself remembers which posts
 * were removed since it was mounted and leaves them out. A topic opens through `useOpenTopic`, a
 * post through the post detail, which is handed the data already at hand.
 */
import { useEffect, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { listOf, text as textShape } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import type { CircleCardProps } from '@/page/content/circle/item/CardPlace'
import { CircleCardFrame } from '@/page/content/circle/item/CircleCardFrame'
import { cardTopic, useOpenTopic } from '@/page/content/circle/item/cardTopic'
import { hearGossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { openGossipDetailV2 } from '@/page/content/gossip/open/openGossipDetail'
import { gossip } from '@/page/record/gossip/Gossip'
import logo from '@/resource/topic/logo.png'

const shape = record({ title: textShape, topics: listOf(cardTopic), gossips: listOf(gossip) })

const { Row, Logo, Name, Note } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 32 }),
  Logo: image({ width: 16, height: 16 }),
  Name: text({ flex: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Note: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** What colleagues talk about most: topics, and single posts, which then do not come again below. */
export function TopTopicListCard({ feedData }: CircleCardProps) {
  const context = usePageContext()
  const open = useOpenTopic()
  const [removed, setRemoved] = useState<readonly unknown[]>([])
  // The listener is set once, so it adds through the updater form and does not depend on an old
  // list. A signal without `id` falls back to its `gid`: `{ gid: 5 }` stores 5. The returned value
  // ends the listening with the card.
  useEffect(() => hearGossipRemoved(({ gid, id = gid }) => setRemoved(ids => [...ids, id])), [])
  const { title = '同事都在聊', topics = [], gossips: given = [] } = shape(feedData) ?? {}
  // Filtered anew on each render, so a removed post stays hidden even when the feed item comes
  // again with it.
  const gossips = given.filter(post => !removed.some(id => isSameId(id, post.id)))
  // Counted after the filter: with no topics and a single post, removing that post takes away the
  // whole card, head included.
  if (topics.length + gossips.length === 0) return null
  const openAll = () => openSchemaThrottle(context, screenRoute('GossipTopicsSquare'))
  // Counts of zero or none get no note: for a post without `cmts` the conversion gives NaN, which
  // is not above 0. A post without a title goes by its text.
  return (
    <CircleCardFrame title={title} more="全部话题" onMore={openAll}>
      {topics.map(topic => (
        <Row key={String(topic.id)} activeOpacity={0.6} onPress={() => open(topic)}>
          <Logo source={logo} />
          <Name numberOfLines={1}>{topic.name}</Name>
          {topic.feed_cnt ? <Note>{`${topic.feed_cnt} 条`}</Note> : null}
        </Row>
      ))}
      {gossips.map(post => (
        <Row
          key={`post-${post.id}`}
          activeOpacity={0.6}
          onPress={() => openGossipDetailV2({ context, gid: post.id, egid: post.egid, data: post })}
        >
          <Name numberOfLines={1}>{post.title || post.text}</Name>
          {Number(post.cmts) > 0 ? <Note>{`${post.cmts} 评论`}</Note> : null}
        </Row>
      ))}
    </CircleCardFrame>
  )
}
