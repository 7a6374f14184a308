import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { type Channel, Channels, getShareChannelData } from '@/core/share/ShareConfig'
import { gte } from '@/core/version/gte'

const words: Partial<Record<Channel, string>> = {
  [Channels.WeiXinFriend]: 'wechat',
  [Channels.ZiJieLark]: 'lark',
  [Channels.AliDingDing]: 'dingtalk',
  [Channels.WeiXinCircle]: 'wechat_timeline',
  [Channels.QQ]: 'qq',
  [Channels.SinaWeiBo]: 'weibo',
  [Channels.CompanyWeiXin]: 'wechat_work',
  [Channels.KeltoFeed]: 'kelto_feed_v5',
  [Channels.KeltoFriend]: 'kelto_friend',
  [Channels.CopyLink]: 'copy_link',
  [Channels.DownloadImg]: 'download_img',
}

/** The word by which the tracking records name a channel. */
export const decideChannle = (channel: Channel) => words[channel] ?? null

/** The usual channels. A place is empty when the app is too old for its channel. */
export const getDefaultChannle = (version: string) => [
  Channels.WeiXinCircle,
  Channels.WeiXinFriend,
  Channels.AliDingDing,
  Channels.CompanyWeiXin,
  gte(version, '6.0.72') ? Channels.KeltoFeed : null,
  Channels.KeltoFriend,
  Channels.QQ,
  Channels.SinaWeiBo,
  Channels.DownloadImg,
]

/** The entries of a share panel: the usual channels, then the extra ones. */
export function getShareOptions(extra: Channel[] = [], version?: string) {
  if (!version) throw new Error('no version')
  return [...getDefaultChannle(version), ...extra]
    .filter(channel => channel !== null)
    .map(getShareChannelData)
    .filter(({ id }) => id)
}

/** Speaks to the share view that all pages have in common, such as `{ flag: 'show' }`. */
export const sentBroadcast = (data: object) =>
  sendNativeBroadcast('broadcast_to_webview', { action: 'share-view-common', data })
