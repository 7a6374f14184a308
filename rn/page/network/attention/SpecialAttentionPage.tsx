/*
 * Lists the closely watched people page by page, with the tip as the list's header. Rows and tip
 * are drawn within `AttentionScope`, which also holds the options sheet. A change of options
 * reaches loaded rows through `followAttention`, and the broadcast heard here deals with people
 * who have no row yet.
 */
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePagedList } from '@/core/list/usePagedList'
import { AttentionCard } from '@/page/network/attention/AttentionCard'
import { AttentionScope } from '@/page/network/attention/AttentionScope'
import { AttentionTip } from '@/page/network/attention/AttentionTip'
import {
  type AttentionRow,
  attentionChanged,
  fetchWatched,
  followAttention,
} from '@/page/network/attention/attentionPeople'
import { isPerson } from '@/page/record/person/ContactCardData'

const keyOf = ({ uid }: AttentionRow) => String(uid)
const renderRow = ({ item, index }: { item: AttentionRow; index: number }) => (
  <AttentionCard row={item} index={index} from="sp_attention" />
)

/** The people whom the member watches closely. */
export default function SpecialAttentionPage() {
  const people = usePagedList({ fetcher: fetchWatched, follow: followAttention })
  // Whoever is watched no longer stays for now: it may have been a slip.
  useBroadcast(attentionChanged, ({ uid }) => {
    // A listed person needs no request, since the row takes the new options itself. Only an
    // unknown `uid`, say one watched from the collected list, makes the list load again.
    if (!people.list.some(({ card = {} }) => isPerson(card, uid))) people.refresh()
  })
  return (
    <Page pageTitle="特别关注">
      <AttentionScope>
        <PagedFlatList
          pages={people}
          keyExtractor={keyOf}
          renderItem={renderRow}
          ListHeaderComponent={<AttentionTip />}
          emptyText="还没有特别关注的人，可以从收藏的人脉里添加"
        />
      </AttentionScope>
    </Page>
  )
}
