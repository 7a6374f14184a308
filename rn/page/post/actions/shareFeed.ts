import { showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { kel_get } from '@/core/request/kel_get'
import { type Channel, Channels } from '@/core/share/ShareConfig'
import { shareToChannel } from '@/core/share/shareToChannel'
import { trackEvent } from '@/core/tracking/trackEvent'
import { broadcastFeedActionChanged, type Fid } from '@/page/post/actions/feedNews'
import { publishFields } from '@/page/post/actions/publishFields'
import { cannotShare, getShareInfo, tellCannotShare } from '@/page/post/actions/shareInfo'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Asked {
  channel: number
  fid: Fid
  efid?: string
  operation_id?: number | string
  fr?: string
}

/** The share info of one channel, or nothing after a failure, which is shown. */
export const getShareData = ({ channel, fid, efid, operation_id, fr }: Asked) =>
  getShareInfo(fid, { share_channel: channel, share_type: 'feed', fid, efid, operation_id, fr }).catch(tellCannotShare)

interface Share {
  react_id: string
  channel: Channel
  id: Fid
  efid?: string
  operation_id?: number | string
  feed: FeedItem
  imgs?: unknown
  /** Gets what the host says of it. */
  shareFinish?: (shared: unknown) => void
}

/** Shares a post into one channel, and counts it. */
export async function shareFeed({ react_id, channel, id, efid, operation_id, feed, imgs, shareFinish }: Share) {
  const info = await showProgressWhenSlow(getShareData({ channel, fid: id, efid, operation_id }))
  if (!info) return
  if (info.can_share !== 1 || !info.card_url) {
    toast(info.tip || cannotShare)
    return
  }

  // Nobody tells whether a copied link is used.
  const isCopy = channel === Channels.CopyLink
  if (isCopy) addShareCount({ feed })
  const isForInterns = channel === Channels.KeltoInternCircle
  // The host knows both kinds of circle by one number.
  const hostChannel = isForInterns ? Channels.KeltoCompanyCircle : channel
  shareToChannel(
    react_id,
    info,
    hostChannel,
    shared => {
      if (!shared) {
        toast(cannotShare)
        return
      }
      if (!isCopy) addShareCount({ feed })
      if (isForInterns) trackEvent('combo_circle_publish_succeed', { ...internPost, fid: id })
      shareFinish?.(shared)
    },
    publishFields(info, imgs),
  )
}

const internPost = {
  combo_circle_id: '10000',
  page_config: 'tab_page',
  label: '99999995',
  column: 'default',
  is_share: 1,
}

/** A share took place: the server and every open page count it. */
export function addShareCount({ feed: { id, common } }: { feed: FeedItem }) {
  if (id === undefined) return
  kel_get('feed/v6/share_feed_incr', { fid: id }).catch(() => {})
  // A panel that was opened with the id alone knows no counts, and pages would take over its zeros.
  if (!common?.action_bar) return
  const { share_cnt = 0, comment_cnt = 0, like_cnt = 0, liked = 0 } = common.action_bar
  broadcastFeedActionChanged({ fid: id, share_cnt: share_cnt + 1, comment_cnt, like_cnt, liked })
}
