/*
 * Lists the queries with which the panel can open each membership screen. screens.ts finds the
 * table by its export name `samples` and sets it under 会员. The page screens are imported as a type
 * alone, so the panel loads none of them through here.
 */
import type { screens } from '@/page/member/screens'
import { type ScreenSamples, screen } from '../ScreenSample'

/**
 * Joined on as the last fields, so VIP会员 of MemberPayPop becomes
 * `target_mem_id=3&animation_disabled=1&transparent=1`. MemberPayV2 opens without them.
 */
const overCaller = 'animation_disabled=1&transparent=1'

export const samples: ScreenSamples<typeof screens> = {
  MemberPayPop: screen('开通会员', {
    VIP会员: `target_mem_id=3&${overCaller}`,
    商务会员: `target_mem_id=2&${overCaller}`,
    加好友: `type=2&equity_type=addfr&${overCaller}`,
    会员或加好友: `type=6&target_mem_id=3&equity_type=addfr&${overCaller}`,
    限时权益: `type=7&fr=popup&${overCaller}`,
  }),
  MemberPayV2: screen('开通会员（新版）', { VIP会员: 'target_mem_id=3', 商务会员: 'target_mem_id=2' }),
  SinglePayPage: screen('单种会员', 'target_mem_id=3&fr=single_pay'),
  VipCenter: screen('会员中心', { 第一张卡: '', 招聘会员: 'target_mem_id=5' }),
  enterpriseRecruitmentMember: screen('企业招聘会员'),
  BuyOneUnlockPage: screen('人脉解锁包', 'fr=search'),
  ExposureTicketPage: screen('曝光券'),
  JobPushDealListPage: screen('内推订单'),
  JobPushDealOrderPage: screen('内推订单详情', 'deal_id=1'),
  MemberSearchUnlockPop: screen('解锁人脉', {
    平常: `fr=search&${overCaller}`,
    已到期: `pop_up_type=renew&${overCaller}`,
  }),
}
