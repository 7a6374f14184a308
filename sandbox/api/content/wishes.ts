/*
 * Lists the wish cards of circles, ranks those of the intern circle and lets members add to a
 * wish's score. Wishes are ordinary gossips with `wish_card_data` in their state, so `wishesIn`
 * finds them by filtering, and the score sits in that same data. `assist` raises it there, and
 * lists and ranking read it afresh with each request.
 */
import { type Context, Hono } from 'hono'
import { accounts } from '../../world/accounts'
import { bless, blessingsOf, inviteToWish, mostBlessings } from '../../world/blessings'
import { findCircle, webcidOf } from '../../world/gossip/circles'
import { type AnonymousPost, gossips } from '../../world/gossip/gossips'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { findGossip } from './findGossip'
import { gossipRecord } from './gossipRecord'

const internCircle = 10000

const answer = (c: Context<ApiEnv>, data: object) => ok(c, { data })

/** The wishes of a circle, and what members wish their authors. */
export const wishes = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2')

const scoreOf = ({ state }: AnonymousPost) => state.wish_card_data?.injected_value ?? 0

/**
 * Without a circle this finds the wishes that belong to none, not those of all circles.
 */
const wishesIn = (c: Context<ApiEnv>, circle?: number) =>
  gossips(c.var.world).filter(post => post.state.wish_card_data && post.circle?.id === circle)

const shown = (c: Context<ApiEnv>, post: AnonymousPost) => gossipRecord(post, c.var.world, c.var.member)

/**
 * Only the posts of the asked page are turned into records.
 */
function cardsOf(c: Context<ApiEnv>, posts: AnonymousPost[]) {
  const { items, remain } = pageOf(c, posts)
  return { cards: items.map(post => shown(c, post)), has_more: remain > 0 }
}

wishes.get('/get_all_wish_cards', c => {
  const { gid, webcid } = c.var.params
  const opened = gid ? findGossip(c, gid) : undefined
  const circle = opened?.circle ?? findCircle(webcid)
  // The opened wish leads the list, so it is taken out of the rest to keep it from showing twice.
  // Its own circle goes before the one in `webcid`.
  const others = wishesIn(c, circle?.id).filter(post => post !== opened)
  const cards = cardsOf(c, opened ? [opened, ...others] : others)
  return answer(c, { ...cards, webcid: circle && String(webcidOf(circle)) })
})

/** For somebody who has just signed up the campaign is over. */
const isOverFor = (member: number) => String(member) === accounts.newcomer.u

const day = 24 * 60 * 60_000
/**
 * The first 16 characters of the ISO text reach down to the minute. The time is in UTC.
 */
const dateText = (time: number) => new Date(time).toISOString().slice(0, 16).replace('T', ' ')

wishes.get('/intern/get_wish_cards', c => {
  const { world, member } = c.var
  // The campaign starts 20 days before the world does. It ends 10 days after that, or for the
  // newcomer 2 days before, so that the dates agree with `is_in_activity`.
  const isOver = isOverFor(member.id)
  return answer(c, {
    ...cardsOf(c, wishesIn(c, internCircle)),
    show_ranking: true,
    activity_info: {
      is_in_activity: !isOver,
      start_time: dateText(world.start - 20 * day),
      end_time: dateText(world.start + (isOver ? -2 : 10) * day),
    },
  })
})

wishes.get('/intern/get_wish_card_ranking', c => {
  // Sorting in place does not disturb the world's gossips, since `filter` has made a new array.
  const all = wishesIn(c, internCircle).sort((one, other) => scoreOf(other) - scoreOf(one))
  const entryOf = (post: AnonymousPost) => ({ gid: post.id, assist_value: scoreOf(post), card: shown(c, post) })
  // Searched in the sorted whole, so this is the member's wish with the highest score, even when
  // it is not on the page.
  const own = all.find(({ author }) => author === c.var.member.id)
  const { items } = pageOf(c, all, 25)
  return answer(c, {
    ranking: items.map((post, index) => ({ ...entryOf(post), rank: index + 1 })),
    bottom_info: { has_published: Boolean(own), user_top_wish: own && entryOf(own) },
  })
})

// Registers the same three paths twice, plain and below `/intern`. The handlers use the prefix to
// choose their text and circle.
for (const path of ['', '/intern'] as const) {
  wishes.get(`${path}/generate_wish_card_text`, c =>
    answer(c, { content: path ? '实习顺利，拿到喜欢的转正名额' : '今年的项目都准时上线，都不加班' }),
  )
  wishes.get(`${path}/get_wish_marquee`, c => {
    const posts = wishesIn(c, path ? internCircle : findCircle(c.var.member.company)?.id)
    return answer(c, {
      wish_list: posts.slice(0, 8).map(({ id, name, text }) => ({ id, content: `${name}：${text}` })),
      in_intern_circle: true,
    })
  })
  wishes.get(`${path}/get_user_today_assist_value`, c => {
    const { world, member } = c.var
    return answer(c, { assist_value: blessingsOf(world, member.id, findGossip(c).id), limit: mostBlessings })
  })
}

// `inviteToWish` is asked last, only for a known circle and a member whose campaign still runs.
wishes.get('/get_open_wish_card', c => {
  const { world, member, params } = c.var
  const circle = findCircle(params.webcid)
  return answer(c, {
    show_guide: Boolean(circle && !isOverFor(member.id) && inviteToWish(world, member.id, circle.id)),
  })
})

const assist = (c: Context<ApiEnv>) => {
  const { world, member, params } = c.var
  const post = findGossip(c)
  const value = Number(params.assist_value)
  const taken = bless(world, member.id, post.id, value)
  // The score grows by what `bless` has accepted, not by what was asked. With a score of 10, a
  // request for 5 of which 3 are taken gives 13 and reports the limit as reached.
  const injected_value = scoreOf(post) + taken
  // Both levels are copied, so the other fields of the state and of the card stay.
  post.state = { ...post.state, wish_card_data: { ...post.state.wish_card_data, injected_value } }
  return answer(c, { limit_reached: taken < value, limit_message: '', injected_value, injected_records: [] })
}
wishes.get('/assist_wish_card', assist)
wishes.post('/intern/assist_wish_card', assist)
