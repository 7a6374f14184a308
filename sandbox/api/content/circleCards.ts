/*
 * Builds the cards that stand between the posts of a circle, and serves two routes beside them:
 * one that closes the offer of ready posts and one that lists well-liked writers. generalCards and
 * companyCards return their cards in order, and withCards weaves such a list into the posts.
 * Closing an offer stores a key made by offerOf, and companyCards asks for the same key before it
 * offers anything.
 */
import { uniqBy } from 'es-toolkit'
import { type Context, Hono } from 'hono'
import { screenRoute } from '@/core/navigation/screenRoute'
import { closedOffers } from '../../world/closedOffers'
import { findCircle, webcidOf } from '../../world/gossip/circles'
import type { GossipCircle } from '../../world/gossip/GossipDraft'
import { type AnonymousPost, gossips } from '../../world/gossip/gossips'
import { postWriter } from '../../world/gossip/identityOf'
import { topics } from '../../world/topics'
import type { ApiEnv } from '../ApiEnv'
import { bannerUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'
import { gossipRecord } from './gossipRecord'
import { topicTag } from './topicTag'

/** What stands between the posts of circles. */
export const circleCards = new Hono<ApiEnv>().basePath('/open')

circleCards.post('/go_gossip_zephrin/external/v2/company_circle_one_key_publish/close', c => {
  closedOffers(c.var.world).add(offerOf(c, c.var.params.webcid))
  return ok(c)
})

circleCards.get('/feed/v6/circle_kol_users', c => {
  const { world, params } = c.var
  const circle = findCircle(params.webcid)
  if (!circle) throw new ApiError(30404, '没有找到这个圈子')
  // Sorting has to come before uniqBy, which keeps the first post of each name: that way a writer
  // is represented by their most liked post. Posts of A with 9 likes, A with 7 and B with 5 leave
  // the 9 and the 5.
  const writers = uniqBy(mostLiked(postsIn(c, circle)), ({ name }) => name).slice(0, 8)
  const data = writers.map(post => {
    const { guid, name, avatar } = postWriter(world, post)
    const desc = `最近一条获得 ${post.crowd.likes} 个赞`
    return { id: guid, name, avatar, desc, target: screenRoute('GossipProfile', { guid }) }
  })
  return ok(c, { data })
})

/**
 * The route handlers above use these constants, which works because handlers run after the module
 * has loaded. The key joins member and circle, as in 1001/302, and is the same whether webcid
 * comes as text or as a number.
 */
const offerOf = (c: Context<ApiEnv>, webcid?: number | string) => `${c.var.member.id}/${webcid}`
const postsIn = (c: Context<ApiEnv>, { id }: GossipCircle) =>
  gossips(c.var.world).filter(post => post.circle?.id === id)
const mostLiked = (posts: AnonymousPost[]) => posts.toSorted((one, other) => other.crowd.likes - one.crowd.likes)

function topicsOf({ var: { world } }: Context<ApiEnv>, count: number) {
  // Filtering comes before the cut, so hidden topics do not use up places in the count.
  const shown = topics(world).filter(({ isPrivate, isInReview }) => !isPrivate && !isInReview)
  return shown.slice(0, count).map(({ name, desc, posts }) => {
    return { ...topicTag(world, name), desc, feed_cnt: posts.length }
  })
}

const banner = {
  card_type: 'circle_banner',
  image: bannerUrl('dusk', '那些被砍掉的功能', '本周五下午，来听同行讲讲'),
  title: '本周五下午，来听同行讲讲他们砍掉的功能',
  target: 'vornkelto://rct?component=GossipTopicsSquare',
}
/**
 * The place in this list plus one is sent as task_id, so a text put in front would renumber those
 * behind it.
 */
const readyPosts = [
  '有没有人知道，二楼那台打印机为什么只在周一早上卡纸？',
  '大家今天中午吃什么？我已经连续三天吃同一家了，老板开始跟我打招呼。',
]
const leaders = { card_type: 'kol_card', title: '圈里有料的人', desc: '每周一更新' }

/** Of circles of one trade or field. */
export const generalCards = (c: Context<ApiEnv>): object[] => [
  { card_type: 'top_topic', ...topicsOf(c, 1)[0] },
  banner,
  { card_type: 'topic_card', topics: topicsOf(c, 4) },
  leaders,
  {
    ...banner,
    card_type: undefined,
    type: 9,
    image: bannerUrl('sea', '同行夜聊', '每周三晚八点，带一个问题来'),
    show_ping: ['vornkelto://pingv2?event=banner'],
  },
]

/** Of the circle of a company: first what stands at its top. */
export function companyCards(c: Context<ApiEnv>, circle: GossipCircle): object[] {
  const { world, member } = c.var
  const webcid = webcidOf(circle)
  const posts = postsIn(c, circle)
  const wishes = posts.filter(({ state }) => state.wish_card_data)
  // Offers end in two ways. Once the member has closed them none are left, and a single one goes
  // when any post in the circle, whoever wrote it, has exactly its text.
  const offers = closedOffers(world).has(offerOf(c, webcid))
    ? []
    : readyPosts.filter(content => !posts.some(({ text }) => text === content))
  // The order here decides where cards land, since withCards puts each one above the post with the
  // same index: two posts and three cards give card, post, card, post, card. An album of wishes is
  // added only if there are wishes; without it the banner moves up one place.
  return [
    { card_type: 'top_topic_list', topics: topicsOf(c, 3) },
    ...offers.map(content => ({
      ...{ card_type: 'company_circle_one_key_publish_card', circle_cid: webcid, content },
      task_id: readyPosts.indexOf(content) + 1,
    })),
    { card_type: 'topic_card', topics: topicsOf(c, 4) },
    leaders,
    ...(wishes.length > 0
      ? [{ card_type: 'wish_cards_album', cards: wishes.map(post => gossipRecord(post, world, member)) }]
      : []),
    banner,
  ]
}

/** What invites members to write. In one circle the assistant has texts for them. */
export const guideOf = (webcid?: number) =>
  webcid === 303 ? { show_text: 2, configs: { contents: readyTexts } } : { show_text: 1, configs: {} }

/**
 * Stands below guideOf, which reads it only when called. Calling guideOf(303) while this module is
 * still loading would throw.
 */
const readyTexts = [
  {
    name: '店里',
    contents: [
      { id: 9301, order: 2, content: '今天第一位客人说，闻到咖啡香才觉得天亮了。你们店的第一位客人说了什么？' },
      { id: 9302, order: 1, content: '求一个让客人不再问“少冰是多少冰”的办法。' },
    ],
  },
  { name: '下班以后', contents: [{ id: 9303, order: 1, content: '打烊以后，谁想去江边走一走？我带剩下的面包。' }] },
]

/** The first card stands above the posts, each further one after one more of them. */
export const withCards = (posts: readonly object[], cards: readonly object[]) =>
  posts.length === 0
    ? []
    : [...posts.flatMap((post, index) => (cards[index] ? [cards[index], post] : [post])), ...cards.slice(posts.length)]
