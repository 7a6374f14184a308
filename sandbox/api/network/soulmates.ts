/*
 * Deals out a daily deck of people, one card at a time. The handlers work on one day record,
 * reached through dayOf: uids is the deck and seen is the index of the card on top. Reading the
 * list or the card leaves seen as it is, while an accepted answer to /intention moves it on, so
 * that the next read builds the following card.
 */
import { type Context, Hono } from 'hono'
import type { Soulmate } from '@/page/network/deck/soulmates'
import { evaluations } from '../../world/opinions'
import { people } from '../../world/people'
import { likesBack, soulmateDay } from '../../world/soulmateDays'
import { interestTagKinds } from '../../world/soulmates'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { avatarUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'
import { timeAgo } from '../timeAgo'

/** People who may become friends, a few each day. */
export const soulmatesOfDay = new Hono<ApiEnv>().basePath('/web/sdk/network/soulmate')

/**
 * Handlers change this record in place and fetch it again, so soulmateDay has to hand out the same
 * object for a member on repeated calls.
 */
const dayOf = ({ var: { world, member } }: Context<ApiEnv>) => soulmateDay(world, member.id)

function cardOf({ var: { world, member } }: Context<ApiEnv>, uid: number): Soulmate | undefined {
  const person = people(world).get(uid)
  if (!person) return undefined
  const { name, avatar, company, position } = contactCard(person, world, member.id)
  const comments = evaluations(world).filter(({ to }) => to === uid)
  return {
    uid,
    name,
    avatar,
    company,
    position,
    city: person.city,
    tags: [person.school],
    desc: person.motto,
    interest_tags: Object.values(interestTagKinds).flatMap(tags => tags[uid % tags.length] ?? []),
    friend_comments: comments.slice(0, 2).flatMap(({ id, from, text, at }) => {
      // A writer who is not among the people makes the comment vanish, since flatMap drops the
      // empty array. The cut to two came earlier, so fewer may remain.
      const writer = people(world).get(from)
      return writer ? { id, content: text, time: timeAgo(at), src_user: contactCard(writer, world, member.id) } : []
    }),
  }
}

function answerCard(c: Context<ApiEnv>) {
  const { uids, seen } = dayOf(c)
  // Past the end of the deck there is no uid and 0 takes its place; if nobody has that id,
  // first_card is undefined.
  const card = cardOf(c, uids[seen] ?? 0)
  const { id } = c.var.member
  return {
    first_card: card && { ...card, today_total_card: uids.length, today_switch_number: seen + 1 },
    my_card: { uid: id, avatar: avatarUrl(id) },
  }
}

soulmatesOfDay.get('/list', c => {
  const day = dayOf(c)
  const top = Number(c.var.params.top_uid)
  // Goes in at seen without pushing anybody out: with seen 1 and uids [5, 6], top 9 gives [5, 9,
  // 6]. It must come before answerCard, which reads the top again.
  if (people(c.var.world).has(top) && !day.uids.includes(top)) day.uids.splice(day.seen, 1, top)
  return ok(c, { ...answerCard(c), rec_uid_list: day.uids.slice(day.seen) })
})

soulmatesOfDay.get('/card', c => ok(c, answerCard(c)))

soulmatesOfDay.post('/intention', c => {
  const { to_uid, action, whisper } = c.var.params
  const day = dayOf(c)
  const uid = Number(to_uid)
  if (day.uids[day.seen] !== uid) throw new ApiError(404, '这张卡片已经翻过去了')
  // Returns before seen moves, so the same card can be answered again with other words.
  if (whisper?.includes('违规')) return ok(c, { status: 0, toast_msg: '悄悄话不符合规范，请修改' })
  day.seen++
  const same_action = action === 'like' && likesBack(day, uid)
  const toast_msg = action === 'whisper' ? '悄悄话已送达' : ''
  return ok(c, { status: 1, toast_msg, same_action, mid: same_action ? 700_000 + uid : undefined })
})

soulmatesOfDay.get('/exposure', c => ok(c))
