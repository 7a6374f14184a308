/*
 * Maps the names of screens to functions that import them, so a page's module is asked for only
 * when its function is called.
 */
import type { Screens } from '@/core/page/registerScreens'

/**
 * `satisfies` checks the entries against `Screens` yet keeps the exact names in the type.
 */
export const screens = {
  GiftBag: () => import('@/page/growth/gift/GiftBag'),
  GiftHistory: () => import('@/page/growth/gift/GiftHistory'),
  GiftMallPage: () => import('@/page/growth/gift/GiftMallPage'),
  GiftRankingPage: () => import('@/page/growth/gift/GiftRankingPage'),
  GrainWalletPage: () => import('@/page/growth/grain/GrainWalletPage'),
  KelcoinModal: () => import('@/page/growth/coin/KelcoinModal'),
  KelcoinRechargePage: () => import('@/page/growth/coin/KelcoinRechargePage'),
  LevelCentrePage: () => import('@/page/growth/level/LevelCentrePage'),
  LevelTask: () => import('@/page/growth/level/LevelTask'),
  MedalDetail: () => import('@/page/growth/medal/MedalDetail'),
  MedalWallPage: () => import('@/page/growth/medal/MedalWallPage'),
} satisfies Screens
