import type { BroadcastMethods } from '@/core/host/methods/BroadcastMethods'
import type { HostParts } from '../HostParts'

/** The bit of the channel mask that stands for the app's own pages. */
const appPages = 2

export const broadcastMethods = ({ emit }: HostParts): BroadcastMethods => ({
  send_broadcast(name, message) {
    if (name === 'broadcast_to_webview') emit('action.to.webview', { data: message })
  },
  sendBroadcastAtChannel(channel, name, payload) {
    if (channel & appPages) emit(name, { data: typeof payload === 'string' ? payload : JSON.stringify(payload) })
  },
  // Nothing is pushed here: what happens in the sample world happens in this phone.
  subscribeLongConnection() {},
  unsubscribeLongConnection() {},
  sendToLongConnection() {},
})
