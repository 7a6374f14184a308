import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { currentPage } from '@/core/page/currentPage'
import type { PageContextValue } from '@/core/page/PageContext'
import { getResourceUri } from '@/core/share/getResourceUri'
import { Channels } from '@/core/share/ShareConfig'
import { changeRecord } from '@/core/store/sharedRecord'
import { getPingSchema } from '@/core/tracking/pingUrls'
import { gte } from '@/core/version/gte'
import { customAlphabet } from '@/page/content/feed/actions/customAlphabet'
import { GetBaseChannelData, type PanelChannel, type PanelEntry } from '@/page/content/feed/actions/panelEntries'
import { cannotShare } from '@/page/content/feed/actions/shareInfo'
import { GossipActions } from '@/page/content/gossip/actions/GossipActions'
import { gossipShareLink } from '@/page/content/gossip/actions/gossipShareInfo'
import { GossipShareToChannel, isShared } from '@/page/content/gossip/actions/shareToHost'
import { fetchShareTexts, type GossipShareTexts } from '@/page/content/gossip/api/gossipRequests'
import type { Gossip } from '@/page/content/gossip/record/Gossip'
import noReferendum from '@/resource/gossip/noReferendum.png'
import referendum from '@/resource/gossip/referendum.png'

/** Members of a circle may vote a post out of it. */
export interface GossipDeleteVote {
  can_create_gossip_delete_vote?: boolean | number
  /** Why no vote can be called for. */
  can_not_create_gossip_delete_vote_text?: string
  status?: number
}

export interface ReferendumEntry {
  channel: typeof referendumType
  /** 1 when no vote can be called for. */
  anti: number
  text: string
  anti_text: string
  icon: string
  anti_icon: string
  antiToast?: string
}

export type GossipPanelEntry = PanelEntry | ReferendumEntry

const referendumType = 'delete_gossip_vote'

interface ReferendumChannel extends GossipDeleteVote {
  type: typeof referendumType
}

export interface GossipPanelData {
  show_pings: string[]
  cancel_pings: string[]
  share_options: GossipPanelEntry[]
  function_options?: GossipPanelEntry[]
}

export interface GossipPanel {
  gossip: Gossip
  referendumGossip?: GossipDeleteVote
  /** "comment" when a comment is shared, "company_circle", or any other. */
  page?: string
  /** The panel has room for more than sharing. */
  multifunction?: boolean | number
  pingParam?: object
  canShareImg?: boolean | number
}

interface PicturePanel {
  pingParam?: { operation_id?: number | string; [field: string]: unknown }
  showKeltoFeed?: boolean | number
  showKeltoCompanyCircle?: boolean | number
  showKeltoInternCircle?: boolean | number
}

export interface GossipPanelChoice {
  item: Partial<PanelEntry>
  /** "share" for the row of channels. */
  type?: string
  /** The post, or the item of a feed that shows it. */
  gossip: Gossip & { style35?: Gossip }
  context: PageContextValue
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
    const { click, ...pings } = pingsOf({ ...pingParam, operation_id })
    const functions: (PanelChannel | ReferendumChannel)[] = functionRow(panel)
    if (multifunction && referendumGossip) functions.push({ ...referendumGossip, type: referendumType })
    return {
      ...pings,
      share_options: GetGossipPanelData(shareRow(panel), click, operation_id),
      function_options: GetGossipPanelData(functions, click, operation_id),
    }
  },

  /** The same for a picture of a post or a comment. */
  getPicShareData({ pingParam = {}, ...shown }: PicturePanel): GossipPanelData {
    const { click, ...pings } = pingsOf(pingParam)
    return { ...pings, share_options: GetGossipPanelData(pictureRow(shown), click, pingParam.operation_id ?? '') }
  },

  onHandlePressItem({ item, type, gossip, context, extra_param }: GossipPanelChoice) {
    const choice = { item, gossip: gossip.style35 ?? gossip, context }
    if (type === 'share' || item.share_channel === Channels.CopyLink) {
      GossipShareBoard.onHandleShare({ ...choice, extra_param })
    } else GossipShareBoard.onHandleTask(choice)
  },

  async onHandleShare({ item, gossip, context, extra_param }: GossipPanelChoice) {
    const { share_channel = 0, operation_id } = item
    const { id: gid, egid } = gossip
    let texts: GossipShareTexts
    try {
      texts = await fetchShareTexts({ share_channel, gid, egid })
    } catch {
      return
    }
    const { url, desc: share_content, title: share_title } = texts
    const share_url = gossipShareLink(url, { gid, egid, share_channel, operation_id })
    if (share_channel === Channels.CopyLink) {
      KeltoNative.copy_text?.(share_url)
      return
    }
    GossipShareToChannel({
      react_id: context.react_id,
      share_channel,
      gossip_card: { ...gossip, share_url, share_content, share_title } as Gossip,
      extra_param,
      share_callback(answer) {
        if (!answer) toast(cannotShare)
        else if (isShared(answer)) {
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

function pingsOf(fields: object) {
  const click = getPingSchema('gossip_share_board_click', fields)
  return {
    click,
    show_pings: [getPingSchema('gossip_share_board_show', fields)],
    cancel_pings: [`${click}&action=0`],
  }
}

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

function functionRow({ gossip, page, canShareImg }: GossipPanel) {
  if (gossip.is_company_clar || page === 'comment') return []
  return canShareImg ? [Channels.ShareImg, Channels.CopyLink] : [Channels.CopyLink]
}

function pictureRow({ showKeltoFeed, showKeltoCompanyCircle, showKeltoInternCircle }: PicturePanel) {
  const row: PanelChannel[] = [
    Channels.DownloadImg,
    Channels.WeiXinFriend,
    Channels.WeiXinCircle,
    Channels.KeltoFriend,
    Channels.CompanyWeiXin,
    Channels.AliDingDing,
    Channels.ZiJieLark,
    Channels.SinaWeiBo,
    Channels.QQ,
  ]
  if (showKeltoFeed && gte(currentPage.auth_info.version, '6.3.38')) row.splice(3, 0, Channels.KeltoFeed)
  if (showKeltoCompanyCircle) row.splice(5, 0, Channels.KeltoCompanyCircle)
  if (showKeltoInternCircle) row.splice(6, 0, Channels.KeltoInternCircle)
  return row
}

/** The options of one row. Each brings the record of its tap along. */
function GetGossipPanelData(
  channels: readonly (PanelChannel | ReferendumChannel)[],
  click: string,
  operation_id: number | string,
): GossipPanelEntry[] {
  return channels.flatMap(channel => {
    if (typeof channel === 'object' && channel.type === referendumType) return referendumEntry(channel)
    const entry = GetBaseChannelData(channel)
    return entry ? { ...entry, click_pings: click ? [`${click}&action=${entry.share_channel}`] : [], operation_id } : []
  })
}

const referendumEntry = (vote: GossipDeleteVote): ReferendumEntry => ({
  channel: referendumType,
  anti: vote.can_create_gossip_delete_vote ? 0 : 1,
  text: '删帖公投',
  anti_text: '删帖公投',
  icon: getResourceUri({ url: referendum }),
  anti_icon: getResourceUri({ url: noReferendum }),
  antiToast: vote.can_not_create_gossip_delete_vote_text,
})
