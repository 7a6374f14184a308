/*
 * Answers the steps of inviting a lead to a phone call, and lists what a team member has recorded.
 * Both invitation routes find the lead through leadOf and share the world's phoneInvitations:
 * sending stores a status there, and the next application reads it to choose between a toast and a
 * modal card. An unknown lead is told by ret 0 within an ordinary reply, not by a thrown error.
 */
import { type Context, Hono } from 'hono'
import { people } from '../../world/people'
import { invitationAnswers, phoneInvitations, teamRecords } from '../../world/saleLeads'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** Sales members ask leads for a phone call, and see what their team has done. */
export const leadCalls = new Hono<ApiEnv>().basePath('/web/sdk/member/sale_member')

const waiting = 3
const agreed = 5

const words: Partial<Record<number, string>> = {
  2: '对方暂时不方便接听电话',
  3: '邀约已发送，对方确认后即可电话沟通',
  4: '对方已婉拒，30天后可再次邀约',
}

/**
 * A receiver_uid that is missing or no number becomes NaN, so no lead is found. The callers must
 * therefore check lead before they use it. A lead without a stored status counts as 1.
 */
function leadOf({ var: { world, params } }: Context<ApiEnv>) {
  const lead = people(world).get(Number(params.receiver_uid))
  return { lead, status: phoneInvitations(world).get(lead?.id ?? 0) ?? 1 }
}

leadCalls.get('/apply_invitation', c => {
  const { lead, status } = leadOf(c)
  const update_info = { status }
  if (!lead) return ok(c, { ret: 0, msg: '找不到这条线索' })
  const answer = invitationAnswers[lead.id]
  // This comes before the look at words, so a refusal wins over whatever status is stored. The
  // status read above is out of date once 4 is set, which is why the reply spells out 4.
  if (answer === 'refused') {
    phoneInvitations(c.var.world).set(lead.id, 4)
    return ok(c, { ret: 0, msg: '对方设置了不接受电话邀约', update_info: { status: 4 } })
  }
  // Statuses 2, 3 and 4 have their own words. Any other status gets here only if the lead has an
  // answer, and then the fallback text is shown.
  if (words[status] || answer) {
    const text = words[status] ?? '今日邀约次数已用完，明天再试试'
    return ok(c, { ret: 1, update_info, card_info: { type: 'toast', text, buttons: [] } })
  }
  const card =
    status === agreed
      ? {
          text: `${lead.name}已同意电话沟通`,
          buttons: [{ text: '稍后' }, { text: '立即拨打', phone: '4000000000' }],
        }
      : { text: `向${lead.name}发送电话沟通邀约？`, buttons: [{ text: '取消' }, { text: '发送邀约' }] }
  return ok(c, { ret: 1, update_info, card_info: { type: 'modal', ...card } })
})

leadCalls.get('/send_invitation', c => {
  const { lead } = leadOf(c)
  if (!lead) return ok(c, { ret: 0, msg: '找不到这条线索' })
  phoneInvitations(c.var.world).set(lead.id, waiting)
  const card_info = { type: 'toast', text: words[waiting], buttons: [] }
  return ok(c, { ret: 1, update_info: { status: waiting }, card_info })
})

leadCalls.get('/team_follow_details', c => {
  const list = teamRecords[Number(c.var.params.uid2)] ?? []
  return ok(c, { list, total: list.length })
})
