import { getVirtualBtnStatus } from '@/page/recruit/virtualPhone/requests'
import { type VirtualPhoneStatus, virtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'
import { onVirtualPhoneBtn } from '@/page/recruit/virtualPhone/virtualPhoneChanged'

type Id = number | string

/** How several talents can be phoned, by their ids. Ask once for a page of people. */
export async function getPhoneStates(uids: readonly Id[]): Promise<ReadonlyMap<string, VirtualPhoneStatus>> {
  const { data } = await getVirtualBtnStatus({ data_version: '4.0', to_uids: uids.join(',') })
  const entries = Array.isArray(data) ? data.flatMap(entry => Object.entries(Object(entry))) : []
  return new Map(
    entries.flatMap(([uid, value]) => {
      const status = virtualPhoneStatus(value)
      return status ? [[uid, status]] : []
    }),
  )
}

/** Asks how a talent can be phoned by now, and tells all open pages: a coupon was spent, or nobody knows whether it was. */
export async function tellPhoneState(uid: Id) {
  const status = (await getPhoneStates([uid])).get(String(uid))
  if (status) onVirtualPhoneBtn(uid, status)
}
