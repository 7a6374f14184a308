/*
 * Decides what the share panel of an anonymous post offers and carries out what the member picks.
 * Two rows are built, one of channels and one of functions, both cut down for posts that vanish.
 * One operation id is made for each panel and travels through its ping links and the picked item
 * into the shared link. A pick then either fetches the share texts and goes to a channel or the
 * clipboard, or is passed to GossipActions.
 */
import { KeltoNative } from '@/core/host/KeltoNative'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import type { PageContextValue } from '@/core/page/PageContext'
import { type Channel, Channels } from '@/core/share/ShareConfig'
import { changeRecord } from '@/core/store/sharedRecord'
import { GossipActions } from '@/page/content/gossip/actions/GossipActions'
import { gossipShareLink } from '@/page/content/gossip/actions/gossipShareInfo'
import { GossipShareToChannel, isShared } from '@/page/content/gossip/actions/shareToHost'
import { fetchShareTexts, type GossipShareTexts } from '@/page/content/gossip/api/gossipRequests'
import { getLimitedVisibleShareIcons } from '@/page/content/gossip/share/getLimitedVisibleShareIcons'
import { customAlphabet } from '@/page/post/actions/customAlphabet'
import type { PanelChannel, PanelEntry } from '@/page/post/actions/panelEntries'
import { cannotShare } from '@/page/post/actions/shareInfo'
import {
  GetGossipPanelData,
  type GossipDeleteVote,
  type GossipPanelData,
  getPicShareData,
  pingsOf,
  type ReferendumChannel,
  referendumType,
} from '@/page/post/share/gossipPanelData'
import type { Gossip } from '@/page/record/gossip/Gossip'

export interface GossipPanel {
  gossip: Gossip
  /**
   * Shown when `multifunction` is set as well; neither is enough alone.
   */
  referendumGossip?: GossipDeleteVote
  /** "comment" when a comment is shared, "company_circle", or any other. */
  page?: string
  /** The panel has room for more than sharing. */
  multifunction?: boolean | number
  /**
   * Extra fields for the ping links. An `operation_id` among them is overwritten by that of the
   * panel.
   */
  pingParam?: object
  canShareImg?: boolean | number
}

interface GossipPanelChoice {
  item: Partial<PanelEntry>
  /** "share" for the row of channels. */
  type?: string
  /** The post, or the item of a feed that shows it. */
  gossip: Gossip & { style35?: Gossip }
  context: PageContextValue
  /**
   * Reaches the channel when sharing; a task does not get it.
   */
  extra_param?: object
}

/** Outside of the app. */
const outside = [
  Channels.WeiXinFriend,
  Channels.WeiXinCircle,
  Channels.CompanyWeiXin,
  Channels.AliDingDing,
  Channels.ZiJieLark,
  Channels.SinaWeiBo,
]

/** The share panel of an anonymous post: what it offers, and what each choice does. */
export const GossipShareBoard = {
  getShareData(panel: GossipPanel): GossipPanelData {
    const { gossip, referendumGossip, multifunction, pingParam } = panel
    const operation_id = customAlphabet(String(gossip.id), 12)
    // `click` is kept apart because the entries build their own links from it, adding their
    // action, while the other pings go into the answer as they are.
    const { click, ...pings } = pingsOf({ ...pingParam, operation_id })
    const functions: (PanelChannel | ReferendumChannel)[] = allowedFor(gossip, functionRow(panel))
    // Added after the limit, so neither a clarified nor a vanishing post loses its vote.
    // allowedFor answers a new array, so the push changes nothing that is shared.
    if (multifunction && referendumGossip) functions.push({ ...referendumGossip, type: referendumType })
    return {
      ...pings,
      share_options: GetGossipPanelData(allowedFor(gossip, shareRow(panel)), click, operation_id),
      function_options: GetGossipPanelData(functions, click, operation_id),
    }
  },

  getPicShareData,

  onHandlePressItem({ item, type, gossip, context, extra_param }: GossipPanelChoice) {
    // Works on the inner post where a feed item wraps one, so that ids and counts are those of the
    // post.
    const choice = { item, gossip: gossip.style35 ?? gossip, context }
    // Copying a link stands in the row of functions, yet it needs the fetched address just as a
    // channel does, so it takes the way of sharing.
    if (type === 'share' || item.share_channel === Channels.CopyLink) {
      GossipShareBoard.onHandleShare({ ...choice, extra_param })
    } else GossipShareBoard.onHandleTask(choice)
  },

  async onHandleShare({ item, gossip, context, extra_param }: GossipPanelChoice) {
    const { share_channel = 0, operation_id } = item
    const { id: gid, egid } = gossip
    let texts: GossipShareTexts
    try {
      texts = await showProgressWhenSlow(fetchShareTexts({ share_channel, gid, egid }))
    } catch {
      // Without texts there is no link: nothing is copied, no channel opens and the count of
      // shares stays.
      return
    }
    const { url, desc: share_content, title: share_title } = texts
    const share_url = gossipShareLink(url, { gid, egid, share_channel, operation_id })
    if (share_channel === Channels.CopyLink) {
      KeltoNative.copy_text?.(share_url)
      // Copying ends here and does not raise `spreads`.
      return
    }
    // The card is a copy with the share fields added, so the post that the lists show does not
    // take them on.
    GossipShareToChannel({
      react_id: context.react_id,
      share_channel,
      gossip_card: { ...gossip, share_url, share_content, share_title } as Gossip,
      extra_param,
      // No answer means that the channel could not be used, and the member is told. An answer that
      // isShared does not accept changes nothing and says nothing.
      share_callback(answer) {
        if (!answer) toast(cannotShare)
        else if (isShared(answer)) {
          // Raises the count on the post itself, inside changeRecord: 4 becomes 5, and a missing
          // count becomes 1. The broadcast comes after it so that it carries the new number.
          changeRecord(gossip, () => (gossip.spreads = (gossip.spreads ?? 0) + 1))
          GossipActions.sendGossipFeedActionChangedBroadcast({ data: gossip })
        }
      },
    })
  },

  onHandleTask: ({ item, gossip, context }: GossipPanelChoice) =>
    GossipActions.handleClickFunctionItem({ item, gossip_card: gossip, context }),

  GetGossipPanelData,
  GossipShareToChannel,
}

/** A post that can be seen for a short time only does not go everywhere. */
const allowedFor = (gossip: Gossip, channels: Channel[]) =>
  getLimitedVisibleShareIcons(gossip, [channels.map(id => ({ id }))]).flatMap(row => row.map(({ id }) => id))

/**
 * The checks go from strict to loose: a clarified post has no channels even in a company circle,
 * and a company circle has none of the app's own. A comment is never offered to circles, whatever
 * its post allows.
 */
function shareRow({ gossip, page }: GossipPanel) {
  if (gossip.is_company_clar) return []
  if (page === 'company_circle') return outside
  const inCircles = page !== 'comment' && gossip.can_share_to_circles
  return [
    ...outside,
    Channels.QQ,
    ...(inCircles ? [Channels.KeltoCompanyCircle] : []),
    Channels.KeltoFeed,
    Channels.KeltoFriend,
  ]
}

/**
 * A picture puts its entry before the link. For a vanishing post allowedFor takes that entry out
 * again.
 */
function functionRow({ gossip, page, canShareImg }: GossipPanel) {
  if (gossip.is_company_clar || page === 'comment') return []
  return canShareImg ? [Channels.ShareImg, Channels.CopyLink] : [Channels.CopyLink]
}
