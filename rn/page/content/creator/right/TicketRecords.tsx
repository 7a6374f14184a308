/*
 * Lists the tickets that the member was given, page by page, in the rows that incomes use too. The
 * list stands inside the sheet of a right, hence the nested scrolling.
 */
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { usePagedList } from '@/core/list/usePagedList'
import { getTicketRecordList } from '@/page/content/creator/api/ticketRecordApi'
import { type TicketRecord, ticketPage } from '@/page/content/creator/center/centerRecords'
import { AmountRow } from '@/page/content/creator/income/AmountRow'
import { readAnswer } from '@/page/content/creator/readAnswer'

/**
 * Throws on a refusal. Otherwise it gives the records and the page to ask for next: 1 hands on 2.
 */
async function getRecords(page: number) {
  const { data, remain } = await getTicketRecordList(page).then(readAnswer(ticketPage))
  return [{ list: data, remain }, page + 1] as const
}

const keyOf = ({ id }: TicketRecord) => String(id)
/**
 * A record without a count reads +0 张.
 */
const renderRecord = ({ item: { title, time, cnt = 0 } }: { item: TicketRecord }) => (
  <AmountRow title={title} time={time} amount={`+${cnt} 张`} />
)

/** When the member has got tickets for anonymous posts. */
export function TicketRecords() {
  const records = usePagedList({ fetcher: getRecords })
  return (
    <PagedFlatList
      pages={records}
      keyExtractor={keyOf}
      renderItem={renderRecord}
      nestedScrollEnabled
      emptyText="还没有发放记录"
    />
  )
}
