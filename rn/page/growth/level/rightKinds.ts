import { getResourceUri } from '@/core/share/getResourceUri'
import exposure from '@/resource/growth/level/exposure.png'
import friend from '@/resource/growth/level/friend.png'
import gift from '@/resource/growth/level/gift.png'
import homepage from '@/resource/growth/level/homepage.png'
import raffle from '@/resource/growth/level/raffle.png'
import search from '@/resource/growth/level/search.png'

const pictures = {
  pn_friend: friend,
  gifts: gift,
  mem_exposure: exposure,
  mem_search_unlock: search,
  growth_ruffle: raffle,
  homepage,
}
export type RightKey = keyof typeof pictures

/** In the order in which they are shown. */
export const RIGHT_KEYS = Object.keys(pictures) as RightKey[]

export const rightIcons = Object.fromEntries(
  Object.entries(pictures).map(([key, url]) => [key, getResourceUri({ url })]),
) as Record<RightKey, string>

/** Where the server has no title of its own. */
export const rightTitles: Record<RightKey, string> = {
  pn_friend: '加好友',
  gifts: '专属礼物',
  mem_exposure: '名片曝光',
  mem_search_unlock: '搜索解锁',
  growth_ruffle: '成长抽奖',
  homepage: '主页装扮',
}

/** So many are open from V0 on. */
export const openRights = [0, 3, 4, 6, 6, 6, 6, 6]
