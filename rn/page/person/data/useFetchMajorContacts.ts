/*
 * Gathers two batches of contacts into one list, for a member who looks at their own profile. The
 * basic profile decides whether anything is asked, and both batches lie under one cache entry.
 */
import useSWR from 'swr'
import { usePageContext } from '@/core/page/PageContext'
import { listOf } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'
import { profileFetcher } from '@/page/person/data/profileFetcher'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { contactCardData } from '@/page/record/person/ContactCardData'

const contacts = listOf(contactCardData)

/** People of the owner's field, for the owner alone. */
export function useFetchMajorContacts() {
  const { dstu, trackable_token } = getUIDInfoFromContext(usePageContext())
  const isMe = useFetchBasic().data?.isMe
  // Until isMe is known to be true the key is null and no request goes out.
  return useSWR(isMe ? ['profile/major_contact', dstu, trackable_token] : null, async ([path]) => {
    const ask = (offset: number) =>
      profileFetcher(appendParams(path, { dstu, offset, trackable_token, jsononly: 1 })).then(contacts)
    // Both requests run side by side, and the list keeps offset 1 before offset 2 whichever
    // returns first. If either fails, the whole answer fails; a batch whose shape gives undefined
    // counts as empty.
    const [first = [], second = []] = await Promise.all([ask(1), ask(2)])
    return [...first, ...second]
  })
}
