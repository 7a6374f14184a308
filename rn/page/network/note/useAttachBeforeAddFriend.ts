import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { useData } from '@/page/network/note/useData'

const route = record({ need_attach_before_add_friend: number })

export function useAttachBeforeAddFriend() {
  const { need_attach_before_add_friend } = useRoute(route)
  const { data } = useData()
  return {
    /** No request has gone out yet: the note travels in it. */
    is_attach_force: need_attach_before_add_friend === 1,
    /** "0" for members who pay. */
    search_add_friends2: data?.mycard?.mem_st === 1 ? '0' : '1',
  }
}
