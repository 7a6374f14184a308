import { useState } from 'react'
import { medalChanged } from '@/core/events/medalChanged'
import { useBroadcast } from '@/core/events/useBroadcast'
import type { MedalItem } from '@/core/member/medalItem'
import { forMember } from '@/core/storage/runMemory'

/** What the member wears since the last change: records that came before know another one. */
const worn = forMember((): { latest?: { medal?: MedalItem } } => ({}))

export function noteMedal(medal?: MedalItem) {
  if (medal?.status === 3) worn().latest = { medal }
  if (medal?.status === 4) worn().latest = {}
  return worn().latest
}

/** The medal beside the member's own name. It follows what is put on or taken off. */
export function useOwnMedal<Medal>(given: Medal) {
  const [latest, setLatest] = useState(worn().latest)
  useBroadcast(medalChanged, ({ medal }) => setLatest(noteMedal(medal)))
  return latest ? latest.medal : given
}
