import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function MyRatingsPage() {
  return (
    <Page pageTitle="我的评分">
      <EmptyPageView title="我的评分" subtitle="写过的公司点评，和还能点评的公司" />
    </Page>
  )
}
