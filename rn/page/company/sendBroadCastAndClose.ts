import { BroadcastChannelNative, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import { toJson } from '@/core/host/Json'
import { goBack } from '@/core/navigation/goBack'

interface Chosen {
  /** The company. */
  item: object
  react_id: string
}

/** Hands the company that the member mentions to the editor that has asked for it, and closes the page. */
export function sendBroadCastAndClose({ item, react_id }: Chosen) {
  sendBroadcastAtChannel(BroadcastChannelNative, 'company_at_selected', toJson(item))
  goBack(react_id)
}
