import { DeviceEventEmitter } from 'react-native'
import { BroadcastEvent_ToWebview } from '@/core/events/eventNames'
import { attemptCall } from '@/core/host/guardHost'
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
  const taken = attemptCall(KeltoNative.send_broadcast, [name, text])
  if (name !== toAllPages) return
  // What the member did has happened: the script's own pages learn of it without the host too.
  const tellPages = () => DeviceEventEmitter.emit(BroadcastEvent_ToWebview, { data: text })
  Promise.resolve(taken).then(isTaken => isTaken || setTimeout(tellPages))
}
