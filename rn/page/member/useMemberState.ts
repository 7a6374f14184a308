import { useMyCard } from '@/core/member/useMyCard'

/** The kind of the member's own membership, and 1 while it lasts. */
export function useMemberState() {
  const { data, ready } = useMyCard()
  const { mem_id, mem_st } = data
  return { mem_id, mem_st, isLoading: !ready }
}
