import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, idIfAny, listOf, number, text } from '@/core/record/values'
import { topicCircle } from '@/page/record/topic/GlobalTopic'

export const globalTopicHeaderData = record({
  /** By which the topic is followed, and its members are invited. */
  id,
  /** By which tracking and the summary know it. */
  d_id: id,
  topic_name: text,
  /** A field of our own: "money", "ai" or "campaign" for topics that look different. */
  kind: text,
  topic_desc: text,
  feed_count: number,
  /** The posts that stand first, as the editor takes them. */
  top_gids: asItCame<unknown>(),
  circle_type: number,
  is_followed: flag,
  /** Only of a topic of the member's own: whether its invitation went out. */
  owner: record({ invited: flag }),
  host_info: record({ mine: flag }),
  pub_config: record({ label: text, type: text }),
  ai_summary: listOf(record({ title: text, text }, 'text')),
  head_pic: text,
  head_pic_target: text,
  /** Together they refuse to publish. */
  combo_circle_id: idIfAny,
  access_denied_tip: text,
  /** Why the topic of a company's circle stays hidden. */
  tag_company_circle_view_desc: text,
  circles: listOf(topicCircle),
  topic_analysis_target: text,
  /** What a campaign shows above the posts. */
  banner: listOf(record({ url: text, target: text }, 'url')),
  explicit_text: text,
  inner_text: text,
  punch_card_activity_info: record({ word_count_limit: number }),
  /** The days as 2024-01-31. */
  user_punch_card_info: record({ punch_card_dates: listOf(text) }),
})

/** What stands above the posts of a topic. */
export interface GlobalTopicHeaderData extends Shaped<typeof globalTopicHeaderData> {}
