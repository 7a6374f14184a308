import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function CompanyRatingEditor() {
  return (
    <Page pageTitle="点评公司">
      <EmptyPageView title="点评公司" subtitle="给公司打分，写下真实感受" />
    </Page>
  )
}
