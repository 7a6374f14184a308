/*
 * Gathers three kinds of waiting requests into one list and dresses each for display. Friend and
 * level requests are read from maps and brought into the same small shape that the other tasks
 * have, so taskOf can treat them alike. A task whose sender is found gets that person's card, and
 * any other keeps its own title.
 */
import type { Context } from 'hono'
import { cardFacts } from '../../world/cardFacts'
import { levelRequests } from '../../world/friendLevels'
import { friendRequests } from '../../world/friendRequests'
import { friends } from '../../world/friends'
import { memberships } from '../../world/memberships'
import { type Person, people } from '../../world/people'
import { type OtherTask, otherTasks, taskKind } from '../../world/requestTasks'
import type { ApiEnv } from '../ApiEnv'
import { avatarUrl, companyUrl } from '../pictures/urls'
import { friendsOf } from './friendsOf'
import { personCard } from './personCard'

/**
 * By the id of whoever asks; used when the task brings no note of its own.
 */
const notes: Record<number, string> = {
  1113: '学姐好，我是晚你几届的祝英男，在苏州做质量，想请教从工厂转到互联网的路。',
  1106: '慢递的老同事，还记得那次搬家吗？',
  1127: '低息贷款，今日放款',
}

/** What the member and somebody who asks have in common, with pictures. */
function relationOf(c: Context<ApiEnv>, { id, company }: Person, relations: string) {
  // Friends in common go before other relations. At most three are pictured while the text counts
  // all of them: five shared friends give three pictures and '5位共同好友'.
  const shared = friendsOf(c).filter(friend => friends(c.var.world).get(id)?.has(friend.id))
  if (shared.length > 0) {
    const images = shared.slice(0, 3).map(friend => avatarUrl(friend.id))
    return { images, imageType: 'avatar', text: `${shared.length}位共同好友` }
  }
  // An empty line means nothing in common, and the highlight is left out.
  if (!relations) return undefined
  return { images: company ? [companyUrl(company)] : [], imageType: 'logo', text: relations }
}

function taskOf(c: Context<ApiEnv>, task: Omit<OtherTask, 'to'>) {
  const { world } = c.var
  const { id, type, from, title, text, note, sid } = task
  const person = people(world).get(from ?? 0)
  // Without a person there is no card to build, so the task's own title and text are shown with
  // one fixed company logo.
  if (!person) return { id, type, title, text, icon: companyUrl(302), sid }

  // The card supplies most fields. Friend requests come with an empty text and therefore show
  // `card.compos`. The message is the task's note, else one from `notes`, else a greeting with the
  // name, and only that greeting is marked as default.
  const card = personCard(c, person)
  return {
    id,
    type,
    icon: card.avatar,
    icon_user: person.id,
    icon_ktid: card.ktid,
    title: card.name,
    text: text || card.compos,
    intent_msg: note ?? notes[person.id] ?? `你好，我是${card.name}。`,
    is_default_intent_msg: Number(!note && !notes[person.id]),
    lightspots:
      cardFacts(world).get(person.id)?.lightdata ??
      (card.relations ? [{ lightid: 21, lightspot: card.relations }] : []),
    cards: card,
    member: { mem_st: memberships(world).get(person.id)?.mem_st ?? 0 },
    active_status: person.id % 2 === 0 ? '刚刚活跃' : '',
    relation_highlight: relationOf(c, person, card.relations),
  }
}

/**
 * For member 1001 the key '1113 1001' gives `from` 1113, and '1001 1113' is left out because there
 * he is the one who asks.
 */
const keysTo = <Value>(requests: Map<string, Value>, member: number) =>
  [...requests]
    .filter(([key]) => key.endsWith(` ${member}`))
    .map(([key, request]) => ({ from: Number(key.split(' ')[0]), request }))

/** All that waits for the member's answer: whoever wants to be a friend comes first. */
export function requestsTo(c: Context<ApiEnv>) {
  const { world, member } = c.var
  const asFriends = keysTo(friendRequests(world), member.id).map(({ from, request: id }) => ({
    id,
    type: taskKind.friend,
    from,
    text: '',
  }))
  const closer = keysTo(levelRequests(world), member.id).map(({ from, request: { id } }) => ({
    id,
    type: taskKind.level,
    from,
    text: '请求和你交换手机号',
  }))
  const others = otherTasks(world).filter(({ to }) => to === member.id)
  // A Map keeps the order of insertion, so reversing puts the latest friend request first. The
  // other two kinds stay in stored order.
  return [...asFriends.toReversed(), ...closer, ...others].map(task => taskOf(c, task))
}
