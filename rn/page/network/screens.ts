import type { Screens } from '@/core/page/registerScreens'

export const screens: Screens = {
  AcquaintFriendManagePage: () => import('@/page/network/circle/AcquaintFriendManagePage'),
  CardWipePage: () => import('@/page/network/deck/CardWipePage'),
  FriendsPage: () => import('@/page/network/ownFriends/FriendsPage'),
  FrontFriendsPage: () => import('@/page/network/ownFriends/FrontFriendsPage'),
  NetworkPage: () => import('@/page/network/tab/NetworkPage'),
  NetworkTaskList: () => import('@/page/network/request/NetworkTaskList'),
  SoulmatePage: () => import('@/page/network/deck/SoulmatePage'),
}
