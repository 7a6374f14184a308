import { DeviceEventEmitter } from 'react-native'
import { BroadcastEvent_ToWebview } from '@/core/events/eventNames'
import { hostDid } from '@/core/host/hostDid'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { withoutCredentials } from '@/core/request/withoutCredentials'

/** The host takes records as their JSON text. */
export const asText = <T>(value: T) =>
  (typeof value === 'object' ? toJson(value) : value) as T extends object ? string : T

const toAllPages = 'broadcast_to_webview'

/** By the name "broadcast_to_webview" the message reaches every open page, web pages included: no secret goes along. */
export function sendNativeBroadcast(name: string, message: object | string) {
  const text = asText(withoutCredentials(message))
  if (hostDid(KeltoNative.send_broadcast, name, text) || name !== toAllPages) return
  // What the member did has happened: the script's own pages learn of it without the host too.
  setTimeout(() => DeviceEventEmitter.emit(BroadcastEvent_ToWebview, { data: text }))
}
