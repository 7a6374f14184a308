/*
 * Builds the two rows of share targets for one anonymous post. The first is a fixed row of outside
 * channels; the second is put together from the post's category, its two sharing flags and the app
 * version. Both then pass through getLimitedVisibleShareIcons, whose answer is what the caller
 * gets.
 */
import { Channels, ShareConfig, type ShareEntry } from '@/core/share/ShareConfig'
import { gte } from '@/core/version/gte'
import { getLimitedVisibleShareIcons } from '@/page/content/gossip/share/getLimitedVisibleShareIcons'
import { GetBaseChannelData } from '@/page/post/actions/panelEntries'
import type { Gossip } from '@/page/record/gossip/Gossip'

const { ShareImg, CopyLink, KeltoFeed, KeltoFriend, KeltoCompanyCircle, ...others } = ShareConfig
const { WeiXinFriend, WeiXinCircle, CompanyWeiXin, AliDingDing, ZiJieLark, SinaWeiBo, QQ } = others

const outside = [WeiXinFriend, WeiXinCircle, CompanyWeiXin, AliDingDing, ZiJieLark, SinaWeiBo, QQ]

const internCircle = (): ShareEntry => {
  const { icon = '' } = GetBaseChannelData(Channels.KeltoInternCircle) ?? {}
  return { id: Channels.KeltoInternCircle, text: '实习圈', icon, type: 'share' }
}

/** The two rows of the share panel on the page of an anonymous post. What colleagues write stays with colleagues. */
export function detailShareRows(post: Gossip, version?: string) {
  // With gossip_category 1 and a version below 6.6.34 the second row begins with ShareImg and
  // CopyLink only. From 6.6.34 on KeltoFeed joins them, while KeltoFriend stays out at every
  // version.
  const isOfCompany = post.gossip_category === 1
  const rows: ShareEntry[][] = [
    outside,
    [
      ShareImg,
      CopyLink,
      ...(!isOfCompany || gte(version, '6.6.34') ? [KeltoFeed] : []),
      ...(isOfCompany ? [] : [KeltoFriend]),
      ...(post.can_share_to_circles ? [KeltoCompanyCircle] : []),
      ...(post.can_share_to_intern ? [internCircle()] : []),
    ],
  ]
  return getLimitedVisibleShareIcons(post, rows)
}
