/*
 * Serves the page on which a note is written, and the ways to reach the person from there: a note
 * to a friend request, a greeting and a fast contact. The page shows the member's tickets and the
 * price by the same priceOf that the greeting then charges. Refusals are thrown as ApiError, and a
 * greeting that cannot be paid for leaves no trace in `writtenTo`.
 */
import { Hono } from 'hono'
import { writtenTo } from '../../world/acquaintances'
import { priceOf, spendTickets, ticketsOf } from '../../world/directMessages'
import { friendRequests } from '../../world/friendRequests'
import { memberships, noMembership } from '../../world/memberships'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { viewedPerson } from '../profile/basic'
import { ApiError, ok } from '../reply'

/**
 * The `mem_id` that, together with `mem_st` 1, makes `isRecruitMem` true.
 */
const recruitment = 5

/** What the page of a note shows of the person, and what a direct message to him costs. */
export const noteData = new Hono<ApiEnv>().basePath('/web/user_conf/add_friend_tag_list')

noteData.get('/', c => {
  const { world, member, params } = c.var
  const person = viewedPerson(c, params.u2)
  // The fallback lets `mem_st` and `mem_id` be read below for a member who has no entry.
  const membership = memberships(world).get(member.id) ?? noMembership
  return ok(c, {
    data: {
      mycard: { ...contactCard(member, world, member.id), ...membership },
      uinfo: contactCard(person, world, member.id),
      login_time_txt: person.id % 3 === 0 ? '' : '今天来过',
      tags: ['同事', '校友', '客户', '行业活动认识'],
      dcChatPreInfo: {
        remainTicket: ticketsOf(world, member.id),
        consumeTicket: priceOf(person.id),
        encodeKtid: `kt-${person.id}`,
        co_id: member.company,
        license_id: 88,
        isRecruitMem: membership.mem_st === 1 && membership.mem_id === recruitment,
      },
    },
  })
})

/** The note to a request that is on its way. */
export const requestNote = new Hono<ApiEnv>().basePath('/open/contact/v5/add_req_intent_msg')

requestNote.get('/', c => {
  const { world, member, params } = c.var
  // Only requests that the member sent count, as a key begins with the asker: for member 1001
  // '1001 1102' fits and '1102 1001' does not. The stored number is turned into text because
  // `taskid` arrives as text.
  const isOwn = [...friendRequests(world)].some(
    ([key, id]) => key.startsWith(`${member.id} `) && String(id) === params.taskid,
  )
  // The request is checked before the words, so a forbidden note to a request that no longer
  // exists answers 404.
  if (!isOwn) throw new ApiError(404, '该好友申请已失效')
  if (params.intent_msg?.includes('违规')) throw new ApiError(30031, '附言包含违规内容，请修改')
  return ok(c)
})

/** A recruiter's greeting. */
export const greeting = new Hono<ApiEnv>().basePath('/web/sdk/jobs/recruiter/send')

greeting.get('/', c => {
  const { world, member, params } = c.var
  const { id } = viewedPerson(c, params.u2)
  // Paying and checking are one step, and false means that it was not paid. Only after that is the
  // pair noted, from which personCard tells `is_send_direct_chat`.
  if (!spendTickets(world, member.id, priceOf(id))) {
    throw new ApiError(30102, '立即沟通余额不足', 200, { ret: 0 })
  }
  writtenTo(world).add(`${member.id} ${id}`)
  return ok(c, { ret: 1 })
})

export const fastContact = new Hono<ApiEnv>().basePath('/web/bizmember/uh-chat/api/send_v2')

fastContact.post('/', c => {
  const { world, member, params } = c.var
  viewedPerson(c, params.u2)
  // One ticket whoever the person is, while the greeting asks priceOf.
  if (!spendTickets(world, member.id, 1)) throw new ApiError(30101, '极速联系券不足', 200, { ret: 0 })
  return ok(c, { ret: 1 })
})
