import { useEffect } from 'react'
import type { Broadcast } from '@/core/events/broadcastOf'
import { useEffectEvent } from '@/core/util/useEffectEvent'

/** Hears a broadcast while the component is mounted. */
export function useBroadcast<Data>({ hear }: Pick<Broadcast<Data>, 'hear'>, handler: (data: Data) => void) {
  const hearLatest = useEffectEvent(handler)
  useEffect(() => hear(data => hearLatest(data)), [hear])
}
