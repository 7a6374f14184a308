import { currentPage } from '@/core/page/currentPage'
import { ShareConfig } from '@/core/share/ShareConfig'
import { gte } from '@/core/version/gte'

/** The channels for the hot list: where to share, and below it what stays with us. */
export const hotShareRows = () => [
  [
    ShareConfig.WeiXinFriend,
    ShareConfig.WeiXinCircle,
    ShareConfig.CompanyWeiXin,
    ShareConfig.AliDingDing,
    ShareConfig.ZiJieLark,
    ShareConfig.SinaWeiBo,
    ShareConfig.QQ,
  ],
  [
    ShareConfig.CopyLink,
    // Older apps cannot take a picture into a post.
    ...(gte(currentPage.auth_info.version, '6.6.34') ? [ShareConfig.KeltoFeed] : []),
    ShareConfig.KeltoFriend,
  ],
]
