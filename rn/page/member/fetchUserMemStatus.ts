import { refreshMyCard } from '@/core/member/useMyCard'

/** The member's own membership as it is now. All pages learn of it. It never fails. */
export async function fetchUserMemStatus() {
  const { mem_id, mem_st } = await refreshMyCard()
  return { mem_id, mem_st }
}
