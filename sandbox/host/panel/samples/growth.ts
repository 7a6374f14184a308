/*
 * Titles and opening queries for the growth screens, with one query tail shared by the two ways of
 * opening a medal's detail.
 */
import type { screens } from '@/page/growth/screens'
import { type ScreenSamples, screen } from '../ScreenSample'

/**
 * Has no & at its start, so a query that appends it must put one in between, as both MedalDetail
 * samples do.
 */
const overCaller = 'animated=0&animation_disabled=1&transparent=1&pannable_top_margin=0&radius=-1'

/**
 * The second MedalDetail state opens "MedalDetail?medal_id=1&animated=0" and the rest of the tail;
 * the first also carries fr and hide_medal_group_entrance.
 */
export const samples: ScreenSamples<typeof screens> = {
  GrowthRegistryToAction: screen('注册意向', 'abTest=1'),
  GrowthRegistryToSilentUsers: screen('召回意向'),
  GrowthRegistryToStudents: screen('学生注册意向'),
  GrowthRegistryToVipAction: screen('注册意向与会员', 'abTest=2'),
  LevelCentrePage: screen('等级中心'),
  LevelTask: screen('等级任务'),
  MedalWallPage: screen('徽章墙'),
  MedalDetail: screen('徽章详情', {
    从徽章墙打开: `medal_id=1&fr=medalgroup&hide_medal_group_entrance=1&${overCaller}`,
    从别处打开: `medal_id=1&${overCaller}`,
  }),
  KelcoinRechargePage: screen('栖点充值'),
  KelcoinModal: screen('栖点不足', 'animation_disabled=1&transparent=1&title=栖点余额不足&min_balance=10&fr=gift_mall'),
  GrainWalletPage: screen('栖粒钱包'),
  GiftMallPage: screen('礼物商城'),
  GiftBag: screen('礼物背包'),
  GiftHistory: screen('礼物记录'),
  GiftRankingPage: screen('收礼榜'),
}
