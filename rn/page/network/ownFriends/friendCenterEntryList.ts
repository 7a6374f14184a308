/*
 * Holds the entries that FriendCenterEntries draws, in the order in which they appear. Three lead
 * to web pages below `AppConfig.node`; the fourth has an empty target, and its key is used
 * instead.
 */
import type { IconKind } from '@/components/icon/iconPictures'
import { AppConfig } from '@/core/config/AppConfig'

interface FriendCenterEntry {
  /**
   * Must be unique, as it is the React key. Without a target it is also the `dtype` of the list to
   * open.
   */
  key: string
  icon: IconKind
  /**
   * Shown below the icon, and passed on as the title of the web page.
   */
  title: string
  /** A web page. The address book has none: it is a list of the host's. */
  target: string
  event: string
}

export const FRIEND_CENTER_ENTRIES: FriendCenterEntry[] = [
  {
    key: 'pending_requests',
    icon: 'bell',
    title: '待处理请求',
    target: `${AppConfig.node}user_conf/task_filter_list?pending=2&from=task_sent_list&show_recommend=1`,
    event: 'icon.pending',
  },
  {
    key: 'recent_request_friends',
    icon: 'add-friend',
    title: '最近添加',
    target: `${AppConfig.node}contact/sent_list?from=recent_request_friends&page_version=2&show_recommend=1&new_friends_tips=1`,
    event: 'icon.recent',
  },
  { key: 'addrbook', icon: 'at', title: '通讯录好友', target: '', event: 'icon.contact' },
  {
    key: 'friend_center',
    icon: 'bars',
    title: '好友分组',
    target: `${AppConfig.node}contact/friend_center?d1feeds=0&fetch_feed=1&from=network_tab_7&friend_management_v1=1&hide_friend_cell=1`,
    event: 'icon.friend_group',
  },
]
