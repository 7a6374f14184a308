import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { useBroadcast } from '@/core/events/useBroadcast'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePagedList } from '@/core/list/usePagedList'
import { openAllFriendsPage } from '@/core/navigation/openers/openAllFriendsPage'
import { usePageContext } from '@/core/page/PageContext'
import { useCachedFetch } from '@/core/storage/useCachedFetch'
import { useTapOnce } from '@/core/util/useTapOnce'
import { followContacts } from '@/page/network/followContacts'
import { unfriended } from '@/page/network/friendBroadcasts'
import type { OrderOption } from '@/page/network/list/orderOptions'
import { CompanyEntryRow } from '@/page/network/ownFriends/CompanyEntryRow'
import { FriendCenterEntries } from '@/page/network/ownFriends/FriendCenterEntries'
import { FriendRow } from '@/page/network/ownFriends/FriendRow'
import { FrontFriendsBlock } from '@/page/network/ownFriends/FrontFriendsBlock'
import { type FriendEntry, friendSearch } from '@/page/network/ownFriends/friendSearch'
import { fetchFriendsCount } from '@/page/network/ownFriends/friendsApi'
import { MyFriendsSearchBox } from '@/page/network/ownFriends/MyFriendsSearchBox'
import { RankChoice } from '@/page/network/ownFriends/RankChoice'
import { rowsOfFriends } from '@/page/network/relations'

const { SearchBar, HeaderView, HeaderTitle, OtherWay } = makeParts(tokens => ({
  SearchBar: view({ paddingHorizontal: 16, paddingVertical: 12, backgroundColor: tokens['bg-card'] }),
  HeaderView: view(
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: 44,
      marginTop: 8,
      paddingHorizontal: 16,
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
      backgroundColor: tokens['bg-card'],
    },
    { is_less_friend: { borderTopLeftRadius: 0, borderTopRightRadius: 0 } },
  ),
  HeaderTitle: text({ fontSize: 16, fontWeight: '600', color: tokens['common-primary'] }),
  OtherWay: text({ fontSize: 14, color: tokens['common-link'] }),
}))

const belowList = { paddingBottom: 80 }
const belowFewFriends = { paddingBottom: 12 }

/** A host that cannot sort friends names none, but lists them itself. */
const ToHostList = () => <OtherWay onPress={useTapOnce(() => openAllFriendsPage())}>查看全部好友</OtherWay>

const rowsOf = {
  companyEntry: <CompanyEntryRow />,
  frontFriends: <FrontFriendsBlock />,
}

const keyOf = ({ id }: FriendEntry) => String(id)
const renderEntry = ({ item, index }: { item: FriendEntry; index: number }) =>
  item.type ? rowsOf[item.type] : <FriendRow card={item} index={index} from="my_friends" />

/** All friends of the member, or those of the kinds that the route names. */
const FriendsPage = observer(function FriendsPage() {
  const { req } = usePageContext()
  const dtypes = String(getReqFieldCompatibility(req, 'dtypes') ?? '')
  const [searchFriends] = useState(friendSearch)
  const [canSort] = useState(() => Boolean(KeltoNative.sortFriends))
  const [rank, setRank] = useState<OrderOption>('')
  const friends = usePagedList({ fetcher: searchFriends, filter: { dtypes, rank }, follow: followContacts })
  const { data: count, refresh: countAgain } = useCachedFetch('friends_count', fetchFriendsCount, 0, {
    cacheLevel: 'page',
  })
  useBroadcast(unfriended, countAgain)
  const list = rowsOfFriends(friends.list, entry => entry)
  const shown = list.filter(({ type }) => !type).length
  const isFew = friends.moreStatus === 'empty' && shown < 10

  return (
    <Page pageTitle="我的好友">
      <PagedFlatList
        pages={{ ...friends, list }}
        keyExtractor={keyOf}
        renderItem={renderEntry}
        contentContainerStyle={isFew ? belowFewFriends : belowList}
        ListHeaderComponent={
          <>
            <SearchBar>
              <MyFriendsSearchBox />
            </SearchBar>
            <FriendCenterEntries />
            <HeaderView is_less_friend={isFew}>
              <HeaderTitle>{dtypes || !count ? '好友' : `好友 ${count}`}</HeaderTitle>
              {canSort ? <RankChoice rank={rank} onChange={setRank} /> : null}
            </HeaderView>
          </>
        }
        footerText={canSort || dtypes ? shown === 0 ? '暂无好友' : undefined : <ToHostList />}
      />
    </Page>
  )
})

export default FriendsPage
