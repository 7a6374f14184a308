/*
 * Serves topics in their circles: the topics of one circle, the header of a topic and its posts.
 * circleOf says where a topic belongs, which selects the topics of a circle and is sent along with
 * the posts. The posts pass through refusalOf first, while the header goes out without that check.
 */
import { type Context, Hono } from 'hono'
import { screenRoute } from '@/core/navigation/screenRoute'
import { circlePaths } from '@/page/content/circle/api/circlePaths'
import { membershipOf } from '../../world/circleMembers'
import { generalCircles } from '../../world/generalCircles'
import { isOpenTo, postsIn, type Topic, topics } from '../../world/topics'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { findTopic, topicPostRecord } from './findTopic'

/** Topics as the circle sees them in which they live. */
export const circleTopics = new Hono<ApiEnv>().basePath('/open')

/**
 * The company comes first if a topic has both; with neither the result is undefined.
 */
const circleOf = ({ company, circle }: Topic) => company ?? circle?.id

circleTopics.get(`/${circlePaths.circleTopics}`, c => {
  const { world, member, params } = c.var
  // Topics in review stay in this list, because audit_status below looks among them for one by the
  // member. They are dropped just before paging, so remain does not count them.
  const here = topics(world).filter(topic => String(circleOf(topic)) === params.webcid)
  const { items, remain } = pageOf(
    c,
    here.filter(({ isInReview }) => !isInReview),
  )
  const topic_list = items.map(topic => {
    const { id, name, desc } = topic
    return { id, name, topic_desc: desc, feed_cnt: postsIn(world, topic).length, top_gids: '' }
  })
  return ok(c, {
    topics: { topic_list, remain },
    topic_panel: {
      title: '同事之间，聊点什么',
      desc: '发起一个话题，让大家接着说',
      button_text: '发起话题',
      target: screenRoute('TopicCreate', { webcid: params.webcid }),
    },
    audit_status: here.some(({ isInReview, by }) => isInReview && by === member.id) ? 1 : 0,
  })
})

circleTopics.get('/gossip/v3/topic_header', c => {
  const topic = findTopic(c)
  const { name, desc, kind, isInReview } = topic
  return ok(c, {
    data: {
      topic_name: name,
      topic_desc: desc,
      feed_count: postsIn(c.var.world, topic).length,
      topic_show_type: kind === 'money' ? 1 : 0,
      enable_publish: isInReview ? 0 : 1,
    },
  })
})

/** People who have left a company are told so. */
function refusalOf({ var: { member } }: Context<ApiEnv>, topic: Topic) {
  // Returning undefined means the topic is open. Otherwise verified is -1 if the company is still
  // among the member's circles although the topic is closed to them, and 0 if it is not.
  if (isOpenTo(topic, member)) return undefined
  const hasLeft = membershipOf(member).circles.includes(topic.company ?? 0)
  return { verified: hasLeft ? -1 : 0, verify_target: 'https://web.kelto.example/profile/auth/certify' }
}

circleTopics.get('/gossip/v3/topic_feeds', c => {
  const { world, member, params } = c.var
  const topic = findTopic(c)
  const refusal = refusalOf(c, topic)
  // A refusal is an ordinary reply with an empty page, not an error, and ends the request before
  // any posts are read.
  if (refusal) return ok(c, { data: [], remain: 0, ...refusal })

  const shown = postsIn(world, topic).map(({ post }) => post)
  // Only 'new' sorts by time; any other value keeps the order postsIn gives.
  const ordered = params.sort_type === 'new' ? shown.toSorted((one, other) => other.at - one.at) : shown
  const { items, remain } = pageOf(c, ordered)
  // A topic outside the general circles gets an empty object, so onlyFor is undefined and the
  // glance below is 0. It becomes 1 when the circle is kept for another member.
  const { onlyFor } = generalCircles.find(({ id }) => id === topic.circle?.id) ?? {}
  return ok(c, {
    data: items.map(post => topicPostRecord(post, c)),
    remain,
    verified: 1,
    is_general_circle_glanced: onlyFor && onlyFor !== member.id ? 1 : 0,
    general_circle_id: topic.circle?.id,
    webcid: circleOf(topic),
  })
})
