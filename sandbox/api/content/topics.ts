/*
 * Answers requests for topic lists, one topic's header and its posts, and switches following on or
 * off. Each handler reads the world, the member and the parameters from the request context and
 * works on the world's own objects. A follow changes the topic's `followers` set, which the tab of
 * followed topics filters by, so the next list request shows it.
 */
import { partition } from 'es-toolkit'
import { Hono } from 'hono'
import { ListType } from '@/page/record/topic/ListType'
import { isOpenTo, isSamePost, postsIn, type Topic, type TopicPost, topics, writtenBy } from '../../world/topics'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { findTopic, topicPostRecord } from './findTopic'
import { topicHeader, topicRecord } from './topicRecord'

export const topicLists = new Hono<ApiEnv>().basePath('/open/gossip/v3')

topicLists.get('/get_all_global_topic_list', c => {
  const { world, member, params } = c.var
  const isShown = {
    [ListType.all]: (topic: Topic) => !topic.isInReview && isOpenTo(topic, member),
    [ListType.myFollow]: ({ followers }: Topic) => followers.has(member.id),
    [ListType.IParticipateIn]: (topic: Topic) => writtenBy(world, topic, member.id).length > 0,
    [ListType.MyCreate]: ({ by }: Topic) => by === member.id,
  }[Number(params.tab) as ListType]
  // Without `webcid` each topic passes. Otherwise the company goes before the circle's id, and the
  // value becomes text because parameters are strings.
  const ofCircle = ({ company, circle }: Topic) => !params.webcid || String(company ?? circle?.id) === params.webcid
  const { items, remain } = pageOf(c, topics(world).filter(isShown).filter(ofCircle))
  return ok(c, { data: items.map(topic => topicRecord(topic, world, member)), remain })
})

topicLists.get('/gtopic_header', c => ok(c, { data: topicHeader(findTopic(c), c.var.world, c.var.member) }))

topicLists.get('/gtopic_follow', c => {
  const { member, params } = c.var
  const { followers } = findTopic(c, params.gtopic_id)
  // A `follow` of 0 or none at all takes the member out. With a set, following twice changes
  // nothing.
  if (Number(params.follow)) followers.add(member.id)
  else followers.delete(member.id)
  return ok(c)
})

topicLists.get('/gtopic_feeds', c => {
  const { world, member, params } = c.var
  const topic = findTopic(c)
  if (!isOpenTo(topic, member)) throw new ApiError(403, '这个话题只对本公司的同事开放')
  const isPinned = (place: TopicPost) => topic.pinned.some(top => isSamePost(top, place))
  const shown = postsIn(world, topic)
  const ordered = params.sort_type === 'new' ? shown.toSorted((one, other) => other.post.at - one.post.at) : shown
  // Pinned posts must move to the front before paging, or they would only lead their own page.
  // Both halves keep their order: a, b, c, d with c pinned becomes c, a, b, d.
  const [first, rest] = partition(ordered, ({ place }) => isPinned(place))
  const { items, remain } = pageOf(c, [...first, ...rest])
  const data = items.map(({ post }) => {
    const item = topicPostRecord(post, c)
    return post.id === topic.promoted && 'style1' in item
      ? { ...item, style1: { ...item.style1, global_topic_ad_tag: 1 } }
      : item
  })
  // The total counts the posts of the whole topic, not those of this page.
  return ok(c, { data, remain, total_feed_count: shown.length })
})
