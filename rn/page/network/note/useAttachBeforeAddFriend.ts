import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { useData } from '@/page/network/note/useData'

export function useAttachBeforeAddFriend() {
  const { req } = usePageContext()
  const { data } = useData()
  return {
    /** No request has gone out yet: the note travels in it. */
    is_attach_force: Number(getReqFieldCompatibility(req, 'need_attach_before_add_friend')) === 1,
    /** "0" for members who pay. */
    search_add_friends2: data?.mycard?.mem_st === 1 ? '0' : '1',
  }
}
