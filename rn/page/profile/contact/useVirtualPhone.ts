import useSWR from 'swr'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { isReachable } from '@/page/profile/contact/contactFold'
import { getVirtualBtnStatus } from '@/page/recruit/virtualPhone/requests'
import { type VirtualPhoneStatus, virtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'

/** One record for each talent, under the talent's id. */
const statusOf = (id: number | string, list: unknown): VirtualPhoneStatus | undefined =>
  Array.isArray(list) ? virtualPhoneStatus(list.find(entry => Object(entry)[id])?.[id]) : undefined

/** How a talent can be phoned now. */
export async function askVirtualPhone(id: number | string) {
  const { data: list } = await getVirtualBtnStatus({ data_version: '4.0', to_uids: id })
  return { status: statusOf(id, list) }
}

/** Whether the viewer can phone the member. `data` is empty where the server offers no call. */
export function useVirtualPhone() {
  const { data } = useFetchBasic()
  const id = data?.card?.id
  return useSWR(isReachable(data) && id ? ['virtual_phone', id] : null, ([, id]) => askVirtualPhone(id))
}
