import { type ClaimReply, claimLead, tellClaimed, toastClaimed } from '@/page/network/sale/claimLead'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'

interface Options {
  is_follow?: boolean
  uid2: number | string
  channel?: string
}

/** Claims or releases the person whose profile is open. Answers nothing where that was refused. */
export default async function onProfileSaleFollow({ is_follow = false, uid2, channel = 'profile' }: Options) {
  contact_detail_new_ping({ event_name: 'kt_38715_profile', target_type: 'click' })
  const claim = { is_follow, uid2, channel }
  const reply: ClaimReply = await claimLead(claim)
  if (reply.ret !== 1) return null
  toastClaimed(claim)
  tellClaimed(claim)
  return reply
}
