/*
 * Lists collected people page by page and keeps the list in step with what happens elsewhere.
 * `AttentionScope` supplies the shared context, `followAttention` carries changes into the loaded
 * rows, and two broadcasts add and remove people.
 */
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePagedList } from '@/core/list/usePagedList'
import { AttentionCard } from '@/page/network/attention/AttentionCard'
import { AttentionScope } from '@/page/network/attention/AttentionScope'
import { type AttentionRow, fetchCollected, followAttention } from '@/page/network/attention/attentionPeople'
import { useCardShows } from '@/page/network/attention/useCardShows'
import { contactCollected, contactUncollected } from '@/page/network/friendBroadcasts'
import { isPerson } from '@/page/record/person/ContactCardData'

const keyOf = ({ uid }: AttentionRow) => String(uid)
const renderRow = ({ item, index }: { item: AttentionRow; index: number }) => (
  <AttentionCard row={item} index={index} from="collect_connections" />
)

const seen = { itemVisiblePercentThreshold: 30 }

/** The people whom the member has collected. Each one who is seen is recorded once. */
export const CollectedConnectionsList = () => (
  <AttentionScope>
    <People />
  </AttentionScope>
)

/**
 * Apart from `CollectedConnectionsList` because `useCardShows` reads the context: a component
 * cannot read a provider that it renders itself.
 */
function People() {
  const report = useCardShows()
  const people = usePagedList({ fetcher: fetchCollected, follow: followAttention })
  useBroadcast(contactCollected, people.refresh)
  // Removal needs no request, as the rows at hand are simply filtered; somebody newly collected
  // has no row yet, hence the refresh above.
  useBroadcast(contactUncollected, ({ target }) =>
    people.changeList(rows => rows.filter(({ card = {} }) => !isPerson(card, target))),
  )

  return (
    <PagedFlatList
      pages={people}
      keyExtractor={keyOf}
      renderItem={renderRow}
      viewabilityConfig={seen}
      onViewableItemsChanged={report}
      emptyText="还没有收藏的人脉"
    />
  )
}
