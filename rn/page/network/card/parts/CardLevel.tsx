import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { GatedMemberLevelIcon } from '@/styles/fragment/GatedMemberLevelIcon'

/** The level of the card's person, while it counts. */
export function CardLevel({ fr }: { fr: string }) {
  const { ktid, vip_level: level, vip_status: status } = useContactCard().card ?? {}
  return <GatedMemberLevelIcon u2={ktid} fr={fr} vipInfo={{ level, status }} />
}
