import { MemId } from '@/components/member/MemId'
import type { MyCard } from '@/core/member/MyCard'

/** Who can still rise to a better membership. */
export const isLowMember = (mem_id = 0) => mem_id === MemId.Business

/** Who has one of the best, and buys packs. */
export const isHighMember = (mem_id = 0) => [MemId.Vip, MemId.Recruitment, MemId.Sale].includes(mem_id)

/** The kind of a membership while it lasts, else 0. */
export const activeKind = ({ mem_id = 0, mem_st = 0 }: Partial<MyCard>) => (mem_st === 1 ? mem_id : 0)

/** What is offered to whoever wants a membership: the next better one, or what the member has or had. */
export function membershipFor(card: Partial<MyCard>) {
  if (isLowMember(activeKind(card))) return MemId.Vip
  return isHighMember(card.mem_id) ? card.mem_id : MemId.Business
}
