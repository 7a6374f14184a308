/*
 * Lists the members who have begun to follow, page by page, each with a follow button. Pages come
 * through fetcher into usePagedList, which also gets the follow helper shared by this module. Each
 * row observes its own record, so it can redraw without the list.
 */
import { observer } from 'mobx-react-lite'
import { PersonRow } from '@/components/layout/PersonRow'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { usePagedList } from '@/core/list/usePagedList'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { getListApi, type NewFollower } from '@/page/content/notice/community/newFollowers'
import { FollowMember, followMembers } from '@/page/network/FollowMember'

/**
 * The second value is the next page to ask for: page 1 gives 2.
 */
const fetcher = async (page: number) => [await getListApi({ page }), page + 1] as const

const follow = followMembers<NewFollower>()

const Follower = observer(function Follower({ person }: { person: NewFollower }) {
  const context = usePageContext()
  // Reading through watchRecord inside an observer lets the row follow changes to followed.
  // Without time_str the note is trimmed to 关注了你, with no space in front, and without target the
  // row cannot be tapped.
  const { id, followed, time_str = '', target } = watchRecord(person)
  return (
    <PersonRow
      person={person}
      note={`${time_str} 关注了你`.trim()}
      right={<FollowMember id={id} followed={followed} />}
      onPress={target ? () => openSchemaThrottle(context, target) : undefined}
    />
  )
})

const keyOf = ({ id }: NewFollower) => String(id)
const renderFollower = ({ item }: { item: NewFollower }) => <Follower person={item} />

/** Who has begun to follow the member. */
export function NewFollowerList() {
  const followers = usePagedList({ fetcher, follow })
  return <PagedFlatList pages={followers} keyExtractor={keyOf} renderItem={renderFollower} emptyText="还没有人关注你" />
}
