import { useBroadcast } from '@/core/events/useBroadcast'
import { FollowInsight } from '@/page/network/sale/FollowInsight'
import { isEnterpriseSeller, isSellingMember } from '@/page/network/sale/isSellingMember'
import { lead } from '@/page/network/sale/Lead'
import { leadClaimed } from '@/page/network/sale/leadNews'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { isPerson } from '@/page/record/person/ContactCardData'

/** For members who sell: whether this person is a lead of theirs. */
export function LeadInsight() {
  const { data: basic, mutate, isLoading } = useFetchBasic()
  useBroadcast(leadClaimed, ({ uid2, is_follow }) => {
    // An answer that is on its way may not know of it: a change makes the cache ask again.
    if (isLoading || isPerson(basic?.card ?? {}, uid2))
      mutate(now => now && { ...now, card: Object.assign({}, now.card, { is_follow }) }, false)
  })

  // The viewer's own card comes with the profile: no request of its own.
  const { mem_id, mem_st } = basic?.mycard ?? {}
  if (!isSellingMember(mem_id, mem_st) || !basic?.card || basic.isMe !== false || basic.isPreview) return null
  return (
    <ProfileModule name="sale_follow_insight">
      <FollowInsight contact={lead(basic.card)} is_ent_sale_member={isEnterpriseSeller(mem_id)} />
    </ProfileModule>
  )
}
