import type { ImageSourcePropType } from 'react-native'
import { getResourceUri } from '@/core/share/getResourceUri'
import { type Channel, Channels, getShareChannelData } from '@/core/share/ShareConfig'
import Collection from '@/resource/share/Collection.png'
import Complain from '@/resource/share/Complain.png'
import Delete from '@/resource/share/Delete.png'
import KeltoInternCircle from '@/resource/share/KeltoInternCircle.png'

/** One option of the share panel. */
export interface PanelEntry {
  text: string
  icon: string
  share_channel: Channel
  /** The entry undoes what it names, such as taking a post out of the collection. */
  anti?: boolean | number
  /** What stands there then. */
  anti_text?: string
  click_pings?: string[]
  /** The same for a channel: whoever shares the content sends them. */
  share_pings?: string[]
  operation_id?: number | string
}

/** A channel, or the entry for collecting with what it would do. */
export type PanelChannel = Channel | { type: Channel; anti?: boolean | number }

/** Those that no other panel offers. */
const ownEntries: Partial<Record<Channel, { text: string; picture: ImageSourcePropType; anti_text?: string }>> = {
  [Channels.KeltoInternCircle]: { text: '实习圈', picture: KeltoInternCircle },
  [Channels.Collection]: { text: '收藏', picture: Collection, anti_text: '移除收藏' },
  [Channels.Complain]: { text: '举报', picture: Complain },
  [Channels.Delete]: { text: '删除', picture: Delete },
}

/** The panel's entry for a channel, or nothing for one that it does not know. */
export function GetBaseChannelData(channel: PanelChannel): PanelEntry | undefined {
  const { type: share_channel, anti } = typeof channel === 'object' ? channel : { type: channel, anti: undefined }
  const own = ownEntries[share_channel]
  const { text, icon } = own
    ? { text: own.text, icon: getResourceUri({ url: own.picture }) }
    : getShareChannelData(share_channel)
  if (text === undefined || icon === undefined) return undefined
  const entry = { text, icon, share_channel }
  return anti === undefined ? entry : { ...entry, anti, anti_text: own?.anti_text }
}
