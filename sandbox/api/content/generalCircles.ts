/*
 * Serves the feed of a general circle, filtered by tab and sorted by the chosen order, and the
 * topics that belong to a circle. postsOf chooses and sorts, pageOf cuts the page, and
 * gossipRecord turns each post into what the reading member sees. The head of the circle is added
 * unless the request sets show_header to 0.
 */
import { type Context, Hono } from 'hono'
import type { CircleFeeds } from '@/page/content/circle/api/generalCircleApi'
import { type GeneralCircle, generalCircles } from '../../world/generalCircles'
import { findCircle } from '../../world/gossip/circles'
import { type AnonymousPost, gossips } from '../../world/gossip/gossips'
import { memberGossip } from '../../world/gossip/memberGossip'
import { postsIn, topics } from '../../world/topics'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { signUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'
import { generalCards, withCards } from './circleCards'
import { gossipRecord } from './gossipRecord'

/** Circles of people who do not share a company. */
export const generalCircleLists = new Hono<ApiEnv>().basePath('/open/gossip/v3')

const sorts = [
  { id: 'gossips', name: '新回复' },
  { id: 'time_gossips', name: '新发布' },
  { id: 'hot_gossips', name: '最热' },
]

const tabs = [
  { id: 'gossips', name: '全部', type: 'gossip' },
  { id: 'help', name: '求助', type: 'gossip' },
  { id: 'pictures', name: '有图', type: 'gossip' },
]

const kinds: Record<string, (post: AnonymousPost) => boolean> = {
  gossips: () => true,
  help: ({ title = '', text }) => /[？?]|求|请教/.test(title + text),
  pictures: ({ pictures }) => pictures.length > 0,
}

/**
 * Higher values come first. Under gossips each comment adds 60_000 to at, so a post with 30
 * comments ranks level with an uncommented one whose at is 1_800_000 higher.
 */
const orders: Record<string, (post: AnonymousPost) => number> = {
  gossips: ({ at, crowd }) => at + crowd.comments * 60_000,
  time_gossips: ({ at }) => at,
  hot_gossips: ({ crowd, likers }) => crowd.likes + likers.size,
}

function postsOf({ var: { world, member, params } }: Context<ApiEnv>, id: number) {
  const { unwanted } = memberGossip(world, member.id)
  // A tab without an entry in kinds matches no post, whereas an unknown tab_order falls back to
  // gossips on the next line. A new tab therefore needs its own entry before it shows anything.
  const isMeant = kinds[params.tab_id ?? params.tab ?? 'gossips'] ?? (() => false)
  const order = orders[params.tab_order ?? ''] ?? orders.gossips
  // filter makes a new array, so the sort leaves the order of the shared gossips alone.
  return gossips(world)
    .filter(post => post.circle?.id === id && !unwanted.has(post.id) && isMeant(post))
    .sort((one, other) => (order?.(other) ?? 0) - (order?.(one) ?? 0))
}

/**
 * An ordered circle carries the sorts inside each tab, one with another tabs value gets plain
 * tabs, and one without gets an empty config.
 */
const tabConfigOf = ({ tabs: kind }: GeneralCircle) => {
  if (kind === 'ordered') return { circle_tabs: tabs.map(tab => ({ ...tab, sorts })) }
  return kind ? { tabs } : {}
}

generalCircleLists.get('/general_circle_feeds', c => {
  const { world, member, params } = c.var
  const circle = generalCircles.find(({ id }) => String(id) === params.general_circle_id)
  if (!circle) throw new ApiError(30404, '没有找到这个圈子')

  const { id, desc, job, color, onlyFor } = circle
  const name = findCircle(id)?.title ?? ''
  const { items, remain, page } = pageOf(c, postsOf(c, id))
  const posts = items.map(post => gossipRecord(post, world, member))
  // Cards go only into the first page of the main tab; other tabs and later pages hold posts
  // alone.
  const isFirst = page === 0 && (params.tab_id ?? params.tab ?? 'gossips') === 'gossips'
  const list: CircleFeeds = {
    data: (isFirst ? withCards(posts, generalCards(c)) : posts) as CircleFeeds['data'],
    remain,
    request_id: crypto.randomUUID(),
    is_general_circle_glanced: onlyFor && onlyFor !== member.id ? 1 : 0,
    is_followed: 1,
    current_profession: { id, name: job },
  }
  if (params.show_header === '0') return ok(c, list)
  return ok(c, {
    ...list,
    webcid: String(id),
    tab_config: tabConfigOf(circle),
    circle_top: {
      circle_name: name,
      desc,
      circle_type: 2,
      publish_title: `发到${name}`,
      ...(color && { color, bg_pic: signUrl('people') }),
    },
    template_id: 4,
    publish_hint: '这里都是同行，放心说',
  })
})

generalCircleLists.get('/topic_list', c => {
  const { world, params } = c.var
  // webcid is compared with the topic's company if it has one, and with its circle id otherwise.
  const inCircle = topics(world).filter(
    ({ company, circle, isInReview }) => !isInReview && String(company ?? circle?.id) === params.webcid,
  )
  return ok(c, {
    data: inCircle.map(topic => ({
      id: topic.id,
      name: topic.name,
      topic_desc: topic.desc,
      feed_cnt: postsIn(world, topic).length,
      top_gids: '',
    })),
  })
})
