import { changeRecord } from '@/core/store/sharedRecord'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { getPhoneStates } from '@/page/recruit/virtualPhone/phoneStates'
import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'
import { hearVirtualPhoneBtn } from '@/page/recruit/virtualPhone/virtualPhoneChanged'

/** Finds out how the people of a page can be phoned, in one request. Their cards then offer a call. */
export async function addPhoneStates(talents: readonly TalentItem[]) {
  if (talents.length === 0) return
  // Whoever is phoned meanwhile has a newer state than the answer knows.
  const newer = new Map<string, VirtualPhoneStatus>()
  const stop = hearVirtualPhoneBtn((uid, status) => newer.set(String(uid), status))
  const states = await getPhoneStates(talents.map(({ uid }) => uid)).finally(stop)
  for (const talent of talents) {
    const uid = String(talent.uid)
    const known = states.get(uid)
    if (known) changeRecord(talent, () => (talent.virtualPhonebtnStatus = { ...known, ...newer.get(uid) }))
  }
}
