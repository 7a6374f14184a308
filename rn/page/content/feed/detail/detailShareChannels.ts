/*
 * Puts together the share panel's entries from ShareConfig: a fixed row of outside apps, and a row
 * that depends on the post and the app version. Without a post the second row shrinks to the link,
 * feed and friend entries.
 */
import { Channels, ShareConfig, type ShareEntry } from '@/core/share/ShareConfig'
import { gte } from '@/core/version/gte'
import { GetBaseChannelData } from '@/page/post/actions/panelEntries'
import type { PostBlock } from '@/page/record/feed/PostBlock'

const { ShareImg, CopyLink, KeltoFeed, KeltoFriend, KeltoCompanyCircle, ...others } = ShareConfig
const { WeiXinFriend, WeiXinCircle, CompanyWeiXin, AliDingDing, ZiJieLark, SinaWeiBo, QQ } = others

const outside = [WeiXinFriend, WeiXinCircle, CompanyWeiXin, AliDingDing, ZiJieLark, SinaWeiBo, QQ]

/**
 * When GetBaseChannelData has nothing for this channel, the entry still stands, with empty text
 * and icon.
 */
const internCircle = (): ShareEntry => {
  const { text = '', icon = '' } = GetBaseChannelData(Channels.KeltoInternCircle) ?? {}
  return { id: Channels.KeltoInternCircle, text, icon, type: 'share' }
}

/** The two rows of the share panel on a post's own page. Older apps cannot share into circles. */
export function detailShareChannels(post?: PostBlock, version?: string): ShareEntry[][] {
  // Necessary for both circles but not enough: each also needs its own flag on the post.
  const knowsCircles = gte(version, '6.6.34')
  return [
    outside,
    [
      ...(post ? [ShareImg] : []),
      CopyLink,
      KeltoFeed,
      KeltoFriend,
      ...(knowsCircles && post?.can_share_to_circles ? [KeltoCompanyCircle] : []),
      ...(knowsCircles && post?.can_share_to_intern ? [internCircle()] : []),
    ],
  ]
}
