/*
 * Draws the top of the shared list, which scrolls along with the posts. The search bar stands
 * there for every tab and reports its laid-out height to the snap, which needs it to work out how
 * much of the bar is hidden. The publishing entrance, the tips and the career card follow for the
 * friends tab alone. What they show comes from the list store of the tab in front, so a switch of
 * tabs redraws the header.
 */
import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { HomeTips } from '@/page/content/feed/home/HomeTips'
import { TopCardRow } from '@/page/content/feed/home/tabbed/TopCardRow'
import type { SearchBarSnap } from '@/page/content/feed/pages/friendTab/SearchBarSnap'
import { friendsKey, type SearchTabsStore } from '@/page/content/feed/pages/friendTab/SearchTabsStore'
import { FriendFeedPubEntrance } from '@/page/content/publish/entrance/FriendFeedPubEntrance'

/**
 * A page parameter: exactly 1 hides the card, while a missing value or another number leaves it to
 * the store.
 */
const route = record({ hideCareerCard: number })

interface Props {
  rootStore: SearchTabsStore
  snap: SearchBarSnap
  /** How often the page has come back, and how often the member from those who have seen the profile. */
  hostResumeCount: number
  avatarRefreshKey: number
  onCareerCardButtonPress: () => void
}

/**
 * Bar comes to 4 + 36 + 10 = 50 high with these sizes. The snap takes the measured height, so a
 * change here needs none there; at 50, a list resting at 24 uncovers the bar and one at 25 hides
 * it.
 */
const { Bar, Field, Hint, Head, Tips, Entrance } = makeParts(tokens => ({
  Bar: view({ paddingHorizontal: 12, paddingTop: 4, paddingBottom: 10, backgroundColor: tokens['bg-card'] }),
  Field: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Hint: text({ fontSize: 14, color: tokens['common-tertiary'] }),
  Head: view({ paddingBottom: 8 }),
  Tips: view({ backgroundColor: tokens['bg-card'] }),
  Entrance: view({ paddingBottom: 12 }),
}))

/**
 * Stands in the field and goes along as the placeholder of the search page, so both read the same.
 */
const hint = '搜索好友、同事和公司'

/** What scrolls away above the posts: the search bar of all tabs, then what belongs to the friends. */
export const FriendFeedHeader = observer(function FriendFeedHeader({ rootStore, snap, ...cardProps }: Props) {
  const context = usePageContext()
  const { tokens } = useTheme()
  const { key, listStore } = rootStore.activeTab
  // The handler is handed on without its store, so it has to work without listStore as its this.
  const { showTopCard, topCardData, handleTasksCardExposureLimit } = listStore
  const hideCareerCard = useRoute(route).hideCareerCard === 1
  // The field is a button that looks like an input: typing happens on the page it opens.
  const openSearch = () => openSchemaThrottle(context, screenRoute('SearchContactList', { placeholder: hint }))
  return (
    <>
      <Bar onLayout={({ nativeEvent }) => snap.measure(nativeEvent.layout.height)}>
        <Field activeOpacity={0.7} onPress={openSearch}>
          <IconPicture kind="search" size={16} color={tokens['common-tertiary']} />
          <Hint numberOfLines={1}>{hint}</Hint>
        </Field>
      </Bar>
      {key === friendsKey ? (
        <Head>
          <Tips>
            <Entrance>
              <FriendFeedPubEntrance from="friend_list" />
            </Entrance>
            <HomeTips store={listStore} onRefresh={() => rootStore.forceRefresh(rootStore.activeTab, 'user_refresh')} />
          </Tips>
          {showTopCard && !hideCareerCard ? (
            <TopCardRow {...cardProps} data={{ topCardData }} onTasksCardExposureLimit={handleTasksCardExposureLimit} />
          ) : null}
        </Head>
      ) : null}
    </>
  )
})
