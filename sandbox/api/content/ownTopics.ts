/*
 * Serves the calls with which a topic's creator views, adds, renames and invites, and with which
 * its posts are arranged. Handlers that change a topic get it through ownTopic and then edit that
 * object in place, so there is no separate saving step. A topic keeps three lists of places,
 * posts, removed and pinned, which one update call rewrites together.
 */
import { Hono } from 'hono'
import { readJson } from '@/core/host/Json'
import { gossips } from '../../world/gossip/gossips'
import { findPosts, postsIn, type Topic, type TopicPost, topics, withoutPosts } from '../../world/topics'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { type Ask, findTopic, ownTopic, topicPostRecord } from './findTopic'

/** What the creator of a topic does with it, and its host with its posts. */
export const ownTopics = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2')

ownTopics.get('/global_topic/view', c => {
  const { name, desc, username_type } = ownTopic(c)
  return ok(c, { topic_name: name, topic_desc: desc, username_type })
})

/**
 * Adding and updating share these checks. The topic whose id equals the id sent is left out of the
 * search for duplicates, so an update may keep its name. Each write sets isInReview again, also
 * when only the description changed.
 */
function writtenTopic({ var: { world, params } }: Ask) {
  const { id, topic_name: name = '', topic_desc: desc = '', username_type } = params
  if (!name) throw new ApiError(400, '请填写话题名称')
  if (topics(world).some(topic => topic.name === name && String(topic.id) !== id))
    throw new ApiError(400, '这个话题已经有了，去看看吧')
  return { name, desc, username_type: Number(username_type), isInReview: true }
}

ownTopics.post('/global_topic/add', c => {
  const { world, member, params } = c.var
  const { webcid, fid, gid } = params
  const first = gid ?? fid
  // The new id is one above the largest, so ids 21 and 22 give 23; this needs at least one topic
  // to exist.
  const topic: Topic = {
    id: Math.max(...topics(world).map(({ id }) => id)) + 1,
    ...writtenTopic(c),
    by: member.id,
    company: webcid ? Number(webcid) : undefined,
    posts: first ? [{ id: Number(first), isGossip: Boolean(gid) }] : [],
    pinned: [],
    removed: [],
    followers: new Set(),
  }
  topics(world).unshift(topic)
  return ok(c, { id: topic.id })
})

ownTopics.post('/global_topic/update', c => {
  const topic = ownTopic(c)
  // The check comes before the loop, so a refused name changes nothing. The loop still needs the
  // old topic.name, which is why the topic itself is overwritten last.
  const written = writtenTopic(c)
  // Anonymous posts stand in it by its name.
  for (const post of gossips(c.var.world))
    post.topics = post.topics.map(name => (name === topic.name ? written.name : name))
  Object.assign(topic, written)
  return ok(c)
})

ownTopics.get('/global_topic/analysis', c => {
  const topic = findTopic(c, c.var.params.etid)
  const feeds = postsIn(c.var.world, topic).length
  // Views are worked out from the posts rather than counted: 3 posts give 411.
  return ok(c, { data: { views: feeds * 137, feeds, followers: topic.followers.size } })
})

ownTopics.post('/global_topic/invite_my_topic', c => {
  ownTopic(c).isInvited = true
  return ok(c)
})

const places = (ids: string | undefined, isGossip: boolean): TopicPost[] =>
  readJson<(number | string)[]>(ids, []).map(id => ({ id: Number(id), isGossip }))

/** A post on top is named by its kind: g_u_71001, f_u_51001. */
const topPlaces = (key = '') => (key ? [{ id: Number(key.slice(4)), isGossip: key.startsWith('g') }] : [])

ownTopics.post('/update_global_topic_gids', c => {
  const { gids, fids, deleted_gids, deleted_fids, top_feed, del_top_feed } = c.var.params
  const topic = ownTopic(c)
  const added = [...places(gids, true), ...places(fids, false)]
  const gone = [...places(deleted_gids, true), ...places(deleted_fids, false)]
  const raised = topPlaces(top_feed)
  // Old entries for the added posts are dropped first, so a post added again moves to the front
  // instead of standing twice.
  topic.posts = [...added, ...withoutPosts(topic.posts, added)]
  // Adding a post lifts its earlier removal, while one both added and deleted in the same call
  // ends up as removed.
  topic.removed = [...withoutPosts(topic.removed, added), ...gone]
  // What was just raised stands first and once. Deleted posts lose their pin too, unless the same
  // call raises them.
  topic.pinned = [...raised, ...withoutPosts(topic.pinned, [...raised, ...gone, ...topPlaces(del_top_feed)])]
  return ok(c)
})

ownTopics.get('/get_host_global_topic_top_feeds', c => {
  const pinned = findPosts(c.var.world, findTopic(c, c.var.params.tag_id).pinned)
  return ok(c, { data: pinned.map(({ post }) => topicPostRecord(post, c)) })
})
