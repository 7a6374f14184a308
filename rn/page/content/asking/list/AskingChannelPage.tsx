import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function AskingChannelPage() {
  return (
    <Page pageTitle="问员工">
      <EmptyPageView title="问员工" subtitle="向公司员工提问，看他们怎样回答" />
    </Page>
  )
}
