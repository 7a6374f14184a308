import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { withoutCredentials } from '@/core/request/withoutCredentials'
import type { Channel } from '@/core/share/ShareConfig'
import { trackEvent } from '@/core/tracking/trackEvent'
import { ContentShareHelper } from '@/page/post/actions/contentShare'
import type { Fid } from '@/page/post/actions/feedNews'
import { shareFeed } from '@/page/post/actions/shareFeed'
import { cannotShare } from '@/page/post/actions/shareInfo'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** Whoever shares. */
interface Page {
  react_id: string
}

interface SheetOpening {
  operation_id: number
  id?: Fid
  /** 1 for a post. */
  category: number
}

export const FEED_SHARE_PANEL_SHOW = 'feed_share_panel_show'

/** The host's share sheet of an item opens. */
export const feedSharePanelPing = (opening: SheetOpening) => trackEvent(FEED_SHARE_PANEL_SHOW, opening)

interface SheetShare {
  context: Page
  /** The words of the channels, in their order. */
  channels: readonly string[]
  /** Stands above them. */
  pannelText: string
  shareType: number
  shareInfo: { id?: Fid; feed: FeedItem }
  operation_id: number
  shareConfig: object
  shareFinishCallback: (shared: unknown) => void
}

/** Lets the member choose a channel in the host's own sheet. */
export const shareUsePannel = ({ context, pannelText, shareInfo, shareConfig, ...sheet }: SheetShare) =>
  KeltoNative.newShare?.(
    context.react_id,
    1,
    withoutCredentials(
      toJson({
        ...shareConfig,
        title: pannelText,
        desc: shareInfo.feed.style1?.text,
        id: shareInfo.id,
        channels: sheet.channels,
        share_type: sheet.shareType,
        operation_id: sheet.operation_id,
      }),
    ),
    sheet.shareFinishCallback,
  )

interface ChannelShare {
  shareInfo: { context: Page; share_channel: Channel; id: Fid; feed?: FeedItem }
  /** 1 for a post. */
  shareType: number
  /** The choice was made in a panel of ours. */
  rnPanel?: boolean
  operation_id?: number | string
  shareFinishCallback?: (shared: unknown) => void
}

/** Shares an item into the channel that was chosen in a panel. With the post itself, the share is counted. */
export function shareChannel({ shareInfo, operation_id, shareFinishCallback }: ChannelShare) {
  const { context, share_channel, id, feed } = shareInfo
  if (!feed)
    return ContentShareHelper.ContentShare({
      id,
      context,
      share_channel,
      operation_id,
      share_callback(shared) {
        if (!shared) toast(cannotShare)
        shareFinishCallback?.(shared)
      },
    })
  const { react_id } = context
  return shareFeed({ react_id, channel: share_channel, id, feed, operation_id, shareFinish: shareFinishCallback })
}
