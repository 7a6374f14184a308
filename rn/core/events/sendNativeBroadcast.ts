import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'

/** The host takes records as their JSON text. */
export const asText = <T>(value: T) =>
  (typeof value === 'object' ? toJson(value) : value) as T extends object ? string : T

/** By the name "broadcast_to_webview" the message reaches every open page, web pages included. */
export const sendNativeBroadcast = (name: string, message: object | string) =>
  KeltoNative.send_broadcast?.(name, asText(message))
