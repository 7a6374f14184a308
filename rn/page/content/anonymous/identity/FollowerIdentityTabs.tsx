/*
 * Lists a member's followers, either as one list for the true identity or as two tabs, one for
 * each identity. The kind of follower is passed down as the filter of a paged list, and each tab
 * has its own list, so they page independently. A tap on a follower opens the profile that fits
 * the identity under which they follow.
 */
import { Dimensions, type ListRenderItemInfo } from 'react-native'
import { PersonRow } from '@/components/layout/PersonRow'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { ScrollableTabSwitch } from '@/components/tab/ScrollableTabSwitch'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { usePagedList } from '@/core/list/usePagedList'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { type Follower, type FollowerKind, getFollowers } from '@/page/content/anonymous/identity/followersApi'

interface Tab {
  label: string
  icon?: string
  listType: FollowerKind
}

interface Props {
  /** Without it there are only the followers of the true name. */
  showSwitch?: boolean
  avatar?: { ravatar?: string; gavatar?: string }
  /** The list that shows first. */
  initPage?: string
  /**
   * Called with the tab and its position, and not at all when there is no switch.
   */
  onTabChange?: (tab: Tab, index: number) => void
}

/** Who follows the member, under either identity. */
export function FollowerIdentityTabs({ showSwitch, avatar, initPage = 'follow_me_community', onTabChange }: Props) {
  // In this case initPage and onTabChange have no effect.
  if (!showSwitch) return <Followers type="follow_me" />

  const tabs: Tab[] = [
    { label: '真实身份', icon: avatar?.ravatar, listType: 'follow_me' },
    { label: '社区身份', icon: avatar?.gavatar, listType: 'follow_me_community' },
  ]
  // An unknown initPage gives -1, which is raised to 0, the true identity. The default
  // 'follow_me_community' gives 1.
  const first = tabs.findIndex(({ listType }) => listType === initPage)
  return (
    <ScrollableTabView
      initialPage={Math.max(0, first)}
      renderTabBar={() => (
        <ScrollableTabSwitch customTabs={tabs} customContainerWidth={Dimensions.get('window').width - 24} style={bar} />
      )}
      onChangeTab={({ i }) => {
        // The lookup may give undefined for an index outside the list, hence the check before the
        // callback.
        const tab = tabs[i]
        if (tab) onTabChange?.(tab, i)
      }}
    >
      {tabs.map(({ label, listType }) => (
        <Followers key={listType} tabLabel={label} type={listType} />
      ))}
    </ScrollableTabView>
  )
}

/**
 * The two margins of 12 make up the 24 taken off the window width for the tab bar: a window of 375
 * leaves 351. Change them together.
 */
const bar = { marginHorizontal: 12, marginBottom: 12 }

/**
 * The guid comes first, as in the choice of the page to open; the id stands in only when guid is
 * null or undefined.
 */
const keyOf = ({ id, guid }: Follower) => String(guid ?? id)

function FollowerRow({ follower }: { follower: Follower }) {
  const { react_id } = usePageContext()
  const { id: uid, guid } = follower
  // With a guid only the guid is passed on, never the uid, so the anonymous profile is not opened
  // with the id of the real one.
  const open = () =>
    openSchemaThrottle(react_id, guid ? screenRoute('GossipProfile', { guid }) : screenRoute('ContactDetail', { uid }))
  return <PersonRow person={follower} onPress={open} />
}

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const renderFollower = ({ item }: ListRenderItemInfo<Follower>) => <FollowerRow follower={item} />

function Followers({ type }: { type: FollowerKind; tabLabel?: string }) {
  const followers = usePagedList({ fetcher: getFollowers, filter: { type } })
  return <PagedFlatList pages={followers} keyExtractor={keyOf} renderItem={renderFollower} emptyText="还没有粉丝" />
}
