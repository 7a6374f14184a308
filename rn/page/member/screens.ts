/*
 * Maps the names of the member screens to functions that import their modules. An import runs only
 * when its function is called, so listing a screen here does not load it. The closing satisfies
 * checks the map against Screens and still keeps the exact names in its type.
 */
import type { Screens } from '@/core/page/registerScreens'

export const screens = {
  BuyOneUnlockPage: () => import('@/page/member/unlock/BuyOneUnlockPage'),
  ExposureTicketPage: () => import('@/page/member/seeker/ExposureTicketPage'),
  JobPushDealListPage: () => import('@/page/member/seeker/deal/JobPushDealListPage'),
  JobPushDealOrderPage: () => import('@/page/member/seeker/deal/JobPushDealOrderPage'),
  MemberPayPop: () => import('@/page/member/page/MemberPayPop'),
  MemberPayV2: () => import('@/page/member/page/v2/MemberPayV2'),
  MemberSearchUnlockPop: () => import('@/page/member/unlock/MemberSearchUnlockPop'),
  SinglePayPage: () => import('@/page/member/page/SinglePayPage'),
  VipCenter: () => import('@/page/member/page/centre/VipCenter'),
  enterpriseRecruitmentMember: () => import('@/page/member/page/centre/enterpriseRecruitmentMember'),
} satisfies Screens
