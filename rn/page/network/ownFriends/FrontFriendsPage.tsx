/*
 * Lists the occupied friends page by page, with a tip above them that tells how many there are.
 * fetchFriends delivers both: the cards as the list, the number as `extra` beside it. The rows are
 * the same FriendRow as on FriendsPage, so a friend can be parted from here too.
 */
import { observer } from 'mobx-react-lite'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { usePagedList } from '@/core/list/usePagedList'
import { followContacts } from '@/page/network/followContacts'
import { FriendRow } from '@/page/network/ownFriends/FriendRow'
import { fetchFriends } from '@/page/network/ownFriends/friendsApi'
import { rowsOfFriends } from '@/page/network/relations'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

const { Tip } = makeParts(tokens => ({
  Tip: text({ paddingHorizontal: 16, paddingVertical: 12, fontSize: 13, color: tokens['common-secondary'] }),
}))

const keyOf = ({ id }: ContactCardData) => String(id)
/**
 * `from` tells the card which list it stands in; FriendsPage passes `my_friends` for the same row.
 */
const renderFriend = ({ item, index }: { item: ContactCardData; index: number }) => (
  <FriendRow card={item} index={index} from="friends_occupied" />
)

/** The friends whom more people want to know than they can answer. */
const FrontFriendsPage = observer(function FrontFriendsPage() {
  // fetchFriends keeps nothing between calls, unlike the fetcher of friendSearch, so it can be
  // passed as it is.
  const friends = usePagedList({ fetcher: fetchFriends, follow: followContacts })
  // `extra` may be missing, hence the empty object. A count that is undefined or 0 gives no tip at
  // all.
  const { friends_occupied_by: count } = friends.extra ?? {}
  return (
    <Page pageTitle="热门好友">
      <PagedFlatList
        pages={{ ...friends, list: rowsOfFriends(friends.list, friend => friend) }}
        keyExtractor={keyOf}
        renderItem={renderFriend}
        ListHeaderComponent={count ? <Tip>{`有 ${count} 位好友收到的请求已经太多，你们早就认识了`}</Tip> : null}
        emptyText="暂无热门好友"
      />
    </Page>
  )
})

export default FrontFriendsPage
