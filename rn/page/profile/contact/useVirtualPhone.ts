/*
 * Keeps the phone status of a reachable member under his id, and merges in what broadcasts tell
 * about it.
 */
import useSWR from 'swr'
import { isSameId } from '@/core/util/isSameId'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { isReachable } from '@/page/profile/contact/contactFold'
import { getPhoneStates } from '@/page/recruit/virtualPhone/phoneStates'
import { useVirtualPhoneBtnBroadListener } from '@/page/recruit/virtualPhone/virtualPhoneChanged'

/** Whether the viewer can phone the member. `data` is empty where the server offers no call. */
export function useVirtualPhone() {
  const { data } = useFetchBasic()
  const id = data?.card?.id
  // A null key makes no request. The states come in a map keyed by text, hence `String(id)`.
  const phone = useSWR(isReachable(data) && id ? ['virtual_phone', id] : null, async ([, id]) => ({
    status: (await getPhoneStates([id])).get(String(id)),
  }))
  useVirtualPhoneBtnBroadListener((uid, status) => {
    const known = phone.data?.status
    // Only a status already loaded for this member is changed; false keeps SWR from asking again.
    if (known && isSameId(uid, id)) phone.mutate({ status: { ...known, ...status } }, false)
  })
  return phone
}
