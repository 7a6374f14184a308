/*
 * Shows the tickets in three tabs, one for each status, with a paged list in each. A list fetches
 * by its own status and hands the extra data of its replies up to the page. The page keeps these
 * as totals and writes the counts into the labels, so the reply of one list can label the other
 * tabs too.
 */
import { useEffect, useMemo, useState } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { TabBarV5 } from '@/components/tab/TabBarV5'
import { usePagedList } from '@/core/list/usePagedList'
import { TicketCard } from '@/page/member/seeker/TicketCard'
import { fetchTickets, type Ticket, TicketStatus, type TicketTotals } from '@/page/member/seeker/tickets'

const tabs = [
  { st: TicketStatus.UNUSED, name: '未使用', emptyText: '暂无可用的曝光券' },
  { st: TicketStatus.USED, name: '已使用', emptyText: '还没有使用过曝光券' },
  { st: TicketStatus.EXPIRED, name: '已过期', emptyText: '没有过期的曝光券' },
]

/** The member's exposure tickets, by what has become of them. */
export default function ExposureTicketPage() {
  const [totals, setTotals] = useState<TicketTotals>({})
  return (
    <Page pageTitle="曝光券">
      <ScrollableTabView renderTabBar={() => <TabBarV5 style={sides} />}>
        {tabs.map(({ st, name, emptyText }) => {
          // The field name is put together from the status value, so TicketTotals must name its
          // fields the same way. A count of 0 is written out, as in "未使用 0"; undefined leaves the
          // bare name.
          const total = totals[`total_${st}`]
          const tabLabel = total === undefined ? name : `${name} ${total}`
          return <TicketList key={st} tabLabel={tabLabel} st={st} emptyText={emptyText} onTotals={setTotals} />
        })}
      </ScrollableTabView>
    </Page>
  )
}

interface Props {
  /**
   * TicketList does not read it: it is there for the tab view around the lists.
   */
  tabLabel: string
  st: TicketStatus
  emptyText: string
  onTotals: (totals: TicketTotals) => void
}

function TicketList({ st, emptyText, onTotals }: Props) {
  const tickets = usePagedList({ fetcher: fetchTickets, filter: { st } })
  const { extra } = tickets
  // The parent's state may not be set while this list renders, so the totals go up in an effect.
  useEffect(() => {
    if (extra) onTotals(extra)
  }, [extra, onTotals])
  const renderTicket = useMemo(
    () =>
      ({ item }: { item: Ticket }) => <TicketCard ticket={item} status={st} />,
    [st],
  )
  return (
    <PagedFlatList
      pages={tickets}
      keyExtractor={keyOf}
      renderItem={renderTicket}
      emptyText={emptyText}
      footerText="没有更多了"
    />
  )
}

const sides = { paddingHorizontal: 20 }
const keyOf = ({ id }: Ticket) => String(id)
