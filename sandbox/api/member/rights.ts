/*
 * Gathers what a member has left of each right from the quota, the orders and the visitor unlocks,
 * and lists it under the titles of the rights.
 */
import { Hono } from 'hono'
import { equityTitles } from '../../world/memberOffers'
import { boughtOf } from '../../world/memberOrders'
import { memberships } from '../../world/memberships'
import { quotaOf } from '../../world/requestQuota'
import { visitorUnlocks } from '../../world/visits'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What a member has of each right. */
export const rights = new Hono<ApiEnv>().basePath('/open/member/uh/get_is_member_info')

rights.get('/', c => {
  const { world, member } = c.var
  const unlocks = visitorUnlocks(world).get(member.id)?.equity_left ?? 0
  const requests = quotaOf(world, member.id)
  // The keys must be those of equityTitles, since the list below looks them up by type. A title
  // without a key here gets no left in the JSON. Three bought uh on top of the basic 2 make 5.
  const left = {
    addfr: requests.reward + requests.member,
    uh: 2 + boughtOf(world, member.id, 'uh'),
    dc: boughtOf(world, member.id, 'dc'),
    search_unlock: unlocks,
  }
  return ok(c, {
    pay_text: '购买',
    charge_text: '充值栖点',
    my_card: { name: member.name },
    mem_info: {
      ...memberships(world).get(member.id),
      equity_list: Object.entries(equityTitles).map(([type, name]) => ({ type, name, left: left[type as 'uh'] })),
    },
  })
})
