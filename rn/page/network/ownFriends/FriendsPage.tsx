/*
 * Joins a paged list of friends, a cached count for the heading and the front friends, whose
 * readiness holds the list back. The route's kinds and the chosen rank go as a filter into the
 * fetcher from friendSearch, which puts block entries, marked by `type`, before the friends of its
 * first page. renderEntry tells blocks from friends by that mark, and so does the counting that
 * decides on the footer and the look of a short list.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { useBroadcast } from '@/core/events/useBroadcast'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePagedList } from '@/core/list/usePagedList'
import { openAllFriendsPage } from '@/core/navigation/openers/openAllFriendsPage'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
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
import { friendsPageParts } from '@/page/network/ownFriends/friendsPageParts'
import { MyFriendsSearchBox } from '@/page/network/ownFriends/MyFriendsSearchBox'
import { RankChoice } from '@/page/network/ownFriends/RankChoice'
import { useFrontFriends } from '@/page/network/ownFriends/useFrontFriends'
import { rowsOfFriends } from '@/page/network/relations'

const route = record({ dtypes: words })

const { Container, Section, HeaderView, HeaderTitle, FriendsList } = friendsPageParts

const { OtherWay } = makeParts(tokens => ({ OtherWay: text({ fontSize: 14, color: tokens['common-link'] }) }))

/** A host that cannot sort friends names none, but lists them itself. */
const ToHostList = () => <OtherWay onPress={useTapOnce(() => openAllFriendsPage())}>查看全部好友</OtherWay>

/**
 * The keys must match the `type` values of FriendEntry. The elements can be made once, outside the
 * page, because they take no props and get what they need through their own hooks.
 */
const rowsOf = {
  companyEntry: <CompanyEntryRow />,
  frontFriends: <FrontFriendsBlock />,
}

/**
 * Blocks carry ids of their own, such as `companyEntry0`, so they need no special case here.
 */
const keyOf = ({ id }: FriendEntry) => String(id)
const renderEntry = ({ item, index }: { item: FriendEntry; index: number }) =>
  item.type ? rowsOf[item.type] : <FriendRow card={item} index={index} from="my_friends" />

/** All friends of the member, or those of the kinds that the route names. */
const FriendsPage = observer(function FriendsPage() {
  const { dtypes = '' } = useRoute(route)
  // React calls friendSearch once, as the initializer, and keeps the fetcher it returns. That
  // fetcher holds the order fixed by page 0; a new one on each render would lose it, and later
  // pages would be cut from another order.
  const [searchFriends] = useState(friendSearch)
  const [canSort] = useState(() => Boolean(KeltoNative.sortFriends))
  const [rank, setRank] = useState<OrderOption>('')
  // `rank` is part of the filter, and friendSearch builds its key from both fields: a new rank
  // there means a new order, even if the page asked for is not the first.
  const friends = usePagedList({ fetcher: searchFriends, filter: { dtypes, rank }, follow: followContacts })
  const { data: count, refresh: countAgain } = useCachedFetch('friends_count', fetchFriendsCount, 0, {
    cacheLevel: 'page',
  })
  // The number in the heading comes from a request of its own, not from the list, so it has to be
  // asked for again when a friend is gone.
  useBroadcast(unfriended, countAgain)
  // They stand above the friends: both come at once, or a tap on a friend would hit somebody else.
  const { ready } = useFrontFriends()
  const list = rowsOfFriends(friends.list, entry => entry)
  // Blocks have a `type` and friends have none. Two blocks and no friend give 0 here, though
  // `list` has two entries.
  const shown = list.filter(({ type }) => !type).length
  // With `moreStatus` at `empty`, 9 friends are few and 10 are not. Without that condition a long
  // list would look short until more of it had come.
  const isFew = friends.moreStatus === 'empty' && shown < 10

  // With `dtypes` set, the list holds no front friends block, so it need not wait for `ready`. The
  // heading then leaves out the count as well, since fetchFriendsCount asks without kinds. The
  // text for no friends goes into the footer because the blocks remain as entries even when no
  // friend does.
  return (
    <Page pageTitle="我的好友">
      <Container>
        <FriendsList
          pages={ready || dtypes ? { ...friends, list } : { ...friends, list: [], status: 'loading' }}
          keyExtractor={keyOf}
          renderItem={renderEntry}
          is_less_friend={isFew}
          ListHeaderComponent={
            <>
              <Section>
                <MyFriendsSearchBox />
              </Section>
              <FriendCenterEntries />
              <HeaderView is_less_friend={isFew}>
                <HeaderTitle>{dtypes || !count ? '好友' : `好友 ${count}`}</HeaderTitle>
                {canSort ? <RankChoice rank={rank} onChange={setRank} /> : null}
              </HeaderView>
            </>
          }
          footerText={canSort || dtypes ? shown === 0 ? '暂无好友' : undefined : <ToHostList />}
        />
      </Container>
    </Page>
  )
})

export default FriendsPage
