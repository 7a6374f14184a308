import { observer } from 'mobx-react-lite'
import { FollowButtonView } from '@/components/button/FollowButtonView'
import { PersonRow } from '@/components/layout/PersonRow'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import type { Follow } from '@/core/list/Follow'
import { usePagedList } from '@/core/list/usePagedList'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { changeById, watchRecord } from '@/core/store/sharedRecord'
import { CueHelper } from '@/page/content/feed/pages/follow/CueHelper'
import { getListApi, type NewFollower } from '@/page/content/notice/community/newFollowers'

const fetcher = async (page: number) => [await getListApi({ page }), page + 1] as const

const follow: Follow<NewFollower> = change =>
  CueHelper.addListener((id, followed) => change(people => changeById(people, id, { followed }))).remove

const Follower = observer(function Follower({ person }: { person: NewFollower }) {
  const context = usePageContext()
  const { id, followed, time_str = '', target } = watchRecord(person)
  const toggle = async (isFollowed: boolean) => {
    let now: number | undefined
    await CueHelper.cueOne({
      uid: id,
      targetCueStatus: isFollowed ? 0 : 1,
      react_id: context.react_id,
      onSuccess: done => {
        now = done
      },
    })
    return now
  }
  return (
    <PersonRow
      person={person}
      note={`${time_str} 关注了你`.trim()}
      right={<FollowButtonView followed={followed} fetchFollow={toggle} />}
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
