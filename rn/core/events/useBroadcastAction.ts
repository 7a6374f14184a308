import { useEffect } from 'react'
import { type BroadcastMessage, hearBroadcasts } from '@/core/events/hearBroadcasts'
import { useEffectEvent } from '@/core/util/useEffectEvent'

/** Hears the broadcasts of one action while the component is mounted. */
export function useBroadcastAction<Data = Record<string, unknown>>(
  action: string,
  handler: (message: BroadcastMessage<Data>) => void,
) {
  const hear = useEffectEvent((message: BroadcastMessage) => {
    if (message.action === action) handler(message as BroadcastMessage<Data>)
  })
  useEffect(() => hearBroadcasts(message => hear(message)), [])
}
