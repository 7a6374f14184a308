import { readJson } from '@/core/host/Json'
import type { BroadcastMethods } from '@/core/host/methods/BroadcastMethods'
import type { HostParts } from '../HostParts'
import { openTarget } from '../openTarget'

/** The bits of the channel mask that stand for the native application and for the app's own pages. */
const native = 1
const appPages = 2

/** On iOS the career step of the sign-up names the page to follow. */
const careerDone = 'Notification_RegisterV7_Basic_Done'

/** Players tell the host alone how far they are. It tells the others. */
const videoTime = 'feed_video_play_time_changed'

export const broadcastMethods = (host: HostParts): BroadcastMethods => {
  const { emit, refresh, search, nativeSearch, jobTab, badges } = host
  return {
    send_broadcast(name, message) {
      if (name === careerDone) openTarget(host, readJson(String(message), { nextPage: '' }).nextPage)
      if (name === 'update_opportunity_badge') return badges.clearFriends()
      // By any other name it reaches the pages as an action of that name.
      if (name !== 'broadcast_to_webview')
        return emit('action.to.webview', { data: JSON.stringify({ action: name, data: message }) })
      badges.hear(readJson<{ action?: string }>(String(message), {}).action)
      emit('action.to.webview', { data: message })
    },
    sendBroadcastAtChannel(channel, name, payload) {
      if (channel & native) {
        refresh.hear(name, payload)
        search.hear(name, payload)
        nativeSearch.hear(name, payload)
        jobTab.hear(name, payload)
      }
      if (channel & appPages || name === videoTime)
        emit(name, { data: typeof payload === 'string' ? payload : JSON.stringify(payload) })
    },
    // Nothing is pushed here: what happens in the sample world happens in this phone.
    subscribeLongConnection() {},
    unsubscribeLongConnection() {},
    sendToLongConnection() {},
  }
}
