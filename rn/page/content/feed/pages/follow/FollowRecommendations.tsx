import { observer } from 'mobx-react-lite'
import { FollowButtonView } from '@/components/button/FollowButtonView'
import { PersonRow } from '@/components/layout/PersonRow'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import type { Follow } from '@/core/list/Follow'
import { usePagedList } from '@/core/list/usePagedList'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { changeById, watchRecord } from '@/core/store/sharedRecord'
import { CueHelper } from '@/page/content/feed/pages/follow/CueHelper'
import { getListApi, type RecommendedPerson } from '@/page/content/feed/pages/follow/followRequests'

const fetcher = async (page: number) => [await getListApi({ page }), page + 1] as const

const follow: Follow<RecommendedPerson> = change =>
  CueHelper.addListener((id, followed) => change(people => changeById(people, id, { followed }))).remove

const Recommended = observer(function Recommended({ person }: { person: RecommendedPerson }) {
  const context = usePageContext()
  const { id, followed, rec_reason } = watchRecord(person)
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
      note={rec_reason}
      right={<FollowButtonView followed={followed} fetchFollow={toggle} />}
      onPress={() => openSchemaThrottle(context, screenRoute('ContactDetail', { uid: id, dstu: id }))}
    />
  )
})

const keyOf = ({ id }: RecommendedPerson) => String(id)
const renderPerson = ({ item }: { item: RecommendedPerson }) => <Recommended person={item} />

/** Members whose posts may be worth following. */
export default function FollowRecommendations() {
  const people = usePagedList({ fetcher, follow })
  return (
    <Page pageTitle="值得关注的人">
      <PagedFlatList pages={people} keyExtractor={keyOf} renderItem={renderPerson} emptyText="暂时没有推荐的人" />
    </Page>
  )
}
