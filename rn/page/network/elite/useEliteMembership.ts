import { MemId } from '@/components/member/MemId'
import { useMyCard } from '@/core/member/useMyCard'

/** Whether the member pays, and whether that includes the elite network. */
export function useEliteMembership() {
  const { mem_st, mem_id } = useMyCard().data
  return { mem_st, is_elite_network: mem_st === 1 && mem_id === MemId.Vip }
}
