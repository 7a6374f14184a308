/*
 * Lists recommended members page by page, each with a follow button. `usePagedList` joins the
 * fetcher with `follow`, and each row watches its own person, so a change of `followed` shows in
 * that row.
 */
import { observer } from 'mobx-react-lite'
import { PersonRow } from '@/components/layout/PersonRow'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { usePagedList } from '@/core/list/usePagedList'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { getListApi, type RecommendedPerson } from '@/page/content/feed/pages/follow/followRequests'
import { FollowMember, followMembers } from '@/page/network/FollowMember'

/**
 * Gives the reply together with the number to ask for next: page 2 yields the reply and 3.
 */
const fetcher = async (page: number) => [await getListApi({ page }), page + 1] as const

/**
 * Made once for the module, so each render passes the same object.
 */
const follow = followMembers<RecommendedPerson>()

const Recommended = observer(function Recommended({ person }: { person: RecommendedPerson }) {
  const context = usePageContext()
  // Read through `watchRecord` and not from `person` directly, so the row redraws when the record
  // changes.
  const { id, followed, rec_reason } = watchRecord(person)
  return (
    <PersonRow
      person={person}
      note={rec_reason}
      right={<FollowMember id={id} followed={followed} />}
      onPress={() => openSchemaThrottle(context, screenRoute('ContactDetail', { uid: id, dstu: id }))}
    />
  )
})

/**
 * The list wants text as keys, so an id of 1005 becomes '1005'.
 */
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
