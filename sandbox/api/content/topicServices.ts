/*
 * Answers the calls around topics: searching, the member's own counts, the daily suggestion,
 * campaigns, invitations and the reading offered before asking about a product. Much is derived on
 * request from the posts a member has written into a topic, so no separate record of taking part
 * is kept. Longer lists are filtered first and cut by pageOf afterwards, so that remain counts
 * only what the member may see.
 */
import { Hono } from 'hono'
import { screenRoute } from '@/core/navigation/screenRoute'
import { gossips } from '../../world/gossip/gossips'
import { topicInvites } from '../../world/notices/topicInvites'
import { isOpenTo, type Topic, topics, writtenBy } from '../../world/topics'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { signUrl } from '../pictures/urls'
import { ok } from '../reply'
import { timeAgo } from '../timeAgo'
import { findTopic } from './findTopic'
import { personRecord } from './noticeRecord'
import { topicRecord } from './topicRecord'
import { topicRoute } from './topicTag'

/** What members and hosts do with topics, and what is counted of it. */
export const topicServices = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2')

topicServices.get('/search_global_topic', c => {
  const { world, member, params } = c.var
  // A missing keyword becomes the empty text, which every name contains, so all reviewed topics
  // open to the member are found.
  const isFound = ({ name, isInReview }: Topic) => !isInReview && name.includes(params.keyword ?? '')
  const found = topics(world).filter(topic => isFound(topic) && isOpenTo(topic, member))
  const { items, remain } = pageOf(c, found)
  return ok(c, { data: items.map(topic => topicRecord(topic, world, member)), remain })
})

const week = 7 * 86_400_000

topicServices.get('/cal_my_global_topics', c => {
  const { world, member } = c.var
  // Gives one time for each topic the member wrote into, that of the newest post; topics without
  // any vanish through the empty array. Topics last written into 2 and 10 days ago give a week of
  // 1 and a total of 2.
  const times = topics(world).flatMap(topic => {
    const written = writtenBy(world, topic, member.id)
    return written.length > 0 ? Math.max(...written.map(({ at }) => at)) : []
  })
  return ok(c, { data: { week: times.filter(at => Date.now() - at < week).length, total: times.length } })
})

const todaysTopic = 22

/** A topic and, once the member has written into it, a campaign. */
topicServices.get('/get_daily_recommend_tag', c => {
  const { world, member } = c.var
  const topic = topics(world).find(({ id }) => id === todaysTopic)
  const campaign = topics(world).find(({ kind }) => kind === 'campaign')
  // Both must exist although only one is sent, otherwise the answer carries no data.
  if (!topic || !campaign) return ok(c)
  // The invitation stays until the member has written into the topic; from then on the campaign
  // takes its place.
  if (writtenBy(world, topic, member.id).length === 0)
    return ok(c, { data: { ...topicRecord(topic, world, member), type: 'today_invite', title: topic.name } })
  return ok(c, { data: campaignRecord(campaign) })
})

/**
 * Handlers above use this constant too, which works because they run only on a request, after the
 * module has loaded.
 */
const campaignRecord = (topic: Topic) => {
  const { id, name, desc } = topic
  return { id, type: 'activity', title: name, desc, schema: topicRoute(topic) }
}

topicServices.get('/activity/list', c => {
  const campaigns = topics(c.var.world).filter(({ kind }) => kind === 'campaign' || kind === 'money')
  const { items, remain } = pageOf(c, campaigns)
  return ok(c, { data: items.map(campaignRecord), remain })
})

topicServices.get('/activity/calendar_remind', c => ok(c))

topicServices.post('/save_invite_message_expose_id', c => ok(c))

export const topicInvitations = new Hono<ApiEnv>().basePath('/open/msg/v5')

topicInvitations.get('/get_invite_messages', c => {
  const { world, member, params } = c.var
  const { before_id, count, page_size } = params
  // Other accounts are new here.
  const all = member.id === 1001 ? topicInvites(world) : []
  // A before_id that is missing or 0 starts from the top. Otherwise only smaller ids follow, so
  // the message named is not repeated.
  const older = all.filter(({ id }) => !Number(before_id) || id < Number(before_id))
  // count goes before page_size when both are sent.
  const { items, remain } = pageOf(c, older, Number(count ?? page_size))
  const data = items.map(({ id, by, topic: asked, at }) => {
    // If the topic no longer exists the invitation still appears, but without a text or a target.
    const topic = topics(world).find(({ id }) => id === asked)
    const target = topic && topicRoute(topic)
    return { id, users: [personRecord(world, by)], cmt: { text: topic?.name }, time_str: timeAgo(at), target }
  })
  return ok(c, { data, remain })
})

/** What one should have read before one asks about a product. */
export const aiProducts = new Hono<ApiEnv>().basePath('/open/feed/v5/ai')

aiProducts.get('/product', c => {
  const { name, desc } = findTopic(c)
  // The order is that of the gossip list, not of these ids, and an id not found there is left out.
  const first = gossips(c.var.world).filter(({ id }) => [74002, 74007, 74010].includes(id))
  const must_read = first.map(({ id, title, text }) => ({
    title: title ?? text,
    target: screenRoute('GossipDetailPage', { gid: id }),
  }))
  return ok(c, { name, desc, icon: signUrl('rocket'), must_read })
})
