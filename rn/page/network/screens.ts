import type { Screens } from '@/core/page/registerScreens'

export const screens: Screens = {
  CardWipePage: () => import('@/page/network/deck/CardWipePage'),
  SoulmatePage: () => import('@/page/network/deck/SoulmatePage'),
}
