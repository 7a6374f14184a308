/*
 * Owns one `FriendUpdatesStore` for as long as the component is mounted, and decides when it
 * loads. It loads on mounting and again after a recommendation refresh, a tab refresh or a return
 * from certain pages. Those later reloads also call `reloadCompanion`; the first load does not.
 * Badge messages go straight to the store.
 */
import { useEffect, useState } from 'react'
import { broadcastOf } from '@/core/events/broadcastOf'
import { BroadcastEvent_BadgeCallback } from '@/core/events/eventNames'
import { isPage, usePageSwitch } from '@/core/events/pageSwitch'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTabRefresh } from '@/page/network/module/TabRefreshContext'
import { FriendUpdatesStore } from '@/page/network/tab/blocks/FriendUpdatesStore'

const recommendRefreshed = broadcastOf({ action: 'network_recommend_refresh' })
const badgesTold = broadcastOf({ action: BroadcastEvent_BadgeCallback, data: record({ is_friend_msg: number }) })

/** Where the posts are read: the member knows more when coming back. */
const readingPages = ['career_trends_weekly_page', 'network_friend_feed_list']
/**
 * A return from one of these reloads too, but without the loading state.
 */
const otherPages = [
  'follow_feed_list',
  'head_line_list',
  'gossip_main_list',
  'bprofile_main_page',
  'main_feed_list',
  'main_feed_list_v7',
  'job_index',
  'im_message_center_page',
  'platform_my_info_tab',
  'mine_page',
]

/** For an observer: what friends have posted last. Whatever brings it up to date does the same for its companion. */
export function useFriendUpdates(reloadCompanion: () => void) {
  const page = usePageContext()
  const getReq = useEffectEvent(() => page.req)
  // Made once, so it gets a function that reads the page's request and not the value of the first
  // render.
  const [store] = useState(() => new FriendUpdatesStore(getReq))
  useEffect(() => {
    store.load()
    // Handed over detached, so `close` must work without being called on the store.
    return store.close
  }, [store])

  const reload = (isSilent: boolean) => {
    store.load({ isSilent })
    reloadCompanion()
  }
  useBroadcast(recommendRefreshed, () => reload(false))
  useTabRefresh(() => reload(true))
  // A page without a name becomes '', which is in neither list, so nothing is reloaded.
  usePageSwitch(({ kt_page_name = '' }, entered) => {
    const hasRead = readingPages.includes(kt_page_name)
    if (!isPage(entered, { type: 'rn', page: 'network' }) || !(hasRead || otherPages.includes(kt_page_name))) return
    if (hasRead) store.showLoading()
    reload(true)
  })
  useBroadcast(badgesTold, badges => store.takeBadge(badges.is_friend_msg))
  return store
}
