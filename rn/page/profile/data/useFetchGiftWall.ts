/*
 * Asks for the gift wall of the viewed member, naming both the viewer and him in the path.
 */
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'
import { useProfileRequest } from '@/page/profile/data/useProfileRequest'
import { getUIDInfoFromContext } from '@/page/profile/data/viewedMember'

/**
 * Whether to show the wall comes beside the gifts, so a caller has to look at the flag too.
 */
const giftWall = record({
  show_gift_wall: flag,
  total: number,
  gifts_on_wall: listOf(record({ id, name: text, icon: text, count: number })),
})

/** The gifts that the member has got, if he shows them. */
export function useFetchGiftWall() {
  const { self_uid, dstu } = getUIDInfoFromContext(usePageContext())
  // Goes to the `server` host, not to the default `node`.
  const path = appendParams('pay/v5/get_gift_wall', { uid: self_uid, dst_uid: dstu })
  return useProfileRequest(path, giftWall, { host: 'server' })
}
