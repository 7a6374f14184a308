import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { id, listOf, number } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'
import { profileFetcher } from '@/page/person/data/profileFetcher'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'

const giftWall = record({
  /** 1 when the member shows it. */
  show_gift_wall: number,
  total: number,
  gifts_on_wall: listOf(id),
})

const host = 'server'

/** The gifts that the member has got. `ask` answers what the server says, and fails without. */
export function useFetchGiftWall() {
  const { self_uid, dstu } = getUIDInfoFromContext(usePageContext())
  const path = appendParams('pay/v5/get_gift_wall', { uid: self_uid, dst_uid: dstu })
  const { data, mutate } = useProfileRequest(path, giftWall, { host })
  return { data, mutate, ask: async () => giftWall(await profileFetcher(path, host)) }
}
