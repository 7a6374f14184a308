import { asText } from '@/core/events/sendNativeBroadcast'
import { KeltoNative } from '@/core/host/KeltoNative'
import { withoutCredentials } from '@/core/request/withoutCredentials'

// Bits of the mask that says who hears an event.
export const BroadcastChannelNative = 1
export const BroadcastChannelRN = 2
export const BroadcastChannelH5 = 4

export const BroadcastChannel = { Native: BroadcastChannelNative, RN: BroadcastChannelRN }

/** Raises an event of this name where the mask says. It may name web pages: no secret goes along. */
export const sendBroadcastAtChannel = (channel: number, name: string, payload: object | string) =>
  KeltoNative.sendBroadcastAtChannel?.(channel, name, asText(withoutCredentials(payload)))
