import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, filledText, flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { circlePaths } from '@/page/content/circle/api/circlePaths'
import { askWithGossipNews } from '@/page/post/actions/askWithGossipNews'
import { gossipPage } from '@/page/record/gossip/GossipPage'

type Id = number | string

const topic = record(
  { id, name: filledText, topic_desc: filledText, feed_cnt: number, top_gids: asItCame<unknown>() },
  'id',
  'name',
)

/** A topic that lives in one circle, as the editor takes it too. */
export interface ListedTopic extends Shaped<typeof topic> {}

const panel = record({ title: text, desc: text, button_text: text, target: text })

/** Invites members to make a topic. */
export interface TopicPanel extends Shaped<typeof panel> {}

const topicPage = record({
  topics: record({ topic_list: listOf(topic), remain: flag }),
  topic_panel: panel,
  audit_status: number,
})

export interface TopicPage extends Shaped<typeof topicPage> {}

export interface CircleTopicQuery {
  /** From 0. */
  page?: number
  webcid?: Id
}

export const getCircleTopicList = (params: CircleTopicQuery): Promise<TopicPage> =>
  kel_get(circlePaths.circleTopics, { count: 10, ...params }).then(readAs(topicPage))

/** The page of a topic sends whatever its route says. */
export interface TopicRequest {
  topic_id?: Id
  webcid?: Id
  sort_type?: string
  [field: string]: unknown
}

const header = record({
  topic_name: filledText,
  topic_desc: filledText,
  feed_count: number,
  /** 1: whoever writes there may win something. The number is one of our own. */
  topic_show_type: number,
  /** 0: nobody writes there any more. */
  enable_publish: number,
})

export interface CircleTopicHeaderData extends Shaped<typeof header> {}

export const getTopicHeader = (params: TopicRequest) =>
  kel_get('/gossip/v3/topic_header', params).then(readAs(record({ data: header })))

const circle = record({
  /** 0: the member is none of the company's people; -1: no longer. */
  verified: number,
  /** Where that can be changed. */
  verify_target: text,
  is_general_circle_glanced: number,
  vesper_result: asItCame<unknown>(),
  general_circle_id: id,
  webcid: id,
})

/** Posts of the topic, and what the member may do in its circle. */
export interface CircleTopicFeeds extends Shaped<typeof circle>, Shaped<typeof gossipPage> {}
const feeds: Shape<CircleTopicFeeds> = value => gossipPage(circle(value))

export const getTopicFeeds = (params: TopicRequest) =>
  askWithGossipNews(() => kel_get('/gossip/v3/topic_feeds', params).then(readAs(feeds)))

/** All topics of the circle. */
export const getTopicList = (params: TopicRequest) =>
  kel_get('/gossip/v3/topic_list', { ...params, need_feed_count: 0 }).then(readAs(record({ data: listOf(topic) })))
