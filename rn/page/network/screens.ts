/*
 * Ties the names of the network pages to the modules that hold them. An entry is a function, so a
 * module is loaded when its page is asked for and not when this table is read.
 */
import type { Screens } from '@/core/page/registerScreens'

/**
 * The key is the name a page is opened by, as in 'NetworkPage?isV7=0', so renaming one also means
 * changing whoever opens it. Paths are written out in full because a bundler has to know them
 * beforehand to split the modules off. A second call of the same import gives the module already
 * loaded.
 */
export const screens: Screens = {
  AcquaintFriendManagePage: () => import('@/page/network/circle/AcquaintFriendManagePage'),
  AddFriendLimited: () => import('@/page/network/limit/AddFriendLimited'),
  AddFriendPopup: () => import('@/page/network/note/AddFriendPopup'),
  BatchAddFriendPopupPage: () => import('@/page/network/batch/BatchAddFriendPopupPage'),
  CardWipePage: () => import('@/page/network/deck/CardWipePage'),
  CueGroupPage: () => import('@/page/network/circle/CueGroupPage'),
  DirectChatInput: () => import('@/page/network/chat/DirectChatInput'),
  FriendsPage: () => import('@/page/network/ownFriends/FriendsPage'),
  FrontFriendsPage: () => import('@/page/network/ownFriends/FrontFriendsPage'),
  NetworkElite: () => import('@/page/network/elite/NetworkElite'),
  NetworkEliteEquity: () => import('@/page/network/elite/NetworkEliteEquity'),
  NetworkPage: () => import('@/page/network/tab/NetworkPage'),
  NetworkRecommendList: () => import('@/page/network/people/NetworkRecommendList'),
  NetworkTagDetail: () => import('@/page/network/tag/NetworkTagDetail'),
  NetworkTagList: () => import('@/page/network/tag/NetworkTagList'),
  NetworkTagNewComerList: () => import('@/page/network/tag/NetworkTagNewComerList'),
  NetworkTagSearch: () => import('@/page/network/tag/NetworkTagSearch'),
  NetworkTaskList: () => import('@/page/network/request/NetworkTaskList'),
  RecommendAcquaintPage: () => import('@/page/network/circle/RecommendAcquaintPage'),
  SoulmatePage: () => import('@/page/network/deck/SoulmatePage'),
}
