import { appendParams } from '@/core/util/urls'

/** The parts of the page on which the member chooses whom the friend circle holds. */
export const AcquaintFriendManageTab = { Other: 'other', Acquaint: 'acquaint', NotCare: 'not_care' } as const

export type AcquaintFriendManageTab = (typeof AcquaintFriendManageTab)[keyof typeof AcquaintFriendManageTab]

/** Their places in the tab bar. */
export const AcquaintFriendManageTabIndex = { Other: 0, Acquaint: 1, NotCare: 2 } as const

interface Tab {
  path: string
  query?: object
  /** Its name in the search. */
  search: string
  empty: string
  emptySub?: string
}

const tabs = new Map<string, Tab>([
  [
    AcquaintFriendManageTab.Other,
    {
      path: 'sdk/profile/recommend_anquaint_friends',
      query: { frm: 'all' },
      search: 'unset_acq_friend',
      empty: '暂无好友可筛选',
    },
  ],
  [
    AcquaintFriendManageTab.Acquaint,
    {
      path: 'sdk/profile/anquaint_friends_list',
      search: 'acq_friend',
      empty: '好友圈暂无好友',
      emptySub: '添加好友，查看动态',
    },
  ],
  [
    AcquaintFriendManageTab.NotCare,
    { path: 'sdk/profile/not_care_friends', search: 'not_acq_friend', empty: '没有「不关注」的用户' },
  ],
])

/** The request of a page of the tab. The first is 0. */
export function getManagePageTabDataUrl(tab: string, page: number) {
  const known = tabs.get(tab)
  return known ? appendParams(known.path, { page, count: 10, ...known.query }) : ''
}

export const getManagePageSugUrl = (tab: string, word = '') =>
  appendParams('sdk/profile/search_acquaint_friend', { tab: tabs.get(tab)?.search ?? '', word })

export const getManagePageTabEmptyBannerText = (tab: string) => tabs.get(tab)?.empty

export const getManagePageTabEmptyBannerSubTex = (tab: string) => tabs.get(tab)?.emptySub ?? ''
