import { showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { Channels } from '@/core/share/ShareConfig'
import { trackEvent } from '@/core/tracking/trackEvent'
import { getGossipShareInfo } from '@/page/content/gossip/actions/gossipShareInfo'
import { countShare, GossipShareToChannel, isShared, type OnShared } from '@/page/content/gossip/actions/shareToHost'
import { publishFields } from '@/page/post/actions/publishFields'
import { cannotShare } from '@/page/post/actions/shareInfo'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'

interface Share {
  react_id: string
  channel: number
  gossip: Gossip
  operation_id?: GossipId
  /** The page from which it is shared closes. */
  closeSelf?: boolean
  shareFinish?: OnShared
  imgs?: unknown
}

/** Shares a post into one channel, or as a post of a circle, and counts it. */
export async function shareGossip({ react_id, channel, gossip, operation_id, closeSelf = false, ...share }: Share) {
  const { id, egid } = gossip
  const info = await showProgressWhenSlow(getGossipShareInfo({ channel, operation_id, id, egid }))
  const done: OnShared = shared => {
    if (!shared) {
      toast(cannotShare)
      return
    }
    if (isShared(shared)) countShare(gossip)
    if (channel === Channels.KeltoInternCircle) trackEvent('combo_circle_publish_succeed', { ...internPost, gid: id })
    share.shareFinish?.(shared)
  }
  const card = { ...gossip, ...info, closeSelf: closeSelf ? 1 : 0 }
  shareGossipToChannel(react_id, card, channel, done, publishFields(info ?? {}, share.imgs))
}

const internPost = {
  combo_circle_id: '10000',
  page_config: 'tab_page',
  label: '99999995',
  column: 'default',
  is_share: 1,
}

/** Hands a post to the host. Without a link or a card to share, nothing happens and nobody is called back. */
export function shareGossipToChannel(
  react_id: string | undefined,
  gossip_card: Gossip,
  channel: number,
  share_callback?: OnShared,
  extra_param: object = {},
) {
  if (!gossip_card.content_config && !gossip_card.share_url) return
  // The host knows both kinds of circle by one number.
  const share_channel = channel === Channels.KeltoInternCircle ? Channels.KeltoCompanyCircle : channel
  GossipShareToChannel({ react_id, share_channel, gossip_card, share_callback, extra_param })
}
