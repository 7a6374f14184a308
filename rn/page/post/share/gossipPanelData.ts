/*
 * Builds the data of a share panel: its options and the tracking addresses for showing, cancelling
 * and tapping. The addresses come first, since each option's own is the click address with its
 * channel added. The channels for a picture are then chosen and turned into entries. The vote
 * takes a path of its own, as its entry has two looks and no tracking.
 */
import { currentPage } from '@/core/page/currentPage'
import { getResourceUri } from '@/core/share/getResourceUri'
import { Channels } from '@/core/share/ShareConfig'
import { getPingSchema } from '@/core/tracking/pingUrls'
import { gte } from '@/core/version/gte'
import { GetBaseChannelData, type PanelChannel, type PanelEntry } from '@/page/post/actions/panelEntries'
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

/**
 * Marks the vote among the channels, and becomes the channel of its entry.
 */
export const referendumType = 'delete_gossip_vote'

export interface ReferendumChannel extends GossipDeleteVote {
  type: typeof referendumType
}

export interface GossipPanelData {
  show_pings: string[]
  cancel_pings: string[]
  share_options: GossipPanelEntry[]
  function_options?: GossipPanelEntry[]
}

interface PicturePanel {
  pingParam?: { operation_id?: number | string; [field: string]: unknown }
  showKeltoFeed?: boolean | number
  showKeltoCompanyCircle?: boolean | number
  showKeltoInternCircle?: boolean | number
}

/** What the share panel offers for a picture of a post or a comment. */
export function getPicShareData({ pingParam = {}, ...shown }: PicturePanel): GossipPanelData {
  // click is kept out of the result, because it reaches the panel only through the options.
  const { click, ...pings } = pingsOf(pingParam)
  return { ...pings, share_options: GetGossipPanelData(pictureRow(shown), click, pingParam.operation_id ?? '') }
}

export function pingsOf(fields: object) {
  const click = getPingSchema('gossip_share_board_click', fields)
  // A cancel goes to the click address too, with action=0 where an option puts its share_channel.
  // The suffix starts with &, so the address must already have a query.
  return {
    click,
    show_pings: [getPingSchema('gossip_share_board_show', fields)],
    cancel_pings: [`${click}&action=0`],
  }
}

function pictureRow({ showKeltoFeed, showKeltoCompanyCircle, showKeltoInternCircle }: PicturePanel) {
  // Made anew on each call, since the splices below change it in place.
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
  // The order of these insertions matters, as each position counts what went in before. With all
  // three, KeltoFeed is at 3, KeltoFriend moves to 4, and the circles take 5 and 6.
  if (showKeltoFeed && gte(currentPage.auth_info.version, '6.3.38')) row.splice(3, 0, Channels.KeltoFeed)
  if (showKeltoCompanyCircle) row.splice(5, 0, Channels.KeltoCompanyCircle)
  if (showKeltoInternCircle) row.splice(6, 0, Channels.KeltoInternCircle)
  return row
}

/** The options of one row. Each brings the record of its tap along. */
export function GetGossipPanelData(
  channels: readonly (PanelChannel | ReferendumChannel)[],
  click: string,
  operation_id: number | string,
): GossipPanelEntry[] {
  return channels.flatMap(channel => {
    if (typeof channel === 'object' && channel.type === referendumType) return referendumEntry(channel)
    const entry = GetBaseChannelData(channel)
    // A channel without base data gives an empty array, which flatMap drops. An empty click
    // address gives an option without tracking.
    return entry ? { ...entry, click_pings: click ? [`${click}&action=${entry.share_channel}`] : [], operation_id } : []
  })
}

/**
 * A missing permission counts as a refusal, like false or 0, and makes anti 1.
 */
const referendumEntry = (vote: GossipDeleteVote): ReferendumEntry => ({
  channel: referendumType,
  anti: vote.can_create_gossip_delete_vote ? 0 : 1,
  text: '删帖公投',
  anti_text: '删帖公投',
  icon: getResourceUri({ url: referendum }),
  anti_icon: getResourceUri({ url: noReferendum }),
  antiToast: vote.can_not_create_gossip_delete_vote_text,
})
