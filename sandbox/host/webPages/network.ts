/*
 * Covers friend requests, quick contact and recommendations. Only accepting a request asks a
 * server; the others tell or open at once.
 */
import type { WebPages } from './WebButton'

const pages: WebPages = {
  'user_conf/add_friend_tag_list': [
    {
      text: '写附言',
      // The query is spread after `component`, so a `component` in it would win. `URLSearchParams`
      // escapes the values.
      open: query => `vornkelto://rct?${new URLSearchParams({ component: 'AddFriendPopup', ...query })}`,
    },
  ],
  uh_chat: [
    {
      text: '发送极速联系',
      tell: ({ u2 }) => ({ action: 'member_uh_chat_send_success', data: { u2 } }),
    },
  ],
  'user_conf/task_filter_list': [
    {
      text: '通过第一个请求',
      ask: ({ rec_taskid = '' }) => `user_conf/task_filter_list/accept?id=${rec_taskid}`,
      // Values of an address are text, so `Number` turns '12' into 12 for the news.
      tell: ({ rec_taskid }) => ({ action: 'task_mid_is_done', data: { id: Number(rec_taskid), type: 1, done: 1 } }),
      stays: true,
    },
    { text: '刷新人脉页', tell: () => ({ action: 'network_recommend_refresh', data: {} }), stays: true },
  ],
  'network/contact/recommended_into_tinder_card': [
    { text: '选择一位', tell: () => ({ action: 'network_recommend_tinder_card_operate', data: {} }), stays: true },
  ],
}

export default pages
