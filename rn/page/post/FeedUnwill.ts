import { toJson } from '@/core/host/Json'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { kel_post } from '@/core/request/kel_get'
import { mergePings } from '@/core/tracking/pingUrls'
import { feedUnwilled } from '@/page/post/actions/feedBroadcasts'
import type { Fid } from '@/page/post/actions/feedNews'
import { broadcastFeedRemoved } from '@/page/post/actions/scriptEvents'
import { adPing } from '@/page/post/ad/adPing'
import { sendUnwillPannelBroadcast } from '@/page/post/sendUnwillPannelBroadcast'
import { adReason } from '@/page/record/ad/Style1Ad'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { authorsOf } from '@/page/record/feed/removedPosts'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

export const unwillThanks = '感谢反馈，将减少推荐类似内容'

/** The codes of the entries are the server's own: what one says is what has to happen. */
const isAboutAuthor = ({ text = '' }: UnwillEntry) => /^不看.+的动态$/.test(text)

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

  /**
   * The post leaves every list at once; with the entry that is about its author, all of theirs once the server has agreed.
   * A refusal is told wherever the member is by then: who believes to have hidden somebody must not be mistaken.
   */
  async clickUnwillItem({ fid, unwill, toast: thanks, author }: Choice & { fid: Fid; author?: Fid }) {
    sendUnwillPannelBroadcast({ fid })
    try {
      await kel_post('feed/v5/unwill', { fid, reason: toJson([unwill]) }, undefined, { outlivesPage: true })
    } catch (error) {
      toast_error_handler(error)
      return
    }
    if (author !== undefined && isAboutAuthor(unwill)) feedUnwilled.send({ uid: author })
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
      const author = authorsOf(feed).find(Boolean)
      FeedUnwill.clickUnwillItem({ fid, unwill: ad ? adReason(unwill, ad) : unwill, toast: thanks, author })
      return
    }
    broadcastFeedRemoved(feed)
    toast(thanks || unwillThanks)
  },
}
