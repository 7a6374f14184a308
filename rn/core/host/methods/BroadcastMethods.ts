import type { Json } from '@/core/host/Json'

export interface BroadcastMethods {
  send_broadcast: (name: string, message: Json<unknown> | { callback: unknown }) => void
  sendBroadcastAtChannel: (channel: number, name: string, payload: unknown) => void
  /** The connection by which the network tells what happens under a topic, such as "/content/globaltopic". */
  subscribeLongConnection: (topic: string) => void
  unsubscribeLongConnection: (topic: string) => void
  sendToLongConnection: (topic: string, message: Json<object>) => void
}
