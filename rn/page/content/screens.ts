import type { Screens } from '@/core/page/registerScreens'

export const screens: Screens = {
  FeedDetailPage: () => import('@/page/content/feed/detail/FeedDetailPage'),
}
