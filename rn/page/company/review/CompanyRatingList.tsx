import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'

export default function CompanyRatingList() {
  return (
    <Page pageTitle="公司点评">
      <EmptyPageView title="公司点评" subtitle="在职与离职员工怎样评价这家公司" />
    </Page>
  )
}
