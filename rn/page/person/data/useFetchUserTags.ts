/*
 * Reads up to six profession tags of the viewed member. The id it asks with can change while the
 * page loads, because the basic profile may bring a better one.
 */
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'

const professionTag = record({ id, tag: text, name: text, cnt: number, marked: flag })

/** What others say that the member is good at. */
export interface ProfessionTag extends Shaped<typeof professionTag> {}

const tags = listOf(professionTag)

export function useFetchUserTags() {
  const { dstu } = getUIDInfoFromContext(usePageContext())
  // Until the card is here dstu is used, so two requests may follow one another, first with dstu
  // and then with encode_ktid. keepPreviousData leaves the first tags standing while the second is
  // on its way.
  const tagu = useFetchBasic().data?.card?.encode_ktid || dstu
  const path = appendParams('tag/user_tag', { tagu, limit: 6, jsononly: 1, fromRNDetail: 1 })
  // The card names the same member by another id.
  return useProfileRequest(path, tags, { keepPreviousData: true })
}
