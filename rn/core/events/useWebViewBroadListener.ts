import { useEffect, useState } from 'react'
import { hearBroadcasts } from '@/core/events/hearBroadcasts'

type Handlers = Record<string, (message: Readonly<Record<string, unknown>>) => void>

/** Hears broadcasts by a handler for each action: those of the first drawing. They get the message as it was sent. */
export function useWebViewBroadListener(handlers: Handlers) {
  const [first] = useState(handlers)
  useEffect(
    () =>
      hearBroadcasts((_message, sent) => {
        const { action } = sent
        if (typeof action === 'string' && Object.hasOwn(first, action)) first[action]?.(sent)
      }),
    [first],
  )
}
