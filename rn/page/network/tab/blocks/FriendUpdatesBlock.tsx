import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'
import { useTheme } from '@/components/theme/useTheme'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { broadcastOf } from '@/core/events/broadcastOf'
import { BroadcastEvent_BadgeCallback } from '@/core/events/eventNames'
import { isPage, usePageSwitch } from '@/core/events/pageSwitch'
import { useBroadcast } from '@/core/events/useBroadcast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useArrival } from '@/page/network/module/ArriveTogether'
import { ModuleTitleRow } from '@/page/network/module/ModuleTitleRow'
import { useTabRefresh } from '@/page/network/module/TabRefreshContext'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'
import type { BriefFeed } from '@/page/network/tab/blocks/BriefFeed'
import { BriefFeedRow } from '@/page/network/tab/blocks/BriefFeedRow'
import { BRIEF_FEED_ITEM_GAP, BRIEF_FEED_ITEM_HEIGHT } from '@/page/network/tab/blocks/briefFeedLayout'
import { FriendUpdatesStore } from '@/page/network/tab/blocks/FriendUpdatesStore'
import { useWeeklyEntry } from '@/page/network/tab/blocks/useWeeklyEntry'
import { WeeklyEntryRow } from '@/page/network/tab/blocks/WeeklyEntryRow'

const recommendRefreshed = broadcastOf({ action: 'network_recommend_refresh' })
const badgesTold = broadcastOf({ action: BroadcastEvent_BadgeCallback, data: record({ is_friend_msg: number }) })

/** Where the posts are read: the member knows more when coming back. */
const readingPages = ['career_trends_weekly_page', 'network_friend_feed_list']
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

const mostLines = 4

interface Props {
  /** The hint of the tabs is asked for first: then the weekly report. */
  isHintSettled: boolean
}

const { ModuleBlock } = V7ModuleParts
const { More, Count, Lines, Inset } = makeParts(tokens => ({
  More: touchable({ flexDirection: 'row', alignItems: 'center', gap: 2 }),
  Count: text({ fontSize: 12, color: tokens['common-secondary'] }, { isNew: { color: tokens['common-blue'] } }),
  // The last line has its gap too.
  Lines: view({ marginTop: 14, marginBottom: -BRIEF_FEED_ITEM_GAP }),
  // The weekly report's line has sides of its own.
  Inset: view({ marginHorizontal: -16 }),
}))
const block = { padding: 12, paddingBottom: 16 }

/** What friends have posted last, and the way to their weekly report. */
export const FriendUpdatesBlock = observer(function FriendUpdatesBlock({ isHintSettled }: Props) {
  const page = usePageContext()
  const { tokens } = useTheme()
  const getReq = useEffectEvent(() => page.req)
  const [store] = useState(() => new FriendUpdatesStore(getReq))
  const { feeds, new_count, is_friend_msg, isLoading, isNew } = store
  const [isWeeklyShown, weekly, reloadWeekly, , isWeeklySettled] = useWeeklyEntry(isHintSettled)
  useArrival(isNew && isLoading)

  useEffect(() => {
    store.load()
    return store.close
  }, [store])
  useBroadcast(recommendRefreshed, () => {
    store.load()
    reloadWeekly()
  })
  useTabRefresh(() => {
    store.load({ isSilent: true })
    reloadWeekly()
  })
  useBroadcast(badgesTold, badges => store.takeBadge(badges.is_friend_msg))
  usePageSwitch(({ kt_page_name = '' }, entered) => {
    const hasRead = readingPages.includes(kt_page_name)
    if (!isPage(entered, { type: 'rn', page: 'network' }) || !(hasRead || otherPages.includes(kt_page_name))) return
    if (hasRead) store.showLoading()
    store.load({ isSilent: true })
    reloadWeekly()
  })

  const openFeeds = (query: object) => {
    const isV7 = getReqFieldCompatibility(page.req, 'isV7')
    openSchemaThrottle(page, screenRoute('FriendFeedPage', { ...query, isV7 }))
  }
  const open = (feed: BriefFeed) => {
    const { fid, extra_tab = '' } = feed
    store.track('click', { length: feeds.length, fid, new_count, is_friend_msg })
    store.markSeen()
    openFeeds(
      Array.isArray(fid) ? { tab: extra_tab, maxfid: fid[0], maxFidCombined: true } : { tab: extra_tab, maxfid: fid },
    )
  }

  const lines = feeds.slice(0, mostLines)
  if (lines.length === 0 && !isWeeklyShown) return null
  const awaited = isWeeklySettled ? null : (
    <SkeletonBlock height={BRIEF_FEED_ITEM_HEIGHT} bottom={BRIEF_FEED_ITEM_GAP} />
  )
  return (
    <ModuleBlock style={block}>
      <ModuleTitleRow isUIV7 text="好友动态">
        <More accessibilityRole="link" activeOpacity={0.7} hitSlop={12} onPress={() => openFeeds({ tab: 'all' })}>
          <Count isNew={new_count > 0}>{new_count > 0 ? `${new_count}条新动态` : '查看全部'}</Count>
          <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
        </More>
      </ModuleTitleRow>
      <Lines>
        {awaited}
        {isWeeklyShown ? (
          <Inset>
            <WeeklyEntryRow text={weekly?.text} url={weekly?.url} />
          </Inset>
        ) : null}
        {lines.map(feed =>
          isLoading ? (
            <SkeletonBlock key={String(feed.fid)} height={BRIEF_FEED_ITEM_HEIGHT} bottom={BRIEF_FEED_ITEM_GAP} />
          ) : (
            <BriefFeedRow key={String(feed.fid)} feed={feed} onPress={open} />
          ),
        )}
      </Lines>
    </ModuleBlock>
  )
})
