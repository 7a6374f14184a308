import type { Screens } from '@/core/page/registerScreens'

export const screens: Screens = {
  CollectionList: () => import('@/page/content/feed/pages/collection/CollectionList'),
  CommonVideoPlayerFullScreen: () => import('@/page/content/video/fullScreen/CommonVideoPlayerFullScreen'),
  ContentSharePanelPage: () => import('@/page/content/feed/pages/share/ContentSharePanelPage'),
  FeedDetailPage: () => import('@/page/content/feed/detail/FeedDetailPage'),
  FeedLikerList: () => import('@/page/content/feed/pages/likers/FeedLikerList'),
  InfringementComplaintPage: () => import('@/page/content/feed/pages/complaint/InfringementComplaintPage'),
}
