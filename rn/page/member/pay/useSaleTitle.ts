import { type MemId, MemName } from '@/components/member/MemId'
import { useMyCard } from '@/core/member/useMyCard'
import { isSameId } from '@/core/util/isSameId'

/** What buying a membership is called: whoever has one of that kind, or had it last, renews it. */
export function useSaleTitle(mem_id?: number, name = MemName[mem_id as MemId] ?? '会员') {
  const own = useMyCard().data
  return `${own.mem_st > 0 && isSameId(own.mem_id, mem_id) ? '续费' : '开通'}${name}`
}
