/*
 * Joins the number of a share channel to its label, icon address and kind of action. `entry` turns
 * a bundled picture into an address while the module loads, and `getShareChannelData` later finds
 * the finished entry by its number. A channel can have a number but no entry, so callers must be
 * ready for an empty record.
 */
import type { ImageSourcePropType } from 'react-native'
import { getResourceUri } from '@/core/share/getResourceUri'
import AliDingDing from '@/resource/share/AliDingDing.png'
import CompanyWeiXin from '@/resource/share/CompanyWeiXin.png'
import CopyLink from '@/resource/share/CopyLink.png'
import DownloadImg from '@/resource/share/DownloadImg.png'
import KeltoCompanyCircle from '@/resource/share/KeltoCompanyCircle.png'
import KeltoFeed from '@/resource/share/KeltoFeed.png'
import KeltoFriend from '@/resource/share/KeltoFriend.png'
import QQ from '@/resource/share/QQ.png'
import ShareImg from '@/resource/share/ShareImg.png'
import SinaWeiBo from '@/resource/share/SinaWeiBo.png'
import WeiXinCircle from '@/resource/share/WeiXinCircle.png'
import WeiXinFriend from '@/resource/share/WeiXinFriend.png'
import ZiJieLark from '@/resource/share/ZiJieLark.png'

/** The numbers by which the host knows the channels; the last three are entries of our own panels. */
export const Channels = {
  KeltoFeed: 1,
  WeiXinFriend: 2,
  WeiXinCircle: 3,
  QQ: 4,
  CopyLink: 5,
  KeltoFriend: 6,
  SinaWeiBo: 7,
  CompanyWeiXin: 8,
  KeltoCompanyCircle: 9,
  AliDingDing: 10,
  ZiJieLark: 11,
  KeltoInternCircle: 12,
  DownloadImg: 106,
  ShareImg: 107,
  Complain: 201,
  Delete: 202,
  Collection: 203,
} as const

/**
 * The union of the numbers above: a literal that is not listed there does not type-check as a
 * channel.
 */
export type Channel = (typeof Channels)[keyof typeof Channels]

export interface ShareEntry {
  id: Channel
  /** The label under the icon. */
  text: string
  icon: string
  type: 'share' | 'copy' | 'function'
}

/**
 * The picture goes in as `url`, which wins over the host's directory, so the icon can be settled
 * at load time.
 */
const entry = (
  id: Channel,
  text: string,
  picture: ImageSourcePropType,
  type: ShareEntry['type'] = 'share',
): ShareEntry => ({ id, text, icon: getResourceUri({ url: picture }), type })

/**
 * `KeltoInternCircle`, `Complain`, `Delete` and `Collection` have no entry here, so a lookup by
 * their numbers finds nothing.
 */
export const ShareConfig = {
  KeltoFeed: entry(Channels.KeltoFeed, '栖栖动态', KeltoFeed),
  WeiXinFriend: entry(Channels.WeiXinFriend, '微信好友', WeiXinFriend),
  WeiXinCircle: entry(Channels.WeiXinCircle, '朋友圈', WeiXinCircle),
  QQ: entry(Channels.QQ, 'QQ好友', QQ),
  CopyLink: entry(Channels.CopyLink, '复制链接', CopyLink, 'copy'),
  KeltoFriend: entry(Channels.KeltoFriend, '栖栖好友', KeltoFriend),
  SinaWeiBo: entry(Channels.SinaWeiBo, '新浪微博', SinaWeiBo),
  CompanyWeiXin: entry(Channels.CompanyWeiXin, '企业微信', CompanyWeiXin),
  KeltoCompanyCircle: entry(Channels.KeltoCompanyCircle, '同事圈', KeltoCompanyCircle),
  AliDingDing: entry(Channels.AliDingDing, '钉钉', AliDingDing),
  ZiJieLark: entry(Channels.ZiJieLark, '飞书', ZiJieLark),
  DownloadImg: entry(Channels.DownloadImg, '保存图片', DownloadImg, 'function'),
  ShareImg: entry(Channels.ShareImg, '生成分享图', ShareImg, 'function'),
}

/** The entry of a channel in a share panel; an empty record for a channel without one. */
export function getShareChannelData(channel: Channel): Partial<ShareEntry & { share_channel: Channel }> {
  // Number 5 finds the `CopyLink` entry and adds `share_channel: 5`, while 12 finds none and gives
  // `{}`. The spread makes a copy, so a caller that changes the result leaves the common table as
  // it was.
  const found = Object.values(ShareConfig).find(({ id }) => id === channel)
  return found ? { ...found, share_channel: channel } : {}
}
