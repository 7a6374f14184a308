import { AppConfig } from '@/core/config/AppConfig'
import { screenRoute } from '@/core/navigation/screenRoute'
import { appendParams } from '@/core/util/urls'
import type { GiftWallet } from '@/page/growth/gift/giftApi'

export interface HeadData {
  count: number
  title: string
  /** Nothing where it leads nowhere. */
  target: string
  type: string
}

/** The ways from the mall to the member's gifts. */
export const headData = (u: number | string, wallet?: GiftWallet): HeadData[] => [
  { count: wallet?.giftsTotalCount ?? 0, title: '收到礼物', target: screenRoute('GiftHistory'), type: 'mine' },
  {
    count: wallet?.giftsWallCount ?? 0,
    title: '我的礼物墙',
    target: appendParams(`${AppConfig.node}n/platform/gift-wall`, { dst_uid: u }),
    type: 'wall',
  },
  { count: wallet?.bagCount ?? 0, title: '礼物背包', target: screenRoute('GiftBag'), type: 'bag' },
]

/** What a coin that is spent on gifts is good for. */
export const MallDian: readonly HeadData[] = [
  { count: 1, title: '成长值/栖点', target: '', type: 'grow' },
  { count: 0.1, title: '影响力/栖点', target: '', type: 'infl' },
]
