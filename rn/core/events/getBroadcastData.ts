import { readRecord } from '@/core/events/formatData'

/** What a broadcast carries, if it has this action and, when one is given, this tag. */
export function getBroadcastData(event: { data?: unknown }, tag?: string, action = 'broadcast_to_content') {
  const message = readRecord(event.data)
  if (message.action !== action) return undefined

  const data = readRecord(message.data)
  return !tag || data.tag === tag ? data : undefined
}
