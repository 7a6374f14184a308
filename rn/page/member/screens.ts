import type { Screens } from '@/core/page/registerScreens'

export const screens = {
  MemberPayPop: () => import('@/page/member/page/MemberPayPop'),
} satisfies Screens
