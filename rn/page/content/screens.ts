/*
 * Maps the names of screens to functions that import their modules. Each import stands inside a
 * function, so reading this table loads no screen; calling an entry starts the import and gives a
 * promise of the module.
 */
import type { Screens } from '@/core/page/registerScreens'

/**
 * A key is the name by which a screen is looked up, so it has to stay the same when its module
 * moves and the path changes. An import written at the top of the file instead would load that
 * screen together with the table.
 */
export const screens: Screens = {
  BrowseHistoryPage: () => import('@/page/content/feed/pages/history/BrowseHistoryPage'),
  CollectionList: () => import('@/page/content/feed/pages/collection/CollectionList'),
  CommonVideoPlayerFullScreen: () => import('@/page/content/video/fullScreen/CommonVideoPlayerFullScreen'),
  ContentSharePanelPage: () => import('@/page/content/feed/pages/share/ContentSharePanelPage'),
  FeedDetailPage: () => import('@/page/content/feed/detail/FeedDetailPage'),
  FeedLikerList: () => import('@/page/content/feed/pages/likers/FeedLikerList'),
  FeedSubTabPage: () => import('@/page/content/feed/pages/subtab/FeedSubTabPage'),
  FeedTabList: () => import('@/page/content/feed/home/tabs/FeedTabList'),
  FollowFeedList: () => import('@/page/content/feed/pages/follow/FollowFeedList'),
  FollowRecommendations: () => import('@/page/content/feed/pages/follow/FollowRecommendations'),
  InfringementComplaintPage: () => import('@/page/content/feed/pages/complaint/InfringementComplaintPage'),
  LiveRoomPage: () => import('@/page/content/feed/pages/live/LiveRoomPage'),
  OverseasFeedList: () => import('@/page/content/feed/pages/overseas/OverseasFeedList'),
  ProfessionFeedList: () => import('@/page/content/feed/pages/profession/ProfessionFeedList'),
  WaterfallSubTabPage: () => import('@/page/content/feed/pages/waterfall/WaterfallSubTabPage'),
}
