import type { IconKind } from '@/components/icon/iconPictures'

interface FriendCenterEntry {
  key: string
  icon: IconKind
  title: string
  /** A page of the web/node host. The address book is a list of the host's. */
  target?: { path: string; query: object }
  event: string
}

export const FRIEND_CENTER_ENTRIES: FriendCenterEntry[] = [
  {
    key: 'pending_requests',
    icon: 'bell',
    title: '待处理请求',
    target: {
      path: 'user_conf/task_filter_list',
      query: { pending: 2, from: 'task_sent_list', show_recommend: 1 },
    },
    event: 'icon.pending',
  },
  {
    key: 'recent_request_friends',
    icon: 'add-friend',
    title: '最近添加',
    target: {
      path: 'contact/sent_list',
      query: { from: 'recent_request_friends', page_version: 2, show_recommend: 1, new_friends_tips: 1 },
    },
    event: 'icon.recent',
  },
  { key: 'addrbook', icon: 'at', title: '通讯录好友', event: 'icon.contact' },
  {
    key: 'friend_center',
    icon: 'bars',
    title: '好友分组',
    target: {
      path: 'contact/friend_center',
      query: { d1feeds: 0, fetch_feed: 1, from: 'network_tab_7', friend_management_v1: 1, hide_friend_cell: 1 },
    },
    event: 'icon.friend_group',
  },
]
