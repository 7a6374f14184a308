/*
 * Lists the latest posts of friends beneath a title row, with the weekly report's line above them
 * when there is one. The posts come from the store of useFriendUpdates and the report from
 * useWeeklyEntry, whose reload is handed to that store's hook. As an observer, the component
 * renders again when the store fields it reads change. Every way to the feed page goes through
 * openFeeds, which clears the count of new posts first.
 */
import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'
import { useTheme } from '@/components/theme/useTheme'
import { readRoute } from '@/core/config/routeFields'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { useArrival } from '@/page/network/module/ArriveTogether'
import ModuleTitleRow from '@/page/network/module/ModuleTitleRow'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'
import type { BriefFeed } from '@/page/network/tab/blocks/BriefFeed'
import { BriefFeedRow } from '@/page/network/tab/blocks/BriefFeedRow'
import { BRIEF_FEED_ITEM_GAP, BRIEF_FEED_ITEM_HEIGHT } from '@/page/network/tab/blocks/briefFeedLayout'
import { useFriendUpdates } from '@/page/network/tab/blocks/useFriendUpdates'
import { useWeeklyEntry } from '@/page/network/tab/blocks/useWeeklyEntry'
import { WeeklyEntryRow } from '@/page/network/tab/blocks/WeeklyEntryRow'

/**
 * Picks isV7 out of the page's request, to be passed on to the feed page.
 */
const route = record({ isV7: words })

/**
 * The store may hold far more posts from its two tabs, and the rest are reached through the title
 * row.
 */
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
  // Nothing is known of the weekly report while weekly is undefined, which is what the placeholder
  // below goes by.
  const [isWeeklyShown, weekly, reloadWeekly] = useWeeklyEntry(isHintSettled)
  const store = useFriendUpdates(reloadWeekly)
  const { feeds, new_count, is_friend_msg, isLoading, isNew } = store
  // Holds up the arrival during the first load alone. A failed first load leaves isNew true but
  // ends isLoading, so the wait ends then too.
  useArrival(isNew && isLoading)

  // Clears the count before leaving, so the title row is back to "查看全部" when the member returns.
  const openFeeds = (query: object) => {
    store.markSeen()
    const { isV7 } = readRoute(page.req, route)
    openSchemaThrottle(page, screenRoute('FriendFeedPage', { ...query, isV7 }))
  }
  // A feed may stand for several posts, with fid as a list. For [9, 8, 7] the page gets maxfid 9
  // and maxFidCombined, for a single 9 just maxfid 9. The click is logged with the count as it was
  // drawn, since new_count was read from the store during the render.
  const open = (feed: BriefFeed) => {
    const { fid, extra_tab = '' } = feed
    store.track('click', { length: feeds.length, fid, new_count, is_friend_msg })
    openFeeds(
      Array.isArray(fid) ? { tab: extra_tab, maxfid: fid[0], maxFidCombined: true } : { tab: extra_tab, maxfid: fid },
    )
  }

  const lines = feeds.slice(0, mostLines)
  // The block goes when it has neither a post nor a report, which also hides the title row.
  if (lines.length === 0 && !isWeeklyShown) return null
  // Keeps a line's height free for the report while it is unknown, so that the posts don't jump
  // down if it comes. With no posts and no report shown, the return above has already been taken.
  const awaited =
    weekly === undefined ? <SkeletonBlock height={BRIEF_FEED_ITEM_HEIGHT} bottom={BRIEF_FEED_ITEM_GAP} /> : null
  return (
    <ModuleBlock style={block}>
      <ModuleTitleRow isUIV7 text="好友动态" onPress={() => openFeeds({ tab: 'all' })}>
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
        {lines.map(feed => {
          // A friend of the circle may stand in both tabs.
          const key = `${feed.extra_tab} ${feed.fid}`
          // During a loud reload the old lines stay in the list and turn into skeletons one for
          // one, so three posts become three skeletons and the block keeps its height.
          return isLoading ? (
            <SkeletonBlock key={key} height={BRIEF_FEED_ITEM_HEIGHT} bottom={BRIEF_FEED_ITEM_GAP} />
          ) : (
            <BriefFeedRow key={key} feed={feed} onPress={open} />
          )
        })}
      </Lines>
    </ModuleBlock>
  )
})
