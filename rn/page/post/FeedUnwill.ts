import { toJson } from '@/core/host/Json'
import { toast } from '@/core/message/toast'
import { kel_post } from '@/core/request/kel_get'
import { mergePings } from '@/core/tracking/pingUrls'
import type { Fid } from '@/page/post/actions/feedNews'
import { broadcastFeedRemoved } from '@/page/post/actions/scriptEvents'
import { adPing } from '@/page/post/ad/adPing'
import { sendUnwillPannelBroadcast } from '@/page/post/sendUnwillPannelBroadcast'
import { adReason } from '@/page/record/ad/Style1Ad'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

/** Tells the server why the member does not want to see a post. Nobody waits for it: the post is gone already. */
export const sendUnwill = (fid: Fid, unwill: UnwillEntry) => {
  kel_post('feed/v5/unwill', { fid, reason: toJson([unwill]) }).catch(() => {})
}

export const unwillThanks = '感谢反馈，将减少推荐类似内容'

interface Choice {
  unwill: UnwillEntry
  toast?: string
}

/** What a member does not want to see. */
export const FeedUnwill = {
  getUnwillsData(feed?: FeedItem) {
    const { unwill_v2, unwill_click_ping, unwill_click_pings } = feed?.common ?? {}
    return { unwill_v2, click_pings: mergePings(unwill_click_ping, unwill_click_pings) }
  },

  canShowUnwill: (feed?: FeedItem) => Boolean(feed?.common?.unwill_v2?.items?.length),

  /** The post leaves every list at once. */
  clickUnwillItem({ fid, unwill, toast: thanks }: Choice & { fid: Fid }) {
    sendUnwill(fid, unwill)
    sendUnwillPannelBroadcast({ fid })
    toast(thanks || unwillThanks)
  },

  /**
   * The same for an item. Some lists draw an ad as a post: its makers learn of the choice too. It may have no id, by which
   * the server and other pages would know it.
   */
  dropItem({ feed, unwill, toast: thanks }: Choice & { feed: FeedItem }) {
    const ad = (feed.style1 ?? feed.style46)?.ad_card
    for (const url of ad?.close_pings ?? []) adPing({ url, expire_time: ad?.expire_time })

    const fid = feed.id ?? feed.hash
    if (fid !== undefined) {
      FeedUnwill.clickUnwillItem({ fid, unwill: ad ? adReason(unwill, ad) : unwill, toast: thanks })
      return
    }
    broadcastFeedRemoved(feed)
    toast(thanks || unwillThanks)
  },
}
