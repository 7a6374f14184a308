/*
 * Joins the store of recommended people, the member's status and the hint of news on a tab into
 * what a page needs to draw its tabs. The store is made once and kept; the list is asked to show
 * its people only when the status is known. A choice goes through `choose`, which settles the hint
 * first, then switches the tab and reports it.
 */
import { runInAction } from 'mobx'
import { useEffect, useState } from 'react'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import type { UserV3 } from '@/core/member/UserV3'
import { usePageContext } from '@/core/page/PageContext'
import { n_fetch } from '@/core/request/n_fetch'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useFetchTabHint } from '@/page/network/data/networkData'
import { getInitSelectTab, type NetworkRecommendTabKey } from '@/page/network/networkTabs'
import { lacksInfo } from '@/page/network/people/lacksInfo'
import { usePeopleQuery } from '@/page/network/people/usePeopleQuery'
import { RecommendTabsStore } from '@/page/network/tab/RecommendTabsStore'

/** For an observer: the recommended people of its page by tabs, of which one may have news for the member. */
export function useRecommendTabs(myInfo: UserV3) {
  const { req } = usePageContext()
  const { status, query } = usePeopleQuery()
  const hint = useFetchTabHint()
  const tab_hint = hint.data?.tab_hint ?? ''

  // The store outlives the render that made it, so it gets a function that reads the latest query
  // and not a copy of the first.
  const getQuery = useEffectEvent(() => query)
  const [tabs] = useState(() => new RecommendTabsStore(getInitSelectTab(req), getQuery))
  const { list } = tabs

  // Nothing is closed here yet: `close` is returned as the effect's clean-up. React calls it
  // without a receiver.
  useEffect(() => tabs.close, [tabs])
  // Whether the member pays decides what is asked for.
  const isKnown = status !== undefined
  const isIncomplete = lacksInfo(tabs.tab, myInfo)
  useEffect(() => {
    if (isKnown) list.show(isIncomplete)
  }, [list, isKnown, isIncomplete])

  const choose = (tab: NetworkRecommendTabKey, action = 'tab_click') => {
    // The news counts as seen once its tab is chosen. The local hint is emptied without asking
    // again, even if the server's deletion fails.
    if (tab === tab_hint) {
      n_fetch('contact/recommend/v5/delete_tab_hint', { query: { tab } }).catch(() => {})
      sendNativeBroadcast('broadcast_to_webview', { action: 'network_tab_refresh', tab })
      hint.mutate({ tab_hint: '' }, false)
    }
    runInAction(() => (tabs.tab = tab))
    ping('network_dist2_list', { action, tab, req })
  }
  // An error settles the hint as well, so nobody waits for one that will not come.
  const isHintSettled = hint.data !== undefined || hint.error !== undefined
  return { tab: tabs.tab, list, choose, status, tab_hint, askHint: () => hint.mutate(), isHintSettled }
}
