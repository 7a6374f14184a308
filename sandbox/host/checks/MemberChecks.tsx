/*
 * Shows the member's name and membership, and buys one by hand.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { membershipBought } from '@/core/events/membershipBought'
import { useMyCard } from '@/core/member/useMyCard'
import { kel_get } from '@/core/request/kel_get'
import { CheckCard } from './CheckCard'

export function MemberChecks() {
  const { name, mem_id, mem_st } = useMyCard().data

  const buy = async () => {
    await kel_get('check/buy', null, AppConfig.online_url)
    // Sent after the request has been awaited, so that listeners find the purchase made. If the
    // request rejects, nothing is sent.
    membershipBought.send({})
  }

  return (
    <CheckCard
      title="会员"
      lines={[`${name} · ${mem_st === 1 ? `会员 ${mem_id}` : '没有会员'}`]}
      buttons={{ 买会员: buy }}
    />
  )
}
