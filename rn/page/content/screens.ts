import type { Screens } from '@/core/page/registerScreens'

export const screens: Screens = {
  CommonVideoPlayerFullScreen: () => import('@/page/content/video/fullScreen/CommonVideoPlayerFullScreen'),
  FeedDetailPage: () => import('@/page/content/feed/detail/FeedDetailPage'),
}
