import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { Lead } from '@/page/network/sale/Lead'
import { ProfileClaim } from '@/page/network/sale/lead/ProfileClaim'
import { TeamFollowEntry } from '@/page/network/sale/lead/TeamFollowEntry'

interface Props {
  contact?: Lead
  is_me?: boolean
  from?: string
  /** The viewer sells for a company, whose leads he sees. */
  is_ent_sale_member?: boolean
}

const { Wrapper } = makeParts(() => ({ Wrapper: view({ gap: 2 }) }))

/** On a profile, for who sells: whether this is a lead of his, and what his team has done about it. */
export const FollowInsight = ({ contact = {}, is_me = false, from = 'follow_insight', is_ent_sale_member }: Props) =>
  is_me || !contact.id ? null : (
    <Wrapper>
      <ProfileClaim contact={contact} from={from} is_ent_sale_member={is_ent_sale_member} />
      <TeamFollowEntry contact={contact} />
    </Wrapper>
  )
