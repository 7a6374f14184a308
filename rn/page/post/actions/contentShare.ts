import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { withoutCredentials } from '@/core/request/withoutCredentials'
import { decideChannle } from '@/core/share/getShareOptions'
import { type Channel, Channels } from '@/core/share/ShareConfig'
import { getPingSchema } from '@/core/tracking/pingUrls'
import { GetBaseChannelData, type PanelChannel } from '@/page/post/actions/panelEntries'
import { getShareData } from '@/page/post/actions/shareFeed'
import { cannotShare, getGossipShareTexts, getShareInfo, tellCannotShare } from '@/page/post/actions/shareInfo'
import { generateFeedHash } from '@/page/record/feed/getItemKey'

type Id = number | string

/** Whoever shares. */
interface Page {
  react_id: string
}

type OnShared = (shared: unknown) => void

interface PanelRow {
  channels: readonly PanelChannel[]
  id?: Id
  operation_id: Id
  pingParam?: object
}

/** The options of one row of a share panel. Each brings the record of its tap along. */
function GetContentPanelData({ channels, id, operation_id, pingParam = {} }: PanelRow) {
  return channels.flatMap(channel => {
    const entry = GetBaseChannelData(channel)
    if (!entry) return []
    const click = typeof channel === 'object' ? channel.type : channel
    const ping = getPingSchema(FEED_SHARE_PANEL_SELECT, { click, operation_id, id, ...pingParam })
    return { ...entry, click_pings: [ping], operation_id }
  })
}

/** A choice in a share panel. */
export const FEED_SHARE_PANEL_SELECT = 'feed_share_panel_select'

interface Share {
  id: Id
  efid?: string
  share_channel: Channel
  share_type?: 'feed' | 'topic'
  context: Page
  share_callback?: OnShared
  operation_id?: Id
  extra_param?: object
}

/** Shares one content into one channel. What the server refuses is told to the member. */
async function ContentShare({ id, efid, share_channel, share_type = 'feed', extra_param, ...share }: Share) {
  const { context, share_callback, operation_id } = share
  try {
    const content = share_type === 'topic' ? { topic_id: id } : { fid: id }
    const params = { share_channel, share_type, efid, ...extra_param, ...content }
    const info = await showProgressWhenSlow(getShareInfo(id, params, operation_id))
    if (info.can_share === 1) ContentShareToChannel({ context, share_channel, share_data: info, share_callback })
    else toast(info.tip || cannotShare)
  } catch (error) {
    tellCannotShare(error)
  }
}

interface HostShare {
  context: Page
  share_channel: Channel
  share_data: object
  /** Gets what the host says of it: nothing when it was not shared. */
  share_callback?: OnShared
}

function ContentShareToChannel({ context, share_channel, share_data, share_callback }: HostShare) {
  const done: OnShared = shared => share_callback?.(shared)
  const data = withoutCredentials(toJson(share_data))
  const { newShareToChannel, shareToChannel } = KeltoNativeFeed
  if (newShareToChannel) newShareToChannel(context.react_id, share_channel, data, done)
  else if (shareToChannel) shareToChannel(context.react_id, share_channel, data, '', done)
  else done(null)
}

interface Asked {
  id: Id
  eid?: string
  /** 1 for a post, 2 for an anonymous one. */
  contentType: number
  shareChannel: Channel
  fr?: string
}

/** What the editor begins with when a content is shared as a post. */
async function GetContentShareInfo({ id, eid, contentType, shareChannel: channel, fr }: Asked) {
  const isGossip = contentType === 2
  if (contentType !== 1 && !isGossip) return {}
  const info = isGossip
    ? await getGossipShareTexts({ share_channel: channel, gid: id, egid: eid, fr }).catch(tellCannotShare)
    : await getShareData({ fid: id, channel, efid: eid, fr })
  if (!info || !(isGossip || info.can_share === 1)) return {}
  return { content_text: info.share_publish_text, user_webcid: info.user_webcid, combo_id: info.combo_id }
}

export const hostTooOld = '请升级至最新版本！'

interface ImageShare {
  context: Page
  /** The file. */
  image: string
  share_channel: Channel
  /** The source word of the post that shows it. */
  fr?: string
  share_callback?: OnShared
}

/** Shares a picture of a content, or saves it to the phone. The host, if it can, tells the member what came of it. */
function ContentShareImage({ context, image, share_channel, fr, share_callback }: ImageShare) {
  const done: OnShared = shared => share_callback?.(shared)
  const { save_image, shareImageToChannel } = KeltoNative
  if (share_channel === Channels.DownloadImg) {
    const saving = { imageUrl: image, successToast: '保存成功', failToast: '保存失败' }
    if (save_image) save_image(toJson(saving), () => done(undefined))
    else toast(hostTooOld)
    return
  }
  const word = getNativeChannel(share_channel)
  if (!word) return
  const extra_infomation = toJson({ link_card_src: 'share' })
  const post = { fr, need_toast: 1, imgs: [image], extra_infomation }
  if (shareImageToChannel) shareImageToChannel(context.react_id, image, word, toJson(post), done)
  else toast(hostTooOld)
}

/** Where the host's words are not those of the tracking records. */
const hostWords: Partial<Record<Channel, string | null>> = {
  [Channels.KeltoCompanyCircle]: 'kelto_gossip_circle',
  [Channels.KeltoInternCircle]: 'kelto_intern_circle',
  [Channels.CopyLink]: null,
  [Channels.DownloadImg]: null,
}

const getNativeChannel = (channel: Channel) =>
  hostWords[channel] === undefined ? decideChannle(channel) : hostWords[channel]

export const ContentShareHelper = {
  GetContentPanelData,
  ContentShare,
  ContentShareToChannel,
  GetContentShareInfo,
  ContentShareImage,
  getNativeChannel,
}

const shareRow = [
  Channels.WeiXinFriend,
  Channels.WeiXinCircle,
  Channels.CompanyWeiXin,
  Channels.AliDingDing,
  Channels.ZiJieLark,
  Channels.SinaWeiBo,
  Channels.QQ,
  Channels.KeltoFeed,
  Channels.KeltoFriend,
]

/** All panels of a run are told as one operation. */
const operation_id = generateFeedHash()

interface PanelContent {
  feed: { id?: Id; del?: unknown; can_collect?: unknown }
  collected?: boolean | number
  pingParam?: object
}

/** The two rows of the share panel of an article. */
export const ContentSharePanelData = {
  async getShareData({ feed: { id, del, can_collect }, collected, pingParam }: PanelContent) {
    const functionRow = [
      Channels.CopyLink,
      Channels.Complain,
      ...(del ? [Channels.Delete] : []),
      ...(can_collect ? [{ type: Channels.Collection, anti: collected }] : []),
    ]
    const row = (channels: readonly PanelChannel[]) => GetContentPanelData({ channels, id, operation_id, pingParam })
    return { share_options: row(shareRow), function_options: row(functionRow) }
  },
}
