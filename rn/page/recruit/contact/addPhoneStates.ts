import { changeRecord } from '@/core/store/sharedRecord'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { getPhoneStates } from '@/page/recruit/virtualPhone/phoneStates'

/** Finds out how the people of a page can be phoned, in one request. Their cards then offer a call. */
export async function addPhoneStates(talents: readonly TalentItem[]) {
  if (talents.length === 0) return
  const states = await getPhoneStates(talents.map(({ uid }) => uid))
  for (const talent of talents) {
    const virtualPhonebtnStatus = states.get(String(talent.uid))
    if (virtualPhonebtnStatus) changeRecord(talent, () => Object.assign(talent, { virtualPhonebtnStatus }))
  }
}
