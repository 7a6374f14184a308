import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function AskingDetailPage() {
  return (
    <Page pageTitle="问题">
      <EmptyPageView title="问题" subtitle="问题和它的全部回答" />
    </Page>
  )
}
