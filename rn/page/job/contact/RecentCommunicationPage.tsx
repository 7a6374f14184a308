/*
 * Puts the recent job talks into a page with a title.
 */
import { Page } from '@/components/page/Page'
import { RecentChats } from '@/page/job/contact/RecentChats'

export default function RecentCommunicationPage() {
  return (
    <Page pageTitle="沟通过的职位">
      <RecentChats />
    </Page>
  )
}
