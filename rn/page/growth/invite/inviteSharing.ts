/*
 * Holds, as plain data, the channels to share on and the contents of two dialogs for members whose
 * daily quota is used up. A dialog's entry carries both what is drawn and what is sent, and its
 * equity_type tells the two apart in the shared address. Pictures and heights are worked out once,
 * on import, so vw375 is not run again on a later render.
 */
import { vw375 } from '@/components/scale/design750'
import { getResourceUri } from '@/core/share/getResourceUri'
import icon from '@/resource/growth/invite/icon.png'
import lookout from '@/resource/growth/invite/lookout.png'
import share from '@/resource/growth/invite/share.png'
import AliDingDing from '@/resource/share/AliDingDing.png'
import CompanyWeiXin from '@/resource/share/CompanyWeiXin.png'
import WeiXinCircle from '@/resource/share/WeiXinCircle.png'

/** The channels of a campaign, in their order. */
export const SHARE_GROUP = [
  { type: 'wechat_timeline', icon: getResourceUri({ url: WeiXinCircle }) },
  { type: 'dingtalk', icon: getResourceUri({ url: AliDingDing }) },
  { type: 'wechat_work', icon: getResourceUri({ url: CompanyWeiXin }) },
]

/**
 * Both dialogs use this icon and the description below, so a change reaches both; titles are set
 * for each.
 */
const share_icon = getResourceUri({ url: icon })
const share_desc = '名校海归、创业精英、商业大佬，总有一个奇遇在等你'

/** What members are told who have met as many people today as they may. Friends who help open more. */
export const dialogConfig = {
  lookout: {
    title: '今日次数已用完，邀请好友继续浏览',
    subtitle: '邀请1人，成功后获得2次浏览',
    img: getResourceUri({ url: lookout }),
    imgHeight: vw375(195),
    marginTop: 16,
    marginBottom: 8,
    share_title: '帮我助力，一起来栖栖交朋友，这里的人有颜有事业',
    share_desc,
    share_icon,
    equity_type: 1,
  },
  share: {
    title: '今日沟通次数已用完',
    subtitle: '邀请2位好友助力，可获得2次悄悄话',
    img: getResourceUri({ url: share }),
    imgHeight: vw375(137),
    marginTop: 22,
    marginBottom: 18,
    share_title: '帮我助力，一起来栖栖交朋友',
    share_desc,
    share_icon,
    equity_type: 2,
  },
}
