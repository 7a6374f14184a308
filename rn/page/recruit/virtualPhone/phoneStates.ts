import { currentPage } from '@/core/page/currentPage'
import { getVirtualBtnStatus } from '@/page/recruit/virtualPhone/requests'
import { type VirtualPhoneStatus, virtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'
import { onVirtualPhoneBtn } from '@/page/recruit/virtualPhone/virtualPhoneChanged'

type Id = number | string

/** How talents can be phoned, by their ids, as the server tells it. */
export function readPhoneStates(data?: unknown): ReadonlyMap<string, VirtualPhoneStatus> {
  const entries = Array.isArray(data) ? data.flatMap(entry => Object.entries(Object(entry))) : []
  return new Map(
    entries.flatMap(([uid, value]) => {
      const status = virtualPhoneStatus(value)
      return status ? [[uid, status]] : []
    }),
  )
}

/** Asks for them, by the version of the recruiter's workbench. Without an answer nothing is known. */
export async function getPhoneStates(uids: readonly Id[], dataVersion = 4) {
  const params = { uid: currentPage.auth_info.u, data_version: `${dataVersion}.0`, to_uids: uids.join(',') }
  return readPhoneStates((await getVirtualBtnStatus(params)).data)
}

/** Asks how a talent can be phoned by now, and tells all open pages: a coupon was spent, or nobody knows whether it was. */
export async function tellPhoneState(uid: Id) {
  const status = (await getPhoneStates([uid])).get(String(uid))
  if (status) onVirtualPhoneBtn(uid, status)
}
