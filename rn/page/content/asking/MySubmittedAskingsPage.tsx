import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function MySubmittedAskingsPage() {
  return (
    <Page pageTitle="我的提问">
      <EmptyPageView title="我的提问" subtitle="向公司提过的问题" />
    </Page>
  )
}
