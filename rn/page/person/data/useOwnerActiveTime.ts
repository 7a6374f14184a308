import { useFetchActiveTime } from '@/page/person/data/useFetchActiveTime'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'

const day = 86_400
/** Memberships whose owners learn of the last day alone. */
const closeWatchers = [5, 6, 9]

/** When the member was here last, for viewers with a membership. */
export function useOwnerActiveTime() {
  const { data } = useFetchBasic({ silent: 0 })
  const { mem_st, mem_id = 0 } = data?.mycard ?? {}
  const isAsked = Boolean(data) && !data?.isMe && mem_st === 1
  return useFetchActiveTime(isAsked, isAsked && closeWatchers.includes(mem_id) ? day : 7 * day).data
}
