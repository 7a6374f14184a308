/*
 * Shows deliveries and chats as two tabs, and carries the counts of the route to the tab bar
 * through a context. ManagementTabBar is created without props here, so the context is how the
 * sums and dots reach it. The route also decides which tab is open first and which kind of chat
 * list fills the second.
 */
import { useMemo } from 'react'
import { Page } from '@/components/page/Page'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { RecentChats } from '@/page/job/contact/RecentChats'
import { RecentCommunicationList } from '@/page/job/contact/RecentCommunicationList'
import { TabbedChats } from '@/page/job/contact/TabbedChats'
import { ApplyJobManagementContext, type ManagementEntrance } from '@/page/job/record/ApplyJobManagementContext'
import { DeliveryList } from '@/page/job/record/DeliveryList'
import { ManagementTabBar } from '@/page/job/record/ManagementTabBar'

const route = record({
  tab: number,
  deliveryRecordSum: number,
  communicateSum: number,
  deliveryRecordDot: number,
  communicateDot: number,
  recentCommunicationOpt: number,
})

/** What became of the member's resumes, and with whom there were talks about jobs. */
export default function ApplyJobManagement() {
  const { tab, recentCommunicationOpt: isTabbed, ...counts } = useRoute(route)
  const { deliveryRecordSum = 0, communicateSum = 0, deliveryRecordDot = 0, communicateDot = 0 } = counts
  // Depends on four plain numbers, so the context value stays the same object until one of them
  // changes. The dots arrive as counts and leave as booleans: 3 becomes true, 0 or a missing one
  // false.
  const entrance = useMemo(
    (): ManagementEntrance => ({
      deliveryRecordSum,
      communicateSum,
      deliveryRecordDot: deliveryRecordDot > 0,
      communicateDot: communicateDot > 0,
    }),
    [deliveryRecordSum, communicateSum, deliveryRecordDot, communicateDot],
  )
  // A number in spite of its name, with three outcomes: missing gives RecentChats, 1 gives
  // TabbedChats, and another number such as 0 gives RecentCommunicationList. A missing value must
  // therefore not be defaulted to 0.
  const Chats = isTabbed === undefined ? RecentChats : isTabbed === 1 ? TabbedChats : RecentCommunicationList
  return (
    <Page pageTitle="求职动态">
      <ApplyJobManagementContext value={entrance}>
        <ScrollableTabView initialPage={tab === 1 ? 1 : 0} renderTabBar={() => <ManagementTabBar />}>
          <DeliveryList tabLabel="投递" />
          <Chats tabLabel="沟通" />
        </ScrollableTabView>
      </ApplyJobManagementContext>
    </Page>
  )
}
