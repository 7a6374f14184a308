import { useMemo } from 'react'
import { Page } from '@/components/page/Page'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { getReqFieldsCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { RecentChats } from '@/page/job/contact/RecentChats'
import { RecentCommunicationList } from '@/page/job/contact/RecentCommunicationList'
import { TabbedChats } from '@/page/job/contact/TabbedChats'
import { ApplyJobManagementContext, type ManagementEntrance } from '@/page/job/record/ApplyJobManagementContext'
import { DeliveryList } from '@/page/job/record/DeliveryList'
import { ManagementTabBar } from '@/page/job/record/ManagementTabBar'

/** What became of the member's resumes, and with whom there were talks about jobs. */
export default function ApplyJobManagement() {
  const { req } = usePageContext()
  const fields = getReqFieldsCompatibility(req, [
    'tab',
    'deliveryRecordSum',
    'communicateSum',
    'deliveryRecordDot',
    'communicateDot',
    'recentCommunicationOpt',
  ])
  const { deliveryRecordSum, communicateSum, deliveryRecordDot, communicateDot } = fields
  const entrance = useMemo(
    (): ManagementEntrance => ({
      deliveryRecordSum: Number(deliveryRecordSum ?? 0),
      communicateSum: Number(communicateSum ?? 0),
      deliveryRecordDot: Number(deliveryRecordDot ?? 0) > 0,
      communicateDot: Number(communicateDot ?? 0) > 0,
    }),
    [deliveryRecordSum, communicateSum, deliveryRecordDot, communicateDot],
  )
  const { recentCommunicationOpt: isTabbed } = fields
  const Chats = isTabbed === undefined ? RecentChats : Number(isTabbed) === 1 ? TabbedChats : RecentCommunicationList
  return (
    <Page pageTitle="求职动态">
      <ApplyJobManagementContext value={entrance}>
        <ScrollableTabView initialPage={Number(fields.tab) === 1 ? 1 : 0} renderTabBar={() => <ManagementTabBar />}>
          <DeliveryList tabLabel="投递" />
          <Chats tabLabel="沟通" />
        </ScrollableTabView>
      </ApplyJobManagementContext>
    </Page>
  )
}
