import type { Json } from '@/core/host/Json'

export interface BroadcastMethods {
  send_broadcast: (name: string, message: Json<unknown>) => void
  sendBroadcastAtChannel: (channel: number, name: string, payload: unknown) => void
  subscribeLongConnection: (topic: string) => void
  unsubscribeLongConnection: (topic: string) => void
}
