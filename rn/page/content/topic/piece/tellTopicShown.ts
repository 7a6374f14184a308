import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { currentPage } from '@/core/page/currentPage'

/** Tells the server that the member has a topic before them. */
export function tellTopicShown(topic_id?: number | string) {
  const message = { uid: currentPage.auth_info.u ?? '', topic_id, event_type: 'show', ts: Date.now() }
  KeltoNative.sendToLongConnection?.('/content/globaltopic', toJson(message))
}
