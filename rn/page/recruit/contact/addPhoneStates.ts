import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { currentPage } from '@/core/page/currentPage'
import { err_to_msg } from '@/core/request/RequestError'
import { changeRecord } from '@/core/store/sharedRecord'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'
import { readPhoneStates } from '@/page/recruit/virtualPhone/phoneStates'
import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'
import { hearVirtualPhoneBtn } from '@/page/recruit/virtualPhone/virtualPhoneChanged'

const failed = '网络错误，请重试'

interface Options {
  tellsRefusal?: boolean
  /** Of the workbench. */
  dataVersion?: number
}

async function askForStates(uids: readonly TalentItem['uid'][], { tellsRefusal = true, dataVersion = 4 }: Options) {
  const params = { uid: currentPage.auth_info.u, data_version: `${dataVersion}.0`, to_uids: uids.join(',') }
  try {
    const reply = await workbenchGet<{ data?: unknown }>('sdk/jobs/virtual_phone/btn_status', params)
    // It may be accepted, and say all the same that it has failed.
    if (reply.result === 'ok' && !reply.error_msg) return readPhoneStates(reply.data)
    toast(err_to_msg(reply, failed))
  } catch (error) {
    if (tellsRefusal) toast_error_handler(error, failed)
  }
  return readPhoneStates()
}

/**
 * Finds out how the people of a page can be phoned, in one request. Their cards then offer a call. Without `tellsRefusal`
 * a request that fails is not spoken of.
 */
export async function addPhoneStates(talents: readonly TalentItem[], options: Options = {}) {
  if (talents.length === 0) return
  // Whoever is phoned meanwhile has a newer state than the answer knows.
  const newer = new Map<string, VirtualPhoneStatus>()
  const stop = hearVirtualPhoneBtn((uid, status) => newer.set(String(uid), status))
  const states = await askForStates(
    talents.map(({ uid }) => uid),
    options,
  ).finally(stop)
  for (const talent of talents) {
    const uid = String(talent.uid)
    const known = states.get(uid)
    if (known) changeRecord(talent, () => (talent.virtualPhonebtnStatus = { ...known, ...newer.get(uid) }))
  }
}
