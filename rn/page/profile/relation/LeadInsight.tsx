import { MemId } from '@/components/member/MemId'
import { useBroadcast } from '@/core/events/useBroadcast'
import { FollowInsight } from '@/page/network/sale/FollowInsight'
import { lead } from '@/page/network/sale/Lead'
import { leadClaimed } from '@/page/network/sale/leadNews'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { isPerson } from '@/page/record/person/ContactCardData'

/** For members who sell: whether this person is a lead of theirs. */
export function LeadInsight() {
  const { data: basic, mutate } = useFetchBasic()
  useBroadcast(leadClaimed, ({ uid2, is_follow }) => {
    if (isPerson(basic?.card ?? {}, uid2))
      mutate(now => now && { ...now, card: Object.assign({}, now.card, { is_follow }) }, false)
  })

  // The viewer's own card comes with the profile: no request of its own.
  const { mem_id, mem_st } = basic?.mycard ?? {}
  const isEnterprise = mem_id === 10
  const isSelling = mem_st === 1 && (mem_id === MemId.Sale || isEnterprise)
  if (!isSelling || !basic?.card || basic.isMe !== false || basic.isPreview) return null
  return (
    <ProfileModule name="sale_follow_insight">
      <FollowInsight contact={lead(basic.card)} is_ent_sale_member={isEnterprise} />
    </ProfileModule>
  )
}
