import { MemberIcon } from '@/components/member/MemberIcon'
import { activeMemberKind, type MemberState } from '@/components/member/MemberState'

const afterName = { marginLeft: 4 }

/** The badge after a person's name, while the membership lasts. */
export function HigVipNameAfterIcon({ card }: { card?: MemberState | null }) {
  const kind = activeMemberKind(card)
  return kind ? <MemberIcon mem_id={kind} style={afterName} /> : null
}
